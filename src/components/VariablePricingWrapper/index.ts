export * from './VariablePricingWrapper';
