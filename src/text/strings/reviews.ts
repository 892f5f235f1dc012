export const reviews = {
  FILTER_REVIEWS_SCREEN: {
    sortOptions: {
      NEWEST: 'Newest',
      OLDEST: 'Oldest',
      HIGHEST: 'Highest rated',
      LOWEST: 'Lowest rated',
      HELPFUL: 'Most helpful',
    },
  },
};
