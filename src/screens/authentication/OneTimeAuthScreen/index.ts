export { OneTimeAuthScreen as default } from './OneTimeAuthScreen';
