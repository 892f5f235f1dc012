export * from './ScreenBottomSection';
