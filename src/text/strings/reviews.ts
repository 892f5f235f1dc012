/**
 * Wording of the list of reviews and of the screen that filters and sorts them. A star count has
 * two templates, so the code that shows it must choose singular or plural before filling {0}.
 */
export const reviews = {
  ALL_REVIEWS_SCREEN: {
    title: 'REVIEWS',
    amountOfStars: '{0} stars',
    amountOfStar: '{0} star',
    filters: 'FILTERS',
    noMatch: 'No reviews match these filters.',
    filtersHint: 'Opens the filters and the order of the reviews',
  },
  FILTER_REVIEWS_SCREEN: {
    title: 'FILTERS',
    clear: 'CLEAR',
    clearHint: 'Clear review filters',
    apply: 'APPLY',
    applyHint: 'Change current review filters and go back to the reviews list',
    sortBy: 'sort by',
    stars: 'Stars',
    sortOptions: {
      NEWEST: 'Newest',
      OLDEST: 'Oldest',
      HIGHEST: 'Highest rated',
      LOWEST: 'Lowest rated',
      HELPFUL: 'Most helpful',
    },
  },
};
