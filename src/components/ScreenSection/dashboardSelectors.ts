/** Automation identifiers of the home tab's sections. */
export const dashboardSelectors = {
  DASHBOARD: {
    header: 'dashboard-header',
    recentOrder: 'recent-order',
    orderStatus: 'order-status',
    trackOrderButton: 'track-order-button',
    orderDetailsButton: 'order-details-button',
    productsPreview: 'products-preview',
    images: 'images',
    atHomeMembership: 'at-home-membership',
    nextBillingDate: 'next-billing-date',
    shipNowButton: 'ship-now-button',
    manageMembershipButton: 'manage-membership-button',
    xSellItemWidget: 'crollsell_item_widget',
  },
  QUIZ_SECTION_VIEW: {
    component: 'quiz-section-view',
    button: 'go-to-quiz-button',
  },
  DASHBOARD_SECTIONS: 'dashboard-section-header',
  SECTION_SHOP_BUNDLES: {
    flatlist: 'shop-bundles-flatlist',
    item: 'shop-bundle-item-',
    textSection: 'shop-bundle-item-description',
  },
  SECTION_CONTACT_US: {
    tile: 'help-section-tile',
  },
  DASHBOARD_HOW_TO: {
    component: 'how-to',
  },
  DASHBOARD_NO_UPCOMING: {
    component: 'upcoming-empty-state',
    title: 'no-upcoming-title',
    subtitle: 'no-upcoming-subtitle',
    bookAppointmentButton: 'book-appointment-button',
    shopButton: 'shop-button',
  },
  DASHBOARD_SURVEY_REQUEST: {
    component: 'survey-request',
    title: 'title',
    name: 'name',
  },
  DASHBOARD_SEE_MY_COLOR: {
    manageMembershipButton: 'manage-membership-button',
    changeColorButton: 'change-color-button',
    reactivateAccountButton: 'reactivate-account-button',
    bookNextAppointmentButton: 'book-next-appointment',
    buyAgainButton: 'buy-again-button',
  },
} as const;
