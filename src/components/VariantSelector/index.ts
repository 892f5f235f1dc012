export * from './VariantSelector';
