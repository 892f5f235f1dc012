export * from './VqWebView';
