import runtime from 'react/jsx-dev-runtime';

import { checkProperties } from './checkProperties';

/** Looks at every element that the app makes. Loaded in development only. */
const { jsxDEV } = runtime;
runtime.jsxDEV = (type, properties, ...rest) => {
  checkProperties(type, properties);
  return jsxDEV(type, properties, ...rest);
};
