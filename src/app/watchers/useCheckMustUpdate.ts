import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';

import { mustUpdateSelector } from '@/data/selectors/session';
import { showAlert } from '@/platform/alert';
import { openStorePage } from '@/platform/storePage';
import { strings } from '@/text/strings';

/** Holds back a version that the back end no longer supports: the alert returns until an update takes it away. */
export function useCheckMustUpdate() {
  const mustUpdate = useSelector(mustUpdateSelector);
  const [presses, setPresses] = useState(0);
  const isShown = useRef(false);

  useEffect(() => {
    if (!mustUpdate || isShown.current) return;
    isShown.current = true;
    const { title, body, button } = strings.FORCE_UPDATE;
    const onPress = () => {
      openStorePage();
      isShown.current = false;
      setPresses((count) => count + 1);
    };
    showAlert({ title, message: body, isDismissible: false, buttons: [{ text: button, onPress }] });
  }, [mustUpdate, presses]);
}
