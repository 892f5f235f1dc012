import { useCallback } from 'react';

import type { Constraints } from '@/text/validation';
import { validate } from '@/text/validation';

/** A validator for `useForm`. Keep the constraints outside the component, so that it stays the same. */
export const useValidator = <Values extends object>(constraints: Constraints<Values>) =>
  useCallback((values: Values) => validate(values, constraints), [constraints]);
