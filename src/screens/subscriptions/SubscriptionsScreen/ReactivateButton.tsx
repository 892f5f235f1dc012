import { useNavigation } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';

import { Button } from '@/components/Button';
import { useOutcomeToast, useShowToast } from '@/components/Toast';
import type { StoredSubscription } from '@/data/records/storedSubscription';
import { reactivateSubscription } from '@/data/requests/subscription';
import { isPlenivoColorPlusSubscription } from '@/data/selectors/subscriptionPredicates';
import { useLoading } from '@/data/store/requestStatus';
import { useAction } from '@/data/store/useAction';
import { useAnalytics } from '@/integrations/analytics';
import { strings } from '@/text/strings';

import { reactivationEventsOf } from './rows';

const texts = strings.SUBSCRIPTION;

interface ReactivateButtonProps {
  subscription: StoredSubscription;
  onReactivated: () => void;
  style?: StyleProp<ViewStyle>;
}

export function ReactivateButton({ subscription, onReactivated, style }: ReactivateButtonProps) {
  const navigation = useNavigation();
  const { trackEvent } = useAnalytics();
  const { showToast } = useShowToast();
  const report = useOutcomeToast();
  const { run } = useAction(reactivateSubscription);
  // Whichever row was pressed: one membership at a time.
  const isBusy = useLoading(reactivateSubscription);

  const reactivate = async () => {
    const events = reactivationEventsOf(subscription);
    if (events) trackEvent({ eventName: events.pressed });
    const includeAddress = isPlenivoColorPlusSubscription(subscription);
    if (!report(await run({ subscriptionId: subscription.id, includeAddress }))) return;
    if (events) trackEvent({ eventName: events.done });
    showToast({ message: strings.PVM_SUBSCRIPTION.noticeReactivated, overlayHeaderArea: true });
    // Who has moved on meanwhile stays where she is.
    if (navigation.isFocused()) onReactivated();
  };
  return (
    <Button
      secondary
      title={texts.reactivateMembership}
      textType="P2_B"
      loading={isBusy}
      disabled={isBusy}
      style={style}
      onPress={reactivate}
    />
  );
}
