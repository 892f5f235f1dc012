import { registerRootComponent } from 'expo';

import { App } from './App';

// Not by `import()`: the development server can't load parts before the app runs.
if (__DEV__) require('./propertyChecks');

registerRootComponent(App);
