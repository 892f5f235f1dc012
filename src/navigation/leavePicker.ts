import { goBack } from './go';

const SLIDING_AWAY = 400;

/** Closes the screen on which something was chosen, and acts on the choice once that screen is out of sight. */
export function leavePicker(act: () => void) {
  goBack();
  setTimeout(act, SLIDING_AWAY);
}
