import { OptionsBottomSheet } from '@/components/BottomSheet';
import { strings } from '@/text/strings';

const texts = strings.UPCOMING_APPOINTMENT;

interface SalonOptionsSheetProps {
  isVisible: boolean;
  onDismiss: () => void;
  onDirectionsTap: () => void;
  onBookTap: () => void;
}

/** What a salon's address offers. It stays open for directions, which show outside the app. */
export const SalonOptionsSheet = ({ onDirectionsTap, onBookTap, ...sheet }: SalonOptionsSheetProps) => (
  <OptionsBottomSheet
    {...sheet}
    label={texts.location}
    options={[
      { title: texts.getDirectionsBtn, onPress: onDirectionsTap },
      {
        title: texts.bookBtn,
        onPress: () => {
          sheet.onDismiss();
          onBookTap();
        },
      },
    ]}
  />
);
