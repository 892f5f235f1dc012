import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { Carousel } from '@/components/Carousel';
import { Loader } from '@/components/Loader';
import { TRSServicePackagesCarousel } from '@/components/TRSServicePackagesCarousel';
import { Text } from '@/components/Text';
import { VariablePricingWrapper } from '@/components/VariablePricingWrapper';
import { spacing } from '@/components/tokens';
import { getFirstService } from '@/data/booking/services';
import { useBookingFlow } from '@/data/booking/useBookingFlow';
import { useBookingFlowServicePackages } from '@/data/queries/salons';
import type { TRSServicePackageListItem } from '@/data/records/salon';
import type { TRSFeaturedService, TRSService } from '@/data/records/salonService';
import { useAnalytics } from '@/integrations/analytics';
import { layoutTransition } from '@/platform/layoutTransition';
import { onSalonClock } from '@/text/dates';
import { strings } from '@/text/strings';

import { FailurePlaceholder } from '../../FailurePlaceholder';
import { CurrentAppointmentCard } from '../CurrentAppointmentCard';
import { StepScrollView } from '../StepScrollView';

import { AddonsSectionView } from './AddonsSectionView';
import { PlenivoProPlusAddonCard } from './PlenivoProPlusAddonCard';
import { ServiceContinueButton } from './ServiceContinueButton';
import { FEATURED_CARD, TRSFeaturedServiceCard } from './TRSFeaturedServiceCard';
import { TRSServiceCard } from './TRSServiceCard';
import { TRSServicesGroupCard } from './TRSServicesGroupCard';
import { useBookingFlowServices } from './useBookingFlowServices';
import { useChooseService } from './useChooseService';
import { useRowScrolling } from './useRowScrolling';
import { useServiceList } from './useServiceList';

const texts = strings.TRS_SERVICE_STEP_VIEW;

export function ServiceStepView() {
  const { trackEvent } = useAnalytics();
  const { allServices, featuredServices, editService, ...request } = useBookingFlowServices();
  const { bookingFlowServicePackages: packages, getServicePackage } = useBookingFlowServicePackages();
  const { chooseService, isContinuePending } = useChooseService();
  const list = useServiceList(allServices);
  const { scrollView, measureHeader, scrollToRow } = useRowScrolling();

  function handleContinueTap() {
    const { serviceId, jumpTo } = useBookingFlow.getState();
    if (list.chosenId === null) return;
    if (list.chosenId === serviceId) jumpTo('date');
    else chooseService({ serviceId: list.chosenId, editService });
  }

  /** Treatments were chosen for the service that is open in the list, and for no other. */
  function takeShortcut(choice: Parameters<typeof chooseService>[0]) {
    if (choice.serviceId !== list.chosenId) useBookingFlow.getState().clearAddOnTreatments();
    chooseService(choice);
  }

  function handleFeaturedServiceSelect({ id, includesGlintly = false }: TRSFeaturedService) {
    trackEvent({ eventName: 'SERVICE_STEP_FEATURED_SERVICE_SELECTED' });
    takeShortcut({ serviceId: id, includesGlintly, editService });
  }

  function handleServicePackageBookTap({ includedServicesCodes }: TRSServicePackageListItem) {
    const service = getFirstService(allServices, includedServicesCodes);
    if (service) takeShortcut({ serviceId: service.id });
  }

  const renderService = (service: TRSService, onTap: () => void) => (
    <TRSServiceCard
      key={service.id}
      service={service}
      name={service.displayName}
      isSelected={service.id === list.serviceId}
      remainingQty={getServicePackage(service.code)?.remaining}
      onTap={onTap}
    >
      <AddonsSectionView service={service} selectedAddonId={list.addonId} onAddOnTap={list.handleAddonTap} />
      {service.pvProPlusAddon && <PlenivoProPlusAddonCard {...service.pvProPlusAddon} />}
      <ServiceContinueButton isPending={isContinuePending} onTap={handleContinueTap} />
    </TRSServiceCard>
  );

  if (request.isBookingFlowServicesError)
    return (
      <FailurePlaceholder
        isLoading={request.isBookingFlowServicesRefetching}
        onRetryTap={() => request.refetchBookingFlowServices()}
      />
    );
  if (request.isBookingFlowServicesLoading) return <Loader fullScreen />;
  return (
    <StepScrollView ref={scrollView}>
      <View style={styles.header} onLayout={measureHeader}>
        {editService && (
          <View style={styles.current}>
            <CurrentAppointmentCard
              serviceName={editService.name}
              serviceDescription={editService.description}
              serviceImage={editService.thumbUrl}
              startDate={onSalonClock(editService.startsAt, editService.startTime)}
              startTime={editService.startTime}
              badgeLabel={strings.COMMON.current}
            />
          </View>
        )}
        <TRSServicePackagesCarousel
          compact
          trsServicePackages={packages}
          onBookTap={handleServicePackageBookTap}
        />
        {featuredServices.length > 0 && (
          <>
            <Title text={texts.featuredServicesTitle} />
            <Carousel
              data={featuredServices}
              itemWidth={FEATURED_CARD.width}
              itemHeight={FEATURED_CARD.height}
              renderItem={({ item }) => (
                <TRSFeaturedServiceCard service={item} onSelect={() => handleFeaturedServiceSelect(item)} />
              )}
            />
          </>
        )}
        {allServices.length > 0 && <Title text={texts.allServicesTitle} />}
      </View>

      {allServices.map((entry, row) => (
        <Animated.View key={entry.code} layout={layoutTransition} style={styles.row}>
          {'services' in entry ? (
            <TRSServicesGroupCard
              group={entry}
              isSelected={entry.code === list.groupCode}
              onTap={() => {
                list.handleServicesGroupTap(entry.code);
                scrollToRow(row);
              }}
            >
              {entry.services.map((service) =>
                renderService(service, () => list.handleServiceTap(service.id, entry.code)),
              )}
            </TRSServicesGroupCard>
          ) : (
            <VariablePricingWrapper compact variablePricePromoMsg={entry.variablePricePromoMsg}>
              {renderService(entry, () => {
                list.handleServiceTap(entry.id, null);
                scrollToRow(row);
              })}
            </VariablePricingWrapper>
          )}
        </Animated.View>
      ))}
    </StepScrollView>
  );
}

const Title = ({ text }: { text: string }) => (
  <Text type="P1_B" role="heading" style={styles.title}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  header: { paddingTop: spacing.lg, gap: spacing['2xs'] },
  current: { paddingHorizontal: spacing.lg, paddingVertical: spacing['2xs'] },
  title: { paddingHorizontal: spacing.lg },
  row: { paddingHorizontal: spacing.lg, paddingTop: spacing.lg },
});
