export * from './YourColorYourWaySectionView';
