export { AnimatedPortal, type AnimatedPortalProps, type PortalAnimation, type PortalEvents } from './AnimatedPortal.tsx';
export { BaseModal, type BaseModalProps } from './BaseModal.tsx';
