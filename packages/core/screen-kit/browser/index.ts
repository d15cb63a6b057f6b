export { parseWebAddress } from './webAddress.ts';
export { WebViewModal } from './WebViewModal.tsx';
