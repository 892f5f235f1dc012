import { registerRootComponent } from 'expo';
import { z } from 'zod';

import { App } from './App';

// Writing and compiling a checker for each record costs far more than the few answers that it would check.
z.config({ jitless: true });

// Not by `import()`: the development server can't load parts before the app runs.
if (__DEV__) require('./propertyChecks');

registerRootComponent(App);
