/** The service's library is made for phones: the browser build reports to the local back end only. */
export { localClient as analytics } from './localClient';
