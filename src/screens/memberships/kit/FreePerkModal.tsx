/*
 * Offers a free service or a free product as two buttons in a modal. The component keeps no open
 * state: the parent shows it by mounting it and takes it away when hideInfoModal is called, be it
 * by the close button or after a choice.
 */
import { Button } from '@/components/Button';
import { InfoModal } from '@/components/InfoModal';
import { testIds } from '@/components/testIds';
import { useAnalytics } from '@/integrations/analytics';
import { useNavigations } from '@/navigation/useNavigations';
import { strings } from '@/text/strings';

const { freePerksTitle, freePerkModal: texts } = strings.PVM_SUBSCRIPTION_VIEW;
const ids = testIds.FREE_PERK_MODAL;

export function FreePerkModal({ hideInfoModal }: { hideInfoModal: () => void }) {
  const { trackEvent } = useAnalytics();
  const { startAnAppointment, goToFreeGiftSelect } = useNavigations();
  // A title is also the React key and the end of the button's test ID, so the two must differ.
  const choices = [
    { title: texts.freeRootsService, eventName: 'PVM_ROOTS_SERVICE_CTA', open: startAnAppointment },
    { title: texts.freeProduct, eventName: 'PVM_FREE_GIFT_PERK_CTA', open: goToFreeGiftSelect },
  ] as const;

  return (
    <InfoModal
      title={freePerksTitle}
      testID={testIds.PVM_DASHBOARD_SCREEN.freePerksModal}
      closeButtonProps={{ noBorders: true, testID: ids.closeButton }}
      onClose={hideInfoModal}
    >
      {choices.map(({ title, eventName, open }) => (
        <Button
          key={title}
          large
          secondary
          title={title}
          testID={`${ids.perkButton}-${title}`}
          accessibilityLabel={title}
          accessibilityHint={title}
          onPress={() => {
            // All three run within the one press, with nothing awaited. Closing comes last, so if
            // opening throws, the modal stays up. Closing without a choice sends no event from
            // here.
            trackEvent({ eventName });
            open();
            hideInfoModal();
          }}
        />
      ))}
    </InfoModal>
  );
}
