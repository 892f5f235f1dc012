export { AuthenticationScreen as default } from './AuthenticationScreen';
