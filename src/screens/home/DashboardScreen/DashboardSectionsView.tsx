import type { ComponentType } from 'react';
import { memo, startTransition, useEffect, useState } from 'react';

import { SectionBoundary } from '@/components/ErrorBoundary';
import { Loader } from '@/components/Loader';
import { PlaceholderView } from '@/components/PlaceholderView';
import { Colors } from '@/components/tokens';
import type { DashboardSection } from '@/data/records/dashboard';

import { firstSections } from '../sections/firstSections';
import type { SectionViews } from '../sections/sectionViews';

interface DashboardSectionsViewProps {
  dashboardSections: DashboardSection[];
  /** Absent until the later parts are there. */
  views?: SectionViews;
  /** Given when they failed to come. */
  onRetry?: () => void;
}

type View = ComponentType<{ data: unknown }>;

/** Is not drawn again when the next one joins it. */
const Section = memo(function Section({ View, data }: { View: View; data: unknown }) {
  return (
    <SectionBoundary content={[data]}>
      <View data={data} />
    </SectionBoundary>
  );
});

/** The sections in the back end's order. The page ends before the first one that has yet to load, so nothing ever moves. */
export const DashboardSectionsView = memo(function DashboardSectionsView({
  dashboardSections,
  views,
  onRetry,
}: DashboardSectionsViewProps) {
  const known: Record<string, unknown> = views ?? firstSections;
  const firstLater = dashboardSections.findIndex(({ code }) => !Object.hasOwn(firstSections, code));
  const laterCount = firstLater < 0 ? 0 : dashboardSections.length - firstLater;
  const laterDrawn = useOneAFrame(views ? laterCount : 0);
  const waitingFrom = laterDrawn < laterCount ? firstLater + laterDrawn : -1;
  const drawn = waitingFrom < 0 ? dashboardSections : dashboardSections.slice(0, waitingFrom);

  return (
    <>
      {drawn.map(({ code, data }, index) => {
        if (!Object.hasOwn(known, code)) {
          console.error(`Unhandled dashboard section with code ${code}`);
          return null;
        }
        const view = known[code] as View;
        const earlierOfItsKind = drawn.slice(0, index).filter((other) => other.code === code).length;
        return <Section key={`${code}-${earlierOfItsKind}`} View={view} data={data} />;
      })}
      {waitingFrom >= 0 &&
        (onRetry ? <PlaceholderView backgroundColor={Colors.uiColor1} onRetryTap={onRetry} /> : <Loader />)}
    </>
  );
});

/** Counts up to a number, one in each frame: all sections at once would halt a scrolling page. What it has reached stays. */
function useOneAFrame(goal: number) {
  const [reached, setReached] = useState(0);
  useEffect(() => {
    if (reached >= goal) return;
    const frame = requestAnimationFrame(() => startTransition(() => setReached(reached + 1)));
    return () => cancelAnimationFrame(frame);
  }, [reached, goal]);
  return Math.min(reached, goal);
}
