export * from './ModalCard';
export { CornerCross } from './CornerCross';
