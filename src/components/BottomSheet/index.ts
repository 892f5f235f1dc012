export * from './BottomSheet';
export * from './OptionsBottomSheet';
