/*
 * Opens modals in two ways: the listed kinds through a visible prop derived from state, and one
 * more through the show method on its ref. The state holds a single name, so at most one listed
 * modal is visible at a time, while the extra one can be opened from inside it.
 */
import { Box } from '@component-factory/base';
import { Button, Modal, type ModalHandle, type ModalProps, Typography } from '@component-factory/components';
import { useRef, useState } from 'react';

const CARD = { flexDirection: 'column', gap: 16, padding: 24, width: 300 } as const;
/**
 * Leaves out the props the page supplies itself, so an entry that tries to set them fails to
 * compile.
 */
type Kind = { name: string } & Omit<ModalProps, 'visible' | 'onHide' | 'children'>;
const KINDS: readonly Kind[] = [
  { name: 'Modal' },
  { name: 'Asks for an answer', dismissible: false, overlayOpacity: 0.8 },
  { name: 'At once', animated: false },
];

export const Page = () => {
  const [open, setOpen] = useState<string>();
  const [hidden, setHidden] = useState(0);
  // One extra modal serves all the listed ones; the button in whichever is open calls show on it.
  const another = useRef<ModalHandle>(null);
  const close = () => setOpen(undefined);
  return (
    <Box styles={{ flexDirection: 'column', gap: 12, padding: 16 }}>
      <Typography>{`Hidden ${hidden} times`}</Typography>
      {KINDS.map(({ name, ...props }) => (
        <Box key={name}>
          <Button appearance="outline" onPress={() => setOpen(name)}>
            {name}
          </Button>
          <Modal
            {...props}
            visible={open === name}
            onHide={() => {
              // The name has to be cleared here, because visible is computed from it and would
              // otherwise stay true after the modal has hidden itself. After the Close button it
              // is already clear, and clearing it again changes nothing.
              close();
              setHidden(hidden + 1);
            }}
          >
            <Box sx={{ bg: 'color_01.50', br: 'xxxSmall' }} styles={CARD}>
              <Typography appearance="body-200-02">{name}</Typography>
              <Button onPress={() => another.current?.show()}>Another above it</Button>
              <Button appearance="outline" onPress={close}>
                Close
              </Button>
            </Box>
          </Modal>
        </Box>
      ))}
      <Modal ref={another} zIndex={1100}>
        <Box sx={{ bg: 'color_01.50', br: 'xxxSmall' }} styles={{ ...CARD, width: 240 }}>
          <Typography>Press beside it</Typography>
        </Box>
      </Modal>
    </Box>
  );
};
