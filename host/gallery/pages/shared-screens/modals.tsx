import { Box } from '@component-factory/base';
import { Button } from '@component-factory/components';
import { i18nTVQ } from '@vantor/app/translations';
import { ErrorTopic } from '@vantor/core/errors';
import { ErrorBoundaryModal, ModalContextProvider, OfflineModal, useModalContext } from '@vantor/core/screen-kit';
import { useState } from 'react';
import { I18nextProvider } from 'react-i18next';

const TEXTS = {
  title: 'Apagar esta categoria?',
  description: 'Os <b>12 movimentos</b> que tem nesta categoria ficam por categorizar.',
};

const Choices = () => {
  const { openModal, closeModal, openInfoModal, openModalError } = useModalContext();
  const [other, setOther] = useState<'offline' | 'failure'>();
  const close = { onPress: () => closeModal() };
  const examples = {
    Question: () => openModal({ ...TEXTS, primaryButton: { label: 'Apagar', ...close }, secondaryButton: { label: 'Cancelar', ...close } }),
    Information: () => openInfoModal({ ...TEXTS, primaryButton: { label: 'Ok' } }),
    Error: () => openModalError('Não foi possível guardar', 'Tentar novamente'),
    'Only a title': () => openModal({ title: TEXTS.title, primaryButton: { label: 'Ok', ...close } }),
    Offline: () => setOther('offline'),
    Failure: () => setOther('failure'),
  };
  return (
    <Box styles={{ flexDirection: 'column', gap: 12, width: 320 }}>
      {Object.entries(examples).map(([label, open]) => (
        <Button key={label} size="medium" appearance="outline" onPress={open}>
          {label}
        </Button>
      ))}
      <OfflineModal visible={other === 'offline'} flow="R153" />
      <ErrorBoundaryModal
        error={{ hasError: other === 'failure', errorMessage: 'Error\nNo answer\n at request', type: ErrorTopic.ERROR }}
        modalInfo={{ title: 'Ups... algo correu mal!', subtitle: 'Tente novamente mais tarde' }}
        onCloseModal={() => setOther(undefined)}
        onCloseFlow={() => undefined}
      />
    </Box>
  );
};

export const Page = () => (
  <I18nextProvider i18n={i18nTVQ.i18n}>
    <ModalContextProvider>
      <Choices />
    </ModalContextProvider>
  </I18nextProvider>
);
