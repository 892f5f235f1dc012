import { lazy, Suspense, useState } from 'react';

import { useCardSheet } from '@/platform/cardDropIn';

const CardSheet = lazy(() => import('./CardSheet'));

/** Stands at the root and costs nothing until the first card is asked for. */
export function CardDropIn() {
  const isOpen = useCardSheet(({ sheet }) => Boolean(sheet));
  const [wasOpened, setWasOpened] = useState(false);
  if (isOpen && !wasOpened) setWasOpened(true);
  return (
    wasOpened && (
      <Suspense>
        <CardSheet />
      </Suspense>
    )
  );
}
