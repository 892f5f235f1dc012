export * from './VqWebView';
export * from './pageAddress';
