import { Fragment } from 'react';

import { Loader } from '@/components/Loader';
import { Text } from '@/components/Text';
import { useBookingFlow } from '@/data/booking/useBookingFlow';
import { useIsMembershipLeft } from '@/data/queries/booking';
import { useTRSRegions } from '@/data/queries/salons';

import { FailurePlaceholder } from '../../FailurePlaceholder';
import { bookingStyles } from '../../bookingStyles';
import { StepScrollView } from '../StepScrollView';
import { chooseSalon } from '../chooseSalon';

import { TRSRegionCard } from './TRSRegionCard';

export function TRSStepView() {
  const { trsRegions, trsRegionsError, isTRSRegionsEmpty, refetchTRSRegions } = useTRSRegions();
  const jumpTo = useBookingFlow((flow) => flow.jumpTo);
  const isMembershipLeft = useIsMembershipLeft();

  const handleTRSSelect = (id: number) => {
    chooseSalon(id, isMembershipLeft);
    jumpTo('service');
  };

  if (trsRegions ? isTRSRegionsEmpty : trsRegionsError)
    return <FailurePlaceholder onRetryTap={refetchTRSRegions} />;
  if (!trsRegions) return <Loader fullScreen />;
  return (
    <StepScrollView contentContainerStyle={bookingStyles.cards}>
      {Object.entries(trsRegions)
        .filter(([, regions]) => regions?.length)
        .map(([group, regions]) => (
          <Fragment key={group}>
            <Text type="P1_B" role="heading">
              {group}
            </Text>
            {regions.map(({ name, trss }) => (
              <TRSRegionCard key={name} trsArea={name} trss={trss} onTRSSelect={handleTRSSelect} />
            ))}
          </Fragment>
        ))}
    </StepScrollView>
  );
}
