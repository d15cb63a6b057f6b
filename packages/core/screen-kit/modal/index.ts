export { CustomModal } from './CustomModal.tsx';
export { ModalContextProvider, useModalContext } from './ModalContextProvider.tsx';
export { SharedConstants } from './SharedConstants.ts';
export type { CustomModalProps, InfoModalOptions, ModalButton } from './types.ts';
