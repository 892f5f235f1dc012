import type { PropsWithChildren } from 'react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SheetScrollView } from '@/components/BottomSheet';
import { Button } from '@/components/Button';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TextInput } from '@/components/TextInput';
import { testIds } from '@/components/testIds';
import { borderRadius, Colors, responsiveValueByHeight, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

const texts = strings.TRS_REVIEW_BOTTOM_SHEET;

interface ReviewDefaultViewProps {
  title: string;
  lastServiceImage: string;
  onHateTap: () => void;
  onLoveTap: () => void;
}

export function ReviewDefaultView({ title, lastServiceImage, onHateTap, onLoveTap }: ReviewDefaultViewProps) {
  const answer = {
    secondary: true,
    textType: 'P1_B',
    style: styles.answer,
    textStyle: styles.answerText,
  } as const;
  return (
    <Frame title={title}>
      <View style={styles.middle}>
        <Image source={{ uri: lastServiceImage }} resizeMode="cover" style={styles.picture} />
      </View>
      <View style={styles.answers}>
        <Button {...answer} title={texts.notLove} onPress={onHateTap} />
        <View style={styles.rule} />
        <Button {...answer} title={texts.love} onPress={onLoveTap} />
      </View>
    </Frame>
  );
}

export const LovedItView = ({
  onConfirmTap,
  onDismissTap,
}: Record<'onConfirmTap' | 'onDismissTap', () => void>) => (
  <Frame title={texts.lovedItTitle} subtitle={texts.lovedItSubtitle}>
    <View style={styles.buttons}>
      <Button large title={strings.COMMON.yes} onPress={onConfirmTap} />
      <Button large secondary title={strings.COMMON.noThanks} onPress={onDismissTap} />
    </View>
  </Frame>
);

interface DidNotLoveItViewProps {
  isSending: boolean;
  onConfirmTap: (feedback: string) => void;
  onDismissTap: () => void;
}

export function DidNotLoveItView({ isSending, onConfirmTap, onDismissTap }: DidNotLoveItViewProps) {
  const [feedback, setFeedback] = useState('');
  return (
    <Frame title={texts.hatedItTitle} subtitle={texts.hatedItSubtitle}>
      <TextInput
        multiline
        height={responsiveValueByHeight({ sm: 110, md: 250, lg: 250 })}
        text={feedback}
        placeholder={texts.feedbackPlaceholder}
        errorMessage=""
        testID={testIds.TRS_REVIEW_BOTTOM_SHEET.sendBadReview}
        onTextChange={setFeedback}
      />
      <View style={styles.buttons}>
        <Button
          large
          title={strings.COMMON.submit}
          loading={isSending}
          onPress={() => onConfirmTap(feedback)}
        />
        <Button large secondary title={strings.COMMON.cancel} onPress={onDismissTap} />
      </View>
    </Frame>
  );
}

function Frame({ title, subtitle, children }: PropsWithChildren<{ title: string; subtitle?: string }>) {
  return (
    <SheetScrollView contentContainerStyle={styles.frame}>
      <Text type="H2_B" role="heading" textAlign="center" numberOfLines={3}>
        {title}
      </Text>
      {!!subtitle && (
        <Text color={Colors.textColor4} textAlign="center">
          {subtitle}
        </Text>
      )}
      {children}
    </SheetScrollView>
  );
}

const styles = StyleSheet.create({
  frame: { flexGrow: 1, gap: spacing.sm, paddingHorizontal: spacing.lg },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 112, height: 135, borderRadius: borderRadius.md },
  answers: { flexDirection: 'row', paddingTop: spacing.lg, borderTopWidth: 1, borderColor: Colors.uiColor5 },
  answer: { flex: 1 },
  answerText: { textTransform: 'none' },
  rule: { width: 1, backgroundColor: Colors.uiColor5 },
  buttons: { gap: spacing.xs, marginTop: 'auto' },
});
