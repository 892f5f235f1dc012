export { LoginWithLinkScreen as default } from './LoginWithLinkScreen';
