export * from './ModalCard';
