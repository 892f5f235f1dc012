export * from './Html';
export { decodeEntities } from './parseHtml';
