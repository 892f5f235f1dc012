export { useGladlyChat } from './useGladlyChat';
