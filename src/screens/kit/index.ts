export { KitScreen as default } from './KitScreen';
