export { Toast } from './Toast.tsx';
export { ToastCard as ToastInterface } from './ToastCard.tsx';
export { ToastConstants } from './ToastConstants.ts';
export { useToast } from './ToastContext.ts';
export { ToastProvider } from './ToastProvider.tsx';
export type * from './types.ts';
