/*
 * Draws a member's perks as a titled list of boxes and carries out what a perk's button asks for.
 * A press hands the perk's cta to one local function, which reports the event and then either
 * follows a deep link or sets the state that puts FreePerkModal on screen. The modal gets a
 * callback that clears the same state, so closing it unmounts it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BoxView } from '@/components/BoxView';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { Colors, spacing } from '@/components/tokens';
import type { SubscriptionPerk, SubscriptionPerkCTA } from '@/data/records/subscription';
import { useAnalytics } from '@/integrations/analytics';
import { strings } from '@/text/strings';

import { FreePerkModal } from '../kit/FreePerkModal';
import { PerkFooter } from '../kit/PerkFooter';
import { SubscriptionScreenSection } from '../kit/SubscriptionScreenSection';
import { openPerkLink } from '../kit/openPerkLink';

export function SubscriptionPerksListView({ perks }: { perks: SubscriptionPerk[] }) {
  const { trackEventFromBackend } = useAnalytics();
  const [isChoosingFreePerk, setIsChoosingFreePerk] = useState(false);
  // An empty list draws nothing, not even the section's title. The check has to stay below the
  // hooks: React needs them to run in the same order on every render, also when the list goes from
  // empty to filled.
  if (!perks.length) return null;

  // A deep link wins over the modal: a cta with both a link and showFreePerkModal only opens the
  // link. With neither, the press does no more than send its event, if it has one.
  const follow = ({ event, deepLink, showFreePerkModal }: SubscriptionPerkCTA) => {
    if (event) trackEventFromBackend(event);
    if (deepLink) openPerkLink(deepLink);
    else if (showFreePerkModal) setIsChoosingFreePerk(true);
  };

  // Titles are the React keys here, so two perks must not share one. The place counts perks, not
  // buttons: place 0 gets the primary look and later ones the secondary, so if the first perk has
  // no cta, no button in the list is primary.
  return (
    <SubscriptionScreenSection title={strings.TRESSARY_SUBSCRIPTION.yourPerksTitle}>
      {perks.map(({ title, subtitle, cta, footer }, place) => (
        <BoxView key={title} noPadding backgroundColor={Colors.uiColor1}>
          <View style={styles.row}>
            <View style={styles.texts}>
              <Text type="P3_B" numberOfLines={1}>
                {title}
              </Text>
              <Text type="P2" color={Colors.textColor4} numberOfLines={3}>
                {subtitle}
              </Text>
            </View>
            {cta && (
              <Button
                secondary={place > 0}
                title={cta.title}
                style={[styles.button, place > 0 && styles.furtherButton]}
                textStyle={styles.buttonText}
                onPress={() => follow(cta)}
              />
            )}
          </View>
          {footer && <PerkFooter {...footer} />}
        </BoxView>
      ))}
      {isChoosingFreePerk && <FreePerkModal hideInfoModal={() => setIsChoosingFreePerk(false)} />}
    </SubscriptionScreenSection>
  );
}

/**
 * The button stretches to the row's full height and takes a fifth of its width, but at least 68:
 * in a row 300 wide, 20% would be 60, so 68 applies.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  texts: { flex: 1, padding: spacing.lg, paddingTop: spacing.sm },
  button: {
    width: '20%',
    minWidth: 68,
    alignSelf: 'stretch',
    paddingHorizontal: spacing['3xs'],
    borderRadius: 0,
  },
  furtherButton: { backgroundColor: Colors.uiColor12 },
  buttonText: { flexShrink: 1, textAlign: 'center' },
});
