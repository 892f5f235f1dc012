import { registerRootComponent } from 'expo';

// First, so that its requests are on their way while the rest is loaded.
import './start';
import { App } from './App';

// Not by `import()`: the development server can't load parts before the app runs.
if (__DEV__) require('./propertyChecks');

registerRootComponent(App);
