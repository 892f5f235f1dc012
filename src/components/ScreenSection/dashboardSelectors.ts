import { testIds } from '@/components/testIds';

/** Automation identifiers of the home tab's sections. */
export const dashboardSelectors = {
  DASHBOARD: testIds.DASHBOARD,
  QUIZ_SECTION_VIEW: { component: 'quiz-section-view', button: 'go-to-quiz-button' },
  DASHBOARD_SECTIONS: 'dashboard-section-header',
  SECTION_SHOP_BUNDLES: {
    flatlist: 'shop-bundles-flatlist',
    item: 'shop-bundle-item-',
    textSection: 'shop-bundle-item-description',
  },
  SECTION_CONTACT_US: { tile: 'help-section-tile' },
  DASHBOARD_HOW_TO: testIds.DASHBOARD_HOW_TO,
  DASHBOARD_NO_UPCOMING: testIds.DASHBOARD_NO_UPCOMING,
  DASHBOARD_SURVEY_REQUEST: testIds.DASHBOARD_SURVEY_REQUEST,
  DASHBOARD_SEE_MY_COLOR: testIds.DASHBOARD_SEE_MY_COLOR,
} as const;
