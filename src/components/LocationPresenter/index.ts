export * from './LocationPresenter';
