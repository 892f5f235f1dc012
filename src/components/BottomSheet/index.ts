export * from './BottomSheet';
export * from './OptionsBottomSheet';
export * from './SheetScrollView';
