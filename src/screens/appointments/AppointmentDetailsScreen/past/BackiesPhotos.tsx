import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import thankYou from '@/assets/images/thankYou.webp';
import { BackiePhoto } from '@/components/BackiePhoto';
import { Image } from '@/components/Image';
import { Loader } from '@/components/Loader';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { testIds } from '@/components/testIds';
import { spacing } from '@/components/tokens';
import { getBackiesPhotos } from '@/data/requests/appointment';
import type { RootState } from '@/data/store/state';
import { useOwnRequest } from '@/data/store/useOwnRequest';
import { go } from '@/navigation/go';
import { FULL_SIZE_BACKIE_SCREEN } from '@/navigation/routes';
import { strings } from '@/text/strings';

const { backieBefore, backieAfter } = strings.PAST_APPOINTMENT_DETAILS_SCREEN;

interface BackiesPhotosProps {
  appointmentId: number;
  /** A picture stands in when there are no photos. */
  showPlaceholder?: boolean;
  /**
   * When false the photos are still shown, but pressing them does nothing.
   */
  showFullSizeBackies?: boolean;
}

/** The hair before and after a visit. One photo alone counts as none. */
export function BackiesPhotos({
  appointmentId,
  showPlaceholder = false,
  showFullSizeBackies = true,
}: BackiesPhotosProps) {
  // The memo keeps the same request for as long as the id stays the same, where a bare call would
  // hand the hook a new one at each render.
  const { status } = useOwnRequest(
    useMemo(() => getBackiesPhotos({ reservationId: appointmentId }), [appointmentId]),
  );
  // The store may hold no photos yet, and the empty object then leaves both urls undefined.
  const { before, after } = useSelector((state: RootState) => state.appointment.backiesPhotos) ?? {};

  // Tested before the urls, so photos already in the store don't show while this visit's are
  // loading.
  if (status === 'LOADING') return <Loader style={styles.loader} />;
  // After a failure the store may still hold those of another visit.
  if (status !== 'SUCCESS' || !before || !after) {
    // Without the placeholder this returns false, which React draws as nothing.
    return showPlaceholder && <Image source={thankYou} style={styles.placeholder} />;
  }
  return (
    <View testID={testIds.BACKIES.backiesPhotos} style={styles.row}>
      {[
        { title: backieBefore, url: before },
        { title: backieAfter, url: after },
      ].map(({ title, url }) => (
        <TouchableOpacity
          key={title}
          role="button"
          accessibilityLabel={title}
          disabled={!showFullSizeBackies}
          style={styles.cell}
          onPress={() => go(FULL_SIZE_BACKIE_SCREEN, { title, url })}
        >
          <BackiePhoto source={{ uri: url }} text={title} style={styles.photo} />
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  loader: { marginTop: 30 },
  placeholder: { alignSelf: 'center', width: 240, height: 200 },
  row: { flexDirection: 'row', gap: spacing['5xs'] },
  cell: { flex: 1 },
  photo: { width: '100%', height: 377 },
});
