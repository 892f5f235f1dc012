export { MustHavesSectionView } from './MustHavesSectionView';
export { XSellSectionView } from './XSellSectionView';
