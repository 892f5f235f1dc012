export const bag = {
  SHOPPING_BAG: {
    title: 'SHOPPING BAG',
    shipToAddress: 'Ship to Address',
    inStorePickup: 'In-Store Pickup',
    notAvailable: 'Unfortunately, In-store pickup is not available at this time.',
    paymentSummary: 'PAYMENT SUMMARY',
    seeMoreLocations: 'SEE MORE LOCATIONS',
    removeItemTitle: 'Remove Item',
    removeItemConfirmation: 'Are you sure you want to remove {0} from your purchase?',
    removeItemError: 'Failed to remove item. Please try again.',
    changeItemQtyError: 'Failed to edit quantity. Please try again.',
    updateItemSubscriptionError: 'Failed to change item subscription. Please try again.',
    PRODUCT: {
      subscribe: 'Subscribe and ',
      save: 'Save up to 15%',
      frequency: 'Delivery frequency',
      oneTime: 'One Time - {0}',
      everyWeek: 'Every {0} weeks - {1}',
    },
    EMPTY: {
      title: 'YOUR BAG IS EMPTY',
      subtitle: "You don't have any products in your bag yet.",
      keepShoppingButton: 'Keep Shopping',
      keepShoppingButtonAccessibilityLabel: 'Goes back to shop screen',
      keepShoppingButtonAccessibilityHint: 'Go to the shop screen',
    },
  },
  PLENIVO_PLUS_UPSELL_BOX: {
    title: 'GET FREE SHIPPING ON EVERY ORDER',
    subtitle:
      'Join Plenivo Plus for free shipping on every order, up to 15% off color, rewards\nfor every dollar spent, and more.',
    cta: 'Add plenivo plus {0}/Year',
  },
  UPGRADE_BOX: {
    title: 'YOU ARE UPGRADING TO PRO+',
    message:
      'Your Plenivo Pro+ Membership, your new perks, and new billing period start today. Starting with your next billing period, you’ll be charged ${0} every 4 weeks.',
  },
  BOPIS_SCREEN: {
    title: 'PICK UP IN STORE',
    howItWorksLabel: 'HOW IT WORKS',
    howItWorksStep1:
      "01. A Tressary colorist will assemble your order, and you'll receive an email when it's ready for pickup.",
    howItWorksStep2: '02. Give your name and order number at the front desk for pickup.',
    searchByZipCodeLabel: 'Search by zip code',
    searchByZipCodeHint: 'Enter a zip code to search available stores',
    invalidZipCode: 'Invalid zip code.',
    tressarysInStockLabel: 'TRESSARYS IN STOCK',
    tressarysUnavailable: 'UNAVAILABLE',
    nameWithDistance: '{0} ({1} MI)',
    viewHoursButton: 'VIEW HOURS',
    hideHoursButton: 'HIDE HOURS',
    closedLabel: 'CLOSED',
    noResultsForLabel: 'NO RESULTS FOR: ',
    noResultsMessage: "We couldn't find any tressarys for the\nentered zip code.",
  },
};
