import { registerRootComponent } from 'expo';

import { App } from './App';

if (__DEV__) require('./propertyChecks');

registerRootComponent(App);
