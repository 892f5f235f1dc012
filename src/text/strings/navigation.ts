/** Tab labels and header titles. */
export const navigation = {
  TAB_BAR: { dashboardLabel: 'HOME', tressaryLabel: 'VISIT US', membershipLabel: 'MEMBERSHIP' },
  ANNOUNCEMENT_DETAILS_SCREEN: { title: 'DETAILS' },
  TRS_PACKAGES_WEBVIEW: { title: 'Service Packages' },
  SHOP_GLINTLY_WEBVIEW: { title: 'Shop Glintly' },
  PRODUCT_REVIEW_WEBVIEW: { title: 'Product Review' },
  PLENIVO_COLOR_PLUS_WEBVIEW: { title: 'Plenivo Color+' },
};
