import { Check, Exclamation } from '@component-factory/icons/aurelle';
import { createContext, type ReactNode, type SetStateAction, useContext, useState } from 'react';
import { Keyboard } from 'react-native';
import { CustomModal } from './CustomModal.tsx';
import type { CustomModalProps, InfoModalOptions, ModalButton } from './types.ts';

type ModalState = {
  visible: boolean;
  /** Off the screen, and not just fading out. */
  disabled: boolean;
  /** Kept after closing, so that the card fades out with its content. */
  props?: CustomModalProps;
};

type ModalContext = {
  /** Replaces what was shown before; without a record the last one is shown again. Its buttons don't close it by themselves. */
  openModal: (props?: CustomModalProps) => void;
  /** With `true` the modal is gone at once. */
  closeModal: (disable?: boolean) => void;
  /** Its buttons call their handler and then close it. */
  openInfoModal: (options: InfoModalOptions) => void;
  /** Its one button closes it and then calls the handler. */
  openModalError: (title: string, buttonLabel: string, onPress?: () => void, description?: string) => void;
  setModalProps: (props: SetStateAction<CustomModalProps | undefined>) => void;
};

const Context = createContext<ModalContext | undefined>(undefined);

const createOperations = (update: (change: (modal: ModalState) => ModalState) => void): ModalContext => {
  const openModal = (props?: CustomModalProps) => {
    update((modal) => ({ visible: true, disabled: false, props: props ?? modal.props }));
    Keyboard.dismiss();
  };
  const closeModal = (disable?: boolean) => update((modal) => ({ ...modal, visible: false, disabled: modal.disabled || disable === true }));

  return {
    openModal,
    closeModal,
    openInfoModal: ({ title, description, primaryButton, secondaryButton, icon = Check.Fill }) => {
      /** A handler may have opened another modal, which stays. */
      const closeOwn = () => update((modal) => (modal.props === props ? { ...modal, visible: false } : modal));
      const closing = ({ label = '', onPress }: ModalButton = {}): ModalButton => ({
        label,
        onPress: () => {
          onPress?.();
          closeOwn();
        },
      });
      const props: CustomModalProps = {
        title,
        description: description || undefined,
        primaryButton: closing(primaryButton),
        secondaryButton: closing(secondaryButton),
        icon,
      };
      openModal(props);
    },
    openModalError: (title, label, onPress, description) =>
      openModal({
        title,
        description: description || undefined,
        primaryButton: {
          label,
          onPress: () => {
            closeModal();
            onPress?.();
          },
        },
        icon: Exclamation.Outline,
      }),
    setModalProps: (props) => update((modal) => ({ ...modal, props: typeof props === 'function' ? props(modal.props) : props })),
  };
};

/** Holds the one modal that all screens share. */
export const ModalContextProvider = ({ children }: { children?: ReactNode }) => {
  const [{ visible, disabled, props }, update] = useState<ModalState>({ visible: false, disabled: false });
  const [operations] = useState(() => createOperations(update));
  return (
    <Context value={operations}>
      <CustomModal visible={visible} onPressOverlay={operations.closeModal} disableModal={disabled} {...props} />
      {children}
    </Context>
  );
};

/** The shared modal's operations; they stay the same. */
export const useModalContext = (): ModalContext => {
  const operations = useContext(Context);
  if (!operations) throw new Error('useModalContext must be used within a ModalContextProvider');
  return operations;
};
