/*
 * Lists one outline button per modal example and opens the matching modal on press. Four examples
 * call functions from the modal context, while the last two only set local state, which the modals
 * rendered at the foot of the page read to decide whether they show. That state holds a single
 * value, so at most one of those two is asked to show at a time.
 */
import { Box } from '@component-factory/base';
import { Button } from '@component-factory/components';
import { ErrorTopic } from '@vantor/core/errors';
import { ErrorBoundaryModal, useModalContext } from '@vantor/core/screen-kit';
import { DmmOfflineModal } from '@vantor/dmm';
import { useState } from 'react';

const TEXTS = {
  title: 'Apagar esta categoria?',
  description: 'Os <b>12 movimentos</b> que tem nesta categoria ficam por categorizar.',
};

export const Page = () => {
  const { openModal, closeModal, openInfoModal, openModalError } = useModalContext();
  // Undefined, the starting value, leaves visible and hasError both false.
  const [other, setOther] = useState<'offline' | 'failure'>();
  // Spread into a button's props, so that its press closes the modal through the context.
  const close = { onPress: () => closeModal() };
  // Keys double as button captions and React keys, so they must stay unique; their order here is
  // the order on screen.
  const examples = {
    Question: () => openModal({ ...TEXTS, primaryButton: { label: 'Apagar', ...close }, secondaryButton: { label: 'Cancelar', ...close } }),
    Information: () => openInfoModal({ ...TEXTS, primaryButton: { label: 'Ok' } }),
    Error: () => openModalError('Não foi possível guardar', 'Tentar novamente'),
    'Only a title': () => openModal({ title: TEXTS.title, primaryButton: { label: 'Ok', ...close } }),
    Offline: () => setOther('offline'),
    Failure: () => setOther('failure'),
  };
  return (
    <Box styles={{ flexDirection: 'column', gap: 12 }}>
      {Object.entries(examples).map(([label, open]) => (
        <Button key={label} size="medium" appearance="outline" onPress={open}>
          {label}
        </Button>
      ))}
      <DmmOfflineModal visible={other === 'offline'} />
      <ErrorBoundaryModal
        error={{ hasError: other === 'failure', errorMessage: 'Error\nNo answer\n at request', type: ErrorTopic.ERROR }}
        modalInfo={{ title: 'Ups... algo correu mal!', subtitle: 'Tente novamente mais tarde' }}
        onCloseModal={() => setOther(undefined)}
        onCloseFlow={() => undefined}
      />
    </Box>
  );
};
