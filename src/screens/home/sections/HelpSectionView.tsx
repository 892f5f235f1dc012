import { StyleSheet } from 'react-native';

import { svgIcons } from '@/assets/svgIcons';
import { Card } from '@/components/Card';
import { ListTile } from '@/components/ListTile';
import { dashboardSelectors, ScreenSection } from '@/components/ScreenSection';
import { spacing } from '@/components/tokens';
import type { SectionData } from '@/data/records/dashboard';
import { useAnalytics } from '@/integrations/analytics';
import { useNavigations } from '@/navigation/useNavigations';
import { strings } from '@/text/strings';

const texts = strings.DASHBOARD_HELP_SECTION;

export function HelpSectionView({ data: { chatAvailability } }: { data: SectionData<'contact-us'> }) {
  const { trackEvent } = useAnalytics();
  const { goToChat } = useNavigations();
  return (
    <ScreenSection title={texts.title} subtitle={texts.subtitle}>
      <Card style={styles.card}>
        {!!chatAvailability && (
          <ListTile
            isEmphasized
            hideTopDivider
            leading={svgIcons.CHAT}
            title={texts.chatTitle}
            subtitle={chatAvailability}
            testID={dashboardSelectors.SECTION_CONTACT_US.tile}
            onTap={() => {
              trackEvent({ eventName: 'HELP_CHAT' });
              goToChat();
            }}
          />
        )}
      </Card>
    </ScreenSection>
  );
}

const styles = StyleSheet.create({ card: { paddingVertical: 0, paddingHorizontal: spacing.xl } });
