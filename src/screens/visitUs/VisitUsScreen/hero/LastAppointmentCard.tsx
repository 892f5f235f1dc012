import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { SalonOptionsSheet } from '@/components/UpcomingAppointments';
import { Colors } from '@/components/tokens';
import type { LastAppointment } from '@/data/records/dashboard';
import { useAnalytics } from '@/integrations/analytics';
import { go } from '@/navigation/go';
import { useRebookAppointment } from '@/navigation/useRebookAppointment';
import { openNativeMap } from '@/platform/nativeMap';
import { strings } from '@/text/strings';

import { HeroCard, TitleInfoView } from './HeroCard';

const texts = strings.LAST_APPOINTMENT_CARD;

export function LastAppointmentCard({
  lastAppointment: { trs, service },
}: {
  lastAppointment: LastAppointment;
}) {
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const { trackEvent } = useAnalytics();
  const { goToDateLocation, goToServiceStep } = useRebookAppointment();

  const rebook = () => {
    trackEvent({ eventName: 'VISIT_US_HERO_CARD_REBOOK_APPT' });
    goToDateLocation({
      locationId: trs.id,
      serviceId: service.id,
      addOnTreatments: service.addOnTreatments,
    });
  };

  const info = (
    <>
      <TitleInfoView title={texts.location} info={trs.name}>
        <TouchableOpacity
          role="button"
          onPress={() => {
            trackEvent({ eventName: 'LAST_APPT_LOCATION_CTA' });
            setIsSheetOpen(true);
          }}
        >
          <Text type="P3_SLH" color={Colors.ctaColor2} numberOfLines={2} style={styles.address}>
            {trs.address}
          </Text>
        </TouchableOpacity>
      </TitleInfoView>
      <TitleInfoView title={texts.service} info={service.name} />
    </>
  );

  return (
    <HeroCard title={texts.title} subtitle={texts.subtitle} info={info} imageUrl={trs.thumbUrl}>
      <Button large title={texts.rebookAppointmentButton} onPress={rebook} />
      <Button
        large
        secondary
        title={texts.exploreTRSsButton}
        onPress={() => {
          trackEvent({ eventName: 'VISIT_US_HERO_CARD_EXPLORE_TRSS' });
          go('BookingFlow');
        }}
      />
      <SalonOptionsSheet
        isVisible={isSheetOpen}
        onDismiss={() => setIsSheetOpen(false)}
        onDirectionsTap={() => openNativeMap({ name: trs.name, coordinates: trs.locationCoordinates })}
        onBookTap={() => {
          trackEvent({ eventName: 'LAST_APPT_BOOK_FROM_LOCATION' });
          goToServiceStep(trs.id);
        }}
      />
    </HeroCard>
  );
}

const styles = StyleSheet.create({ address: { textDecorationLine: 'underline' } });
