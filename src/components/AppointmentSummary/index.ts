export * from './DetailsSection';
export * from './DetailsSubSection';
export * from './LocationSubSection';
export * from './ShadesUsedSection';
export * from './SummaryLink';
