export * from './BoxView';
