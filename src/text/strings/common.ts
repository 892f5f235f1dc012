export const common = {
  COMMON: { somethingWentWrong: 'Something Went Wrong', error: 'Oops, something went wrong' },
};
