/*
 * Parses the message into a picture, an action for it and a list of buttons, then draws what it
 * finds. The picture's address stands in the message or comes from the store, which an effect asks
 * to load the media object. Presses on the picture and on the buttons both end in `follow`, which
 * tracks the action before opening its link.
 */
import { useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { Button } from '@/components/Button';
import { Image } from '@/components/Image';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, containerStyles, spacing } from '@/components/tokens';
import { getMediaObjects } from '@/data/requests/settings';
import { mediaObjectsSelector } from '@/data/selectors/settings';
import { useAppDispatch } from '@/data/store/hooks';
import { useAnalytics } from '@/integrations/analytics';
import { openOutsideUrl } from '@/platform/openOutsideUrl';
import { strings } from '@/text/strings';

import type { Action } from './parseJsonMessage';
import { parseJsonMessage } from './parseJsonMessage';

interface JsonMessageProps {
  /**
   * JSON text. If it can't be read, there is neither picture nor button and nothing is drawn.
   */
  message: string;
  width: number;
  imageHeight: number;
  /** Pictures from the media library are cut for the whole banner. */
  mediaHeight: number;
}

/** A picture that can lead somewhere, with two buttons or none. */
export function JsonMessage({ message, width, imageHeight, mediaHeight }: JsonMessageProps) {
  // Parsed again only for a new message, not when the media objects in the store change.
  const { imageUrl, mediaId, cta, buttons } = useMemo(() => parseJsonMessage(message), [message]);
  const media = useSelector(mediaObjectsSelector)[mediaId ?? ''];
  const dispatch = useAppDispatch();
  const { trackEvent } = useAnalytics();

  useEffect(() => {
    // Compared with undefined because an id of 0 is valid and would fail a plain truth test.
    if (mediaId !== undefined) dispatch(getMediaObjects([mediaId]));
  }, [dispatch, mediaId]);

  // The whole action goes to analytics, including fields the parser doesn't know by name. One
  // without a deeplink is tracked and opens nothing.
  const follow = (action: Action) => {
    trackEvent({ eventName: 'SITE_MESSAGE_CLICKED', properties: action });
    if (action.deeplink) openOutsideUrl(action.deeplink);
  };

  // An address in the message wins over the media library. Until one of them is there, the picture
  // is left out.
  const uri = imageUrl ?? media?.url;
  // Without a `cta` the picture is announced as an image and can't be pressed. Buttons come as a
  // pair: a list of one or three shows none. Their names serve as keys, so the two must differ.
  return (
    <>
      {uri && (
        <TouchableOpacity
          role={cta ? 'button' : 'img'}
          accessibilityLabel={strings.OFFER}
          disabled={!cta}
          onPress={() => cta && follow(cta)}
        >
          <Image
            source={{ uri }}
            resizeMode="cover"
            style={{ width, height: media ? mediaHeight : imageHeight }}
          />
        </TouchableOpacity>
      )}
      {buttons.length === 2 && (
        <View style={styles.btnContainer}>
          {buttons.map((button) => (
            <Button
              key={button.name}
              large
              title={button.name}
              secondary={!button.isPrimary}
              textType="P3_B"
              style={styles.customBtn}
              onPress={() => follow(button)}
            />
          ))}
        </View>
      )}
    </>
  );
}

/**
 * Two shares of 0.48 take 96% of the row and leave 4% of it free.
 */
const styles = StyleSheet.create({
  btnContainer: {
    ...containerStyles.spacedRowContainer,
    padding: spacing.sm,
    backgroundColor: Colors.uiColor1,
  },
  customBtn: { flex: 0.48, paddingVertical: 0 },
});
