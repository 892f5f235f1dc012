import { StyleSheet } from 'react-native';

import { Html } from '@/components/Html';
import { Image } from '@/components/Image';
import { DEFAULT_HORIZONTAL_SEPARATION, SCREEN_WIDTH } from '@/components/tokens';
import type { ProductDetails } from '@/data/records/shop';
import { strings } from '@/text/strings';

import { FoldedSection } from './FoldedSection';

export function Details({ details }: { details: ProductDetails['prodDetails'] }) {
  const uri = details?.image?.url;
  if (!details?.value && !uri) return null;
  return (
    <FoldedSection title={strings.PDP_SCREEN.details.title}>
      {!!uri && <Image source={{ uri }} resizeMode="contain" style={styles.picture} />}
      <Html html={details.value ?? ''} hasBullets={false} />
    </FoldedSection>
  );
}

const WIDTH = SCREEN_WIDTH - 2 * DEFAULT_HORIZONTAL_SEPARATION;
const styles = StyleSheet.create({ picture: { width: WIDTH, height: WIDTH / 2.4 } });
