export * from './VQVideoPlayer';
