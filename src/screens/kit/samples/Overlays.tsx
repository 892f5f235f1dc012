/*
 * Shows what lies over a screen: toasts, bottom sheets, windows, alerts and loaders. Toasts and
 * alerts are started by a call, with their content taken from tables keyed by button title.
 * Sheets, the modal and the full-screen loader are drawn at the end of the tree and follow local
 * state, which the buttons set and the dismiss handlers clear.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';

import type { BottomSheetProps } from '@/components/BottomSheet';
import { BottomSheet, OptionsBottomSheet } from '@/components/BottomSheet';
import { Button } from '@/components/Button';
import { FullScreenLoader, Loader } from '@/components/Loader';
import { Modal } from '@/components/Modal';
import { Text } from '@/components/Text';
import type { ToastOptions } from '@/components/Toast';
import { useShowToast } from '@/components/Toast';
import { Colors, spacing } from '@/components/tokens';
import type { AlertContent } from '@/platform/alert';
import { showAlert } from '@/platform/alert';

import { Sample } from '../Sample';

/**
 * Four copies make a text of several lines. The bottom sheet repeats it four times more, 16 copies
 * in all, to give its ScrollView something to scroll.
 */
const LONG = 'Your colourist is running late today and will be with you as soon as she can. '.repeat(4);

/**
 * Each key is the title of a button and its React key, and the value goes to showToast as it
 * stands. A new entry is enough for a new sample.
 */
const TOASTS: Record<string, ToastOptions> = {
  Success: { message: 'Changes were successfully saved.' },
  Error: { message: 'There was an error adding the item to the bag', type: 'ERROR' },
  'Fixed warning': { message: 'This product is out of stock', type: 'WARNING', fixed: true },
  'Long text': { message: LONG, overlayHeaderArea: true },
  'With action': {
    message: 'Your payment failed',
    type: 'ERROR',
    actionLabel: 'Payment methods',
    // Does nothing, as the sample is there to show the action's label beside the message.
    action() {},
  },
  'With body': {
    message: 'Added to your subscription',
    fixed: true,
    body: {
      message: 'You pay by instalments.',
      expandibleMsg: 'The first is due today, the others every two weeks.',
      expandibleLabels: { closed: 'Read more', expanded: 'Read less' },
    },
  },
};

/**
 * Each anchor gives one button, and the same value is then passed to the sheet.
 */
const ANCHORS: BottomSheetProps['anchor'][] = ['xsmall', 'small', 'medium', 'large'];

export function Overlays() {
  const { showToast, hideToast } = useShowToast();
  // Serves as both the switch and the size: undefined means closed, and an anchor means open at
  // that anchor. One sheet can thus show all four sizes.
  const [sheet, setSheet] = useState<BottomSheetProps['anchor']>();
  // One value for three overlays, so at most one of them is open at a time. The anchored sheet has
  // its own state, because it must also remember its size.
  const [opened, setOpened] = useState<'options' | 'modal' | 'loader'>();
  const [answer, setAnswer] = useState('');
  const close = () => setOpened(undefined);

  // Built inside the component, unlike the toasts, because the buttons of Question call setAnswer.
  // The answer then appears in the title of the alerts sample, which shows that the right handler
  // ran. Notice gives no buttons at all, and 'No way out' may not be dismissed and has a single
  // button without a handler.
  const alerts: Record<string, AlertContent> = {
    Question: {
      title: 'Remove item',
      message: 'Are you sure you want to remove Radiant Gloss from your purchase?',
      isDismissible: false,
      buttons: [
        { text: 'Cancel', style: 'cancel', onPress: () => setAnswer('Cancel') },
        { text: 'Confirm', onPress: () => setAnswer('Confirm') },
      ],
    },
    Notice: { title: 'Saved', message: LONG },
    'No way out': {
      title: 'Please update your Velmora App',
      isDismissible: false,
      buttons: [{ text: 'Go to the store' }],
    },
  };

  return (
    <>
      <Sample title="Toasts">
        {Object.entries(TOASTS).map(([name, options]) => (
          <Button key={name} secondary large title={name} onPress={() => showToast(options)} />
        ))}
        <Button secondary title="Hide toast" onPress={hideToast} />
      </Sample>
      <Sample title="Bottom sheets">
        {ANCHORS.map((anchor) => (
          <Button key={anchor} secondary large title={`Sheet ${anchor}`} onPress={() => setSheet(anchor)} />
        ))}
        <Button secondary large title="Options" onPress={() => setOpened('options')} />
      </Sample>
      <Sample title="Windows">
        <Button secondary large title="Modal" onPress={() => setOpened('modal')} />
        <Button
          secondary
          large
          title="Full-screen loader"
          onPress={() => {
            setOpened('loader');
            // The loader is given no handler to close it, so a timer takes it away after 1.5
            // seconds.
            setTimeout(close, 1500);
          }}
        />
      </Sample>
      <Sample title={`Alerts ${answer}`}>
        {Object.entries(alerts).map(([name, content]) => (
          <Button key={name} secondary large title={name} onPress={() => showAlert(content)} />
        ))}
      </Sample>
      <Sample title="Loaders">
        <Loader />
        <Loader circleRadius={17} borderWidth={6} text="Booking your next appointment" />
      </Sample>

      <BottomSheet isVisible={!!sheet} anchor={sheet} title="Rewards" onDismiss={() => setSheet(undefined)}>
        <ScrollView testID="sheet-content" contentContainerStyle={{ paddingHorizontal: spacing.lg }}>
          <Text>{LONG.repeat(4)}</Text>
        </ScrollView>
      </BottomSheet>
      <OptionsBottomSheet
        label="Reach us"
        isVisible={opened === 'options'}
        onDismiss={close}
        options={[
          { title: 'Call the salon', onPress: close },
          { title: 'Chat with us', onPress: close },
        ]}
      />
      <Modal
        label="Keep my membership"
        modalVisible={opened === 'modal'}
        onCloseModal={close}
        containerStyle={{ padding: spacing['2xl'], gap: spacing.lg, backgroundColor: Colors.uiColor1 }}
      >
        <Text type="H2_B">Keep my membership</Text>
        <ScrollView>
          <Text>{LONG}</Text>
        </ScrollView>
        <Button large title="Keep it" onPress={close} />
      </Modal>
      {opened === 'loader' && <FullScreenLoader text="Confirming your order" />}
    </>
  );
}
