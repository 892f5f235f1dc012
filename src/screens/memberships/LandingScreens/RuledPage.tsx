import { useRef, useState } from 'react';

import { VqWebView } from '@/components/VqWebView';
import { useReturn } from '@/navigation/useReturn';

import type { Rule } from './pageAddresses';
import { ruleFor } from './pageAddresses';

/** A page of the website that tells the app what the customer chose by going to an agreed address. */
export function RuledPage({ url, rules }: { url: string; rules: readonly Rule[] }) {
  // Each address is reported while it loads and again once it has.
  const hasActed = useRef(false);
  const [visit, setVisit] = useState(0);

  // The address that led away has nothing to show: who comes back gets the page she left.
  useReturn(() => {
    if (hasActed.current) setVisit(visit + 1);
    hasActed.current = false;
  });

  return (
    <VqWebView
      key={`${visit} ${url}`}
      url={url}
      onNavigationStateChange={(page) => {
        const [, act] = ruleFor(page.url, rules) ?? [];
        if (!act || hasActed.current) return;
        hasActed.current = true;
        act(page.url);
      }}
    />
  );
}
