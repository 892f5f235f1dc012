import { StyleSheet } from 'react-native';

import { InfoAccordion } from '@/components/InfoAccordion';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

import type { SelectorItem } from './useItems';

const explanations: Record<string, { title: string; body: string; cta?: string } | undefined> =
  strings.PDP_SCREEN.recommendations.whys;

/** Why the selected shade is recommended, where there is a reason. */
export function Why({ selectedItem }: { selectedItem?: Pick<SelectorItem, 'key' | 'handleWhyCta'> }) {
  const { key, handleWhyCta } = selectedItem ?? {};
  const explanation = explanations[key ?? ''];
  if (!explanation) return null;
  const { title, body, cta } = explanation;
  return (
    <InfoAccordion title={title}>
      <Text style={styles.body}>
        {body}
        {cta && handleWhyCta && (
          <Text role="button" type="P1_B" color={Colors.brandColor3} onPress={handleWhyCta}>
            {cta}
          </Text>
        )}
      </Text>
    </InfoAccordion>
  );
}

const styles = StyleSheet.create({ body: { marginBottom: spacing.xl } });
