const TRY_OTHERS = 'Try on other colors or see more colors.';
const POPULAR =
  'This shade is a popular choice for clients who also have your current hair color, and is most likely to give you the results you are looking for.';

/** The page of a product. */
export const product = {
  PDP_SCREEN: {
    title: 'DETAILS',
    shareLabel: 'Share',
    shareMessage: 'Check out this fabulous product from Velmora.',
    CTAs: {
      buyNow: { title: 'BUY NOW', hint: 'Press me to buy the item' },
      addToShipment: { title: 'ADD TO SHIPMENT', hint: 'Press me to add to your upcoming subscription' },
      changeColor: {
        title: 'CHANGE YOUR COLOR',
        hint: 'Press me to change the color of your upcoming subscription',
      },
      noStock: 'This product is out of stock',
    },
    changeColorAlert: {
      title: 'Change Subscription Color',
      description: 'Your subscription color will be changed from {0} to {1}',
      descriptionWithNoOriginalName: 'Your subscription color will be changed to {0}',
      cancel: 'Cancel',
      confirm: 'Confirm',
      success: 'Subscription color has been updated.',
    },
    recommendations: {
      title: 'Interested in other shades?',
      completeColorQuiz: 'Answer a few questions to reveal your perfect shade',
      currentSelection: 'Current Selection',
      bestMatch: 'Best Match',
      coloristMatch: 'Colorist Pick',
      customerMatch: 'Your Choice',
      mostPopular: 'Most Popular',
      translatorMatch: 'Translator Results',
      whys: {
        bestMatch: {
          title: 'Why is this my best match?',
          body: 'Based on your responses, this shade best addresses the following needs & preferences:\n\n• Lighter than your natural hair shade\n\nNot what you had in mind? ',
          cta: TRY_OTHERS,
        },
        coloristMatch: { title: 'Why is this the colorist pick?', body: POPULAR, cta: TRY_OTHERS },
        mostPopular: { title: 'Why is this my most popular option?', body: POPULAR },
        translatorMatch: {
          title: 'Why is this the translator match?',
          body: "This shade most closely matches the color you're currently using at home.\n",
          cta: 'Return to your best match',
        },
      },
    },
    recommendationsLabel: 'Recommendations',
    bestMatchPrefix: 'Best match with',
    bestMatchMarker: 'BEST MATCH',
    moreColors: 'See More Colors',
    totalPriceAccessibilityLabel: 'Total price: {0} dollars',
    productInfoSectionAccessibilityLabel: 'Product information section',
    fulfillmentOptions: 'Fulfillment options available at checkout:',
    bopisFulfillment: '• Same-day in-store pickup',
    doordashFulfillment: '• Same-day delivery with',
  },
};
