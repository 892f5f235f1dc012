/** The shop tab, its lists and the cards of products. */
export const shop = {
  SHOP: {
    title: 'SHOP',
    seeAll: 'SEE ALL',
    shopCategorySectionAccessibility: 'Shop Category: {0}',
    shopProductListAccessibility: '{0} product list',
    shopItemAccessibility: 'Product: {0} - Description: {1}',
    bundlesCategory: 'Bundles & Sets',
    accessoriesTypeHeader: 'Accessories',
    giftsCategory: 'Gifts',
    saleCategory: 'Seasonal Promotions',
    rootTouchUp: 'Root Touch Up Powder',
    chooseAShade: 'Choose a shade',
    chooseAnOption: 'Choose an option',
  },
};
