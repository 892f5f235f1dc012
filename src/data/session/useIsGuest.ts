import { useSelector } from 'react-redux';

import { isSignedInSelector } from '@/data/selectors/session';

/** Known from the first picture on, unlike the customer's type, which the back end tells a moment later. */
export const useIsGuest = () => !useSelector(isSignedInSelector);
