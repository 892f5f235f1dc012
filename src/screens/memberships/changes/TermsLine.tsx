/*
 * Renders a pressable line that opens the terms outside the app, or nothing if the build settings
 * hold no address for them. A failed opening is told in a toast.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { useShowToast } from '@/components/Toast';
import { TouchableOpacity } from '@/components/TouchableOpacity';
import { Colors, spacing } from '@/components/tokens';
import { openOutsideUrl } from '@/platform/openOutsideUrl';
import { buildSettings } from '@/platform/settings';
import { toastTypes } from '@/text/constants';
import { strings } from '@/text/strings';

const { TERMS_AND_CONDITIONS_URL } = buildSettings;

/** What the member agrees to with a switch. The whole line opens the terms. */
export function TermsLine({ lead, terms }: { lead: string; terms: string }) {
  const { showToast } = useShowToast();
  // Stands after `useShowToast`, since a hook may not follow an early return.
  if (!TERMS_AND_CONDITIONS_URL) return null;

  // `openOutsideUrl` tells of failure by a falsy result, which has to be awaited: a bare promise
  // is truthy and would hide the error.
  const open = async () => {
    if (!(await openOutsideUrl(TERMS_AND_CONDITIONS_URL)))
      showToast({ message: strings.COMMON.error, type: toastTypes.ERROR });
  };
  // Both texts are trimmed and joined by one explicit space, so stray spaces at their ends don't
  // widen the gap.
  return (
    <TouchableOpacity role="link" hitSlop={spacing['2xs']} onPress={open}>
      <Text type="P2" color={Colors.textColor4} textAlign="center">
        {lead.trim()}{' '}
        <Text type="P2_B" style={styles.terms}>
          {terms.trim()}
        </Text>
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ terms: { textDecorationLine: 'underline' } });
