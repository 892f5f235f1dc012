/*
 * Shows one announcement from the details that come with the route: a title, an HTML text, and
 * where given a picture and a button to an outside address. The texts are there at once, while the
 * picture is looked up in the store by `mediaId` and asked for by an effect. The page therefore
 * draws first without the picture and again once its media object has reached the store.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { Button } from '@/components/Button';
import { Html } from '@/components/Html';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { Colors, DEFAULT_HORIZONTAL_SEPARATION, spacing, textStyles } from '@/components/tokens';
import { getMediaObjects } from '@/data/requests/settings';
import { mediaObjectsSelector } from '@/data/selectors/settings';
import { useAppDispatch } from '@/data/store/hooks';
import type { ParametersOf } from '@/navigation/parameters';
import type { ANNOUNCEMENT_DETAILS_SCREEN } from '@/navigation/routes';
import { openOutsideUrl } from '@/platform/openOutsideUrl';

const htmlTagsStyles = {
  p: textStyles.P1,
  li: textStyles.P1,
  h2: { ...textStyles.H2_R, lineHeight: 30 },
  a: { ...textStyles.P1, color: Colors.ctaColor2 },
};

type AnnouncementDetailsScreenProps = { route: { params: ParametersOf<typeof ANNOUNCEMENT_DETAILS_SCREEN> } };

export function AnnouncementDetailsScreen({ route }: AnnouncementDetailsScreenProps) {
  const { title, description, ctaLabel, ctaUrl, mediaId } = route.params.details;
  const dispatch = useAppDispatch();
  const mediaObjects = useSelector(mediaObjectsSelector);
  // Undefined without an id and also while the object has yet to arrive; in both cases the page
  // simply starts with the text.
  const picture = mediaId ? mediaObjects[mediaId] : undefined;
  // Asks on mount and whenever the id changes, even if the store already holds the picture.
  useEffect(() => {
    if (mediaId) dispatch(getMediaObjects([mediaId]));
  }, [dispatch, mediaId]);

  // The button needs both a label and an address. The `!!` matters: an empty string would else be
  // handed to the View as a bare child.
  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      {picture && <Image source={{ uri: picture.url }} resizeMode="cover" style={styles.image} />}
      <View style={styles.container}>
        <Text type="H1" role="heading" numberOfLines={2}>
          {title}
        </Text>
        <Html html={description} tagsStyles={htmlTagsStyles} />
        {!!ctaLabel && !!ctaUrl && (
          <Button
            large
            title={ctaLabel}
            textType="P2_B"
            accessibilityLabel={ctaLabel}
            accessibilityHint={ctaLabel}
            testID={testIds.ANNOUNCEMENT_DETAILS_SCREEN}
            onPress={() => openOutsideUrl(ctaUrl)}
          />
        )}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  image: { width: '100%', height: 376 },
  container: {
    gap: spacing.lg,
    paddingHorizontal: DEFAULT_HORIZONTAL_SEPARATION,
    paddingTop: spacing['2xl'],
    paddingBottom: spacing['4xl'],
  },
});
