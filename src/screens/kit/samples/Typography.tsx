/*
 * Draws the same words in each text style. The base entry is taken out first and so gets no
 * sample.
 */
import { Text } from '@/components/Text';
import type { TextVariant } from '@/components/tokens';
import { textStyles } from '@/components/tokens';

import { Sample } from '../Sample';

const { base, ...variants } = textStyles;

export const Typography = () =>
  (Object.keys(variants) as TextVariant[]).map((type) => (
    <Sample key={type} title={type}>
      <Text type={type}>Hair you love</Text>
    </Sample>
  ));
