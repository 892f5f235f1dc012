import runtime from 'react/jsx-runtime';

import { checkProperties } from './checkProperties';

/** Looks at every element that the app makes. Loaded in development only. */
for (const name of ['jsx', 'jsxs'] as const) {
  const makeElement = runtime[name];
  runtime[name] = (type, properties, key) => {
    checkProperties(type, properties);
    return makeElement(type, properties, key);
  };
}
