import type { ComponentType } from 'react';
import { memo } from 'react';

import { images } from '@/assets/images';
import { Loader } from '@/components/Loader';
import { PlaceholderView } from '@/components/PlaceholderView';
import { Colors } from '@/components/tokens';
import type { DashboardSection } from '@/data/records/dashboard';
import { strings } from '@/text/strings';

import { firstSections } from '../sections/firstSections';
import type { SectionViews } from '../sections/sectionViews';

interface DashboardSectionsViewProps {
  dashboardSections: DashboardSection[];
  /** Absent until the later parts are there. */
  views?: SectionViews;
  /** Given when they failed to come. */
  onRetry?: () => void;
}

/** The sections in the back end's order. The page ends before the first one that has yet to load, so nothing ever moves. */
export const DashboardSectionsView = memo(function DashboardSectionsView({
  dashboardSections,
  views,
  onRetry,
}: DashboardSectionsViewProps) {
  const known: Record<string, unknown> = views ?? firstSections;
  const waitingFrom = views ? -1 : dashboardSections.findIndex(({ code }) => !Object.hasOwn(known, code));
  const drawn = waitingFrom < 0 ? dashboardSections : dashboardSections.slice(0, waitingFrom);

  return (
    <>
      {drawn.map(({ code, data }, index) => {
        if (!Object.hasOwn(known, code)) {
          console.error(`Unhandled dashboard section with code ${code}`);
          return null;
        }
        const Section = known[code] as ComponentType<{ data: unknown }>;
        const earlierOfItsKind = drawn.slice(0, index).filter((other) => other.code === code).length;
        return <Section key={`${code}-${earlierOfItsKind}`} data={data} />;
      })}
      {waitingFrom >= 0 &&
        (onRetry ? (
          <PlaceholderView
            image={images.ERROR_ICON}
            text={strings.COMMON.error}
            backgroundColor={Colors.uiColor1}
            onRetryTap={onRetry}
          />
        ) : (
          <Loader />
        ))}
    </>
  );
});
