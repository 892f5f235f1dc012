import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';

import { images } from '@/assets/images';
import type { ImageSource } from '@/components/Image';
import { useHeroImagesQuery } from '@/data/queries/dashboard';
import { useCustomerTRS } from '@/data/queries/salons';
import { siteMessagesSelector } from '@/data/selectors/session';
import { useAreSiteMessagesAwaited } from '@/data/session/useAreSiteMessagesAwaited';
import { DashboardSelectors, useDYPencilBanner } from '@/integrations/personalisation';
import { SITE_MESSAGES } from '@/text/constants';

import { useDYDashboardCustomization } from '../../useDYDashboardCustomization';

/** How long sections that are there wait for the header's answers. */
const PATIENCE_MS = 600;

export type HeaderContent = ReturnType<typeof useHeaderContent>;

/**
 * What stands above the sections, asked for side by side with them. The page opens once this `isSettled`: a banner that
 * came a moment later would push everything down.
 */
export function useHeaderContent({ hasSections }: { hasSections: boolean }) {
  const { tressary, isLoading: isSalonLoading } = useCustomerTRS();
  const { heroImages, isLoading: arePicturesLoading } = useDashboardHeroImages();
  const banners = useDashboardRotatingBanners();
  const areBannersLoading = useAreSiteMessagesAwaited();
  const isWaiting = isSalonLoading || arePicturesLoading || areBannersLoading;

  const [isSettled, setIsSettled] = useState(false);
  if (isSettled ? !hasSections : hasSections && !isWaiting) setIsSettled(hasSections);
  useEffect(() => {
    if (!hasSections || isSettled) return;
    const timer = setTimeout(() => setIsSettled(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [hasSections, isSettled]);

  return { ...banners, tressary, heroImages, isSettled };
}

function useDashboardRotatingBanners() {
  const siteMessages = useSelector(siteMessagesSelector);
  const { dySiteMessages } = useDYPencilBanner({ selector: DashboardSelectors.PENCIL_BANNER });
  const hasBanners =
    Boolean(dySiteMessages?.length) ||
    siteMessages.some(({ topics }) => String(topics).split(',').includes(SITE_MESSAGES.HOME));
  return { hasBanners, dySiteMessages };
}

/** A campaign's pictures, or else the back end's, or else our own. */
function useDashboardHeroImages() {
  const { data, isLoading } = useHeroImagesQuery();
  const chosen = useDYDashboardCustomization()?.heroImages;
  const addresses = chosen?.length ? chosen : data?.heroImages;
  const heroImages: ImageSource[] = Array.isArray(addresses)
    ? addresses.map((uri) => ({ uri }))
    : Object.values(images.DASHBOARD_WELCOME_HEADER);
  return { heroImages, isLoading };
}
