import { Exclamation } from '@component-factory/icons/aurelle';
import { useModalContext } from '@vantor/core/screen-kit';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import { NestraActions } from '#state/nestraSlice.ts';

export interface UnknownOutcome {
  /** Leads to where the customer sees whether the change was made. */
  lookUp: () => void;
  description?: string;
  button?: string;
}

/** For a change that may have been made: it isn't sent again before the customer has looked it up. */
export const useUnknownOutcome = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const accountId = useSelectedAccountId();
  const { openModal, closeModal } = useModalContext();
  const tell = useRef<() => void>(undefined);

  const tellUnknown = ({ lookUp, description, button }: UnknownOutcome): void => {
    const look = () => {
      closeModal();
      tell.current = undefined;
      dispatch(NestraActions.noteOutcomeUnknown({ accountId }));
      lookUp();
    };
    const information = {
      icon: Exclamation.Outline,
      title: t('nestra.unknownOutcome.title'),
      description: description ?? t('nestra.unknownOutcome.description'),
      primaryButton: { label: button ?? t('nestra.unknownOutcome.button'), onPress: look },
      onPressOverlay: look,
    };
    tell.current = () => openModal(information);
    tell.current();
  };
  /** Tells it again, if there is such a change. */
  const remind = (): boolean => {
    tell.current?.();
    return tell.current !== undefined;
  };
  return { tellUnknown, remind };
};
