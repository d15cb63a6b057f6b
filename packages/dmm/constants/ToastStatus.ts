export const ToastStatus = { SUCCESS: 'success', WARNING: 'warning', ERROR: 'error' } as const;
export type ToastStatus = (typeof ToastStatus)[keyof typeof ToastStatus];
