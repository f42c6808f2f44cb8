export { ReceiptPortalContainer as default } from './ReceiptPortalContainer';
