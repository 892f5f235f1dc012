import { LoyaltySection } from './LoyaltySection/LoyaltySection';
import { MembershipBannerSection } from './MembershipBannerSection';
import { MembershipUpsellBanner } from './MembershipUpsellBanner';
import { LoginSectionView, QuizSectionView } from './PromptSections';
import type { SectionViews } from './sectionViews';

/** The sections that stand on the first screen, and so are part of the start. All others are in `laterParts`. */
export const firstSections = {
  'loyalty-section': LoyaltySection,
  'membership-banner': MembershipBannerSection,
  'membership-upsell': MembershipUpsellBanner,
  quiz: QuizSectionView,
  login: LoginSectionView,
} satisfies Partial<SectionViews>;
