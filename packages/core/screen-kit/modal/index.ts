export { CustomModal } from './CustomModal.tsx';
export { LiftedPage } from './LiftedPage.tsx';
export { ModalContextProvider, useModalContext } from './ModalContextProvider.tsx';
export { SharedConstants } from './SharedConstants.ts';
export type { CustomModalProps, InfoModalOptions, ModalButton } from './types.ts';
