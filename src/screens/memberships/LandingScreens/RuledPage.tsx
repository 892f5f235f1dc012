import { useRef, useState } from 'react';

import { VqWebView } from '@/components/VqWebView';
import { useReturn } from '@/navigation/useReturn';

import type { Rule } from './pageAddresses';
import { ruleFor } from './pageAddresses';

/** A page of the website that tells the app what the customer chose by going to an agreed address. */
export function RuledPage({ url, rules }: { url: string; rules: readonly Rule[] }) {
  const [visit, setVisit] = useState(0);
  // Each address is reported while it loads and again once it has, which may be after the customer has come back.
  const actedIn = useRef<number>(undefined);

  // The address that led away has nothing to show: who comes back gets the page she left.
  useReturn(() => {
    if (actedIn.current === visit) setVisit(visit + 1);
  });

  return (
    <VqWebView
      key={`${visit} ${url}`}
      url={url}
      onNavigationStateChange={(page) => {
        const [, act] = ruleFor(page.url, rules) ?? [];
        if (!act || actedIn.current === visit) return;
        actedIn.current = visit;
        act(page.url);
      }}
    />
  );
}
