export { ExploreTressarysScreen } from './ExploreTressarysScreen/ExploreTressarysScreen';
