const SAME_PRESS_MS = 600;

/** Lets a press through, then none for a moment: what follows at once was meant as one. */
export function pressGuard() {
  let isClosed = false;
  return () => {
    if (isClosed) return false;
    isClosed = true;
    setTimeout(() => {
      isClosed = false;
    }, SAME_PRESS_MS);
    return true;
  };
}
