import { useNavigation } from '@react-navigation/native';

import { go } from '@/navigation/go';
import type { Id, ScreenProps } from '@/navigation/parameters';
import type { PDP_SCREEN } from '@/navigation/routes';

import type { usePurchase } from '../usePurchase';

/** Opens the try-on. The shade chosen there becomes the page's, and that of the subscription that it was opened for. */
export function useTryOn(
  code: string,
  subscriptionId: Id | undefined,
  changeColor: ReturnType<typeof usePurchase>['changeColor'],
) {
  const { setParams } = useNavigation<ScreenProps<typeof PDP_SCREEN>['navigation']>();
  return ({ sendsCode }: { sendsCode: boolean }) =>
    go('TryHairColorScreen', {
      originalProductCode: code,
      onHairColorSelect: (shade) => {
        setParams({ code: shade.code, key: undefined });
        if (subscriptionId)
          changeColor({
            subscriptionId,
            productId: Number(shade.id),
            ...(sendsCode && { productCode: shade.code }),
          });
      },
    });
}
