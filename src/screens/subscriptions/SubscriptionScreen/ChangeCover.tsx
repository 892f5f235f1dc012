import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loader } from '@/components/Loader';
import { Colors } from '@/components/tokens';
import {
  shipRefillWithCart,
  updateSubscription,
  updateSubscriptionColor,
} from '@/data/requests/subscription';
import { useLoading } from '@/data/store/requestStatus';
import { strings } from '@/text/strings';

/** A loader in place of the page while the subscription changes. The page stays beneath, scrolled to where she left it. */
export function ChangeCover({ isEnabled, children }: PropsWithChildren<{ isEnabled: boolean }>) {
  const isUpdating = [useLoading(updateSubscription), useLoading(updateSubscriptionColor)].includes(true);
  const isShipping = useLoading(shipRefillWithCart);
  const isCovered = isEnabled && (isUpdating || isShipping);
  return (
    <View style={styles.screen}>
      <View aria-hidden={isCovered} style={styles.screen}>
        {children}
      </View>
      {isCovered && (
        <Loader
          text={isUpdating ? strings.SUBSCRIPTION.updatingSubscription : ''}
          backgroundColor={Colors.uiColor11}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.uiColor11 } });
