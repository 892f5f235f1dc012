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
      watchFullTutorial: { title: 'WATCH FULL TUTORIAL', hint: 'Press me to watch full tutorial' },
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
    reviews: {
      title: 'reviews',
      showAll: 'SEE ALL REVIEWS',
      showAllAccessibilityHint: 'Opens a new screen to see all the reviews for this product',
      reviewsAccessibilityLabel: 'Reviews quantity: {0}',
      reviewsRatingAccessibilityLabel: 'Reviews rating: {0}',
      reviewComponentAccLabel: 'Review details',
    },
    review: { sponsoredReview: 'Sponsored review', verifiedReviewer: 'Verified reviewer' },
    hair: 'Hair .',
    showMore: 'SHOW MORE',
    showLess: 'SHOW LESS',
    moneyBackTitle: '100% MONEY BACK',
    moneyBackText:
      "We want you to love your hair. If you don't—a professional colorist will help you find a solution that you do love either online, or at a Velmora Tressary. Still not happy? We'll refund your money on your first box, 100%.",
    recommendedAddOn: {
      sectionAccessibilityLabel: 'Add a Vantrix section',
      recommendedTitle: 'You mentioned wanting ',
      title: 'Want ',
      subTitle: 'Add a Vantrix',
      button: 'ADD TO BAG',
      accessibilityLabel: 'Add to bag',
      accessibilityHint: 'Add {0} to the bag with price of {1}',
      toast: 'Item has been added to your bag',
    },
    details: { title: 'DETAILS' },
    ingredients: {
      title: 'INGREDIENTS',
      ashTitle: 'Chromelle Shot - Ash',
      ashDesc:
        'Water, propylene glycol, cetearyl alcohol, glycerin, behentrimonium chloride, argan kernel oil, hydrolyzed keratin, ginseng root extract, panthenol, citric acid, phenoxyethanol, ethylhexylglycerin, basic blue 99, basic brown 17, HC blue no. 2',
      iceTitle: 'Chromelle Shot - Ice',
      iceDesc:
        'Water, propylene glycol, cetearyl alcohol, glycerin, behentrimonium chloride, argan kernel oil, hydrolyzed keratin, ginseng root extract, panthenol, citric acid, phenoxyethanol, ethylhexylglycerin, basic violet 2, acid violet 43, HC blue no. 15',
    },
    recommededProducts: { title: 'RECOMMENDED WITH' },
    brevane: {
      coverage: '100% gray coverage',
      tenMin: 'Takes just 10 minutes',
      extend3Weeks: 'Extends color for three weeks',
      ammoniaFree: 'Ammonia free, no harsh ingredients*',
      crueltyFree: 'Cruelty free',
      title10Min: "YOU'RE TEN MINUTES\nAWAY FROM BREVANE",
      step: 'Step {0}',
      steps: [
        'Prepare and mix',
        'Apply to roots on your T-zone (hairline and typical part line)',
        'Process for 10 minutes',
        'Rinse',
      ],
      title: {
        everythingNeed: 'EVERYTHING YOU NEED FOR',
        brevane: 'BREVANE',
        boxContent: 'Two applications per box, plus a reusable mixing bowl and application brush.',
      },
    },
  },
  TONELYX_BUNDLE: {
    STEPS: [
      { title: 'Select your product', note: 'REQUIRED' },
      { title: 'Select your formula', note: 'REQUIRED' },
      { title: 'Add a color depositing shot to maintain vibrancy and reduce color fade', note: '+$7' },
    ] as const,
    COMBOS: {
      shampooconditioner: 'Shampoo + Conditioner',
      shampoo: 'Shampoo Only',
      conditioner: 'Conditioner Only',
    },
    FORMULAS: {
      dailyMoisture: 'Daily Moisture',
      totalVolume: 'Total Volume',
      bondBuilding: 'Bond Building',
      frizzAway: 'Frizz Away',
    },
    COLORS: { red: 'Red', brunette: 'Brunette', blonde: 'Blonde', none: 'None' },
  },
  TRY_IT_ON: { buttonTitle: 'TRY IT ON' },
  FREE_GIFT_SELECT_SCREEN: {
    title: 'PICK YOUR FREE PRODUCT',
    subtitle: 'Select Your Free Product To Continue:',
    addToBag: 'ADD TO BAG',
    chooseYourShade: 'Choose your shade',
    chooseYourOption: 'Choose your option',
    select: 'SELECT',
    selected: 'SELECTED',
  },
};
