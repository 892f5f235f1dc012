export * from './InfoAccordion';
