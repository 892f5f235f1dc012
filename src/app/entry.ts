import { registerRootComponent } from 'expo';

import { App } from './App';

if (__DEV__) import('./propertyChecks');

registerRootComponent(App);
