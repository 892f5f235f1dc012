export { ShortButton } from './ShortButton';
