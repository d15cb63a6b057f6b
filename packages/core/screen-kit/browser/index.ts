export { WebViewModal } from './WebViewModal.tsx';
