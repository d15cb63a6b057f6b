/*
 * Opens the same content in the second modal layer with different sheet options, one button per
 * option set. The page and the sheet's content both reach the layer through the context hook, so
 * the content can close itself without being handed a callback.
 */
import { Box } from '@component-factory/base';
import { Button, Typography } from '@component-factory/components';
import { type MultiLayerModalProps, useMultiLayerModalContext } from '@vantor/core/screen-kit';

const SheetContent = () => {
  const { closeSecondLayer } = useMultiLayerModalContext();
  return (
    <Box styles={{ flex: 1, flexDirection: 'column', justifyContent: 'space-between', padding: 24 }}>
      <Typography appearance="body-100-02">The app makes room and comes back when the sheet has gone.</Typography>
      <Button fullWidth size="large" onPress={closeSecondLayer}>
        Close
      </Button>
    </Box>
  );
};

/**
 * Each key is a button caption and its value goes to openSecondLayer as the second argument. Bare
 * needs its key although the value is undefined, since Object.entries would otherwise yield no
 * button for it.
 */
const EXAMPLES: Record<string, MultiLayerModalProps | undefined> = {
  Bare: undefined,
  'With header': {
    showCloseIcon: true,
    showHeaderIcon: true,
    headerTitle: { top: 10, middleContent: { title: 'Definições' }, startContent: { content: 'arrow' } },
  },
  Dark: {
    variant: 'dark',
    showCloseIcon: true,
    closeOnPressOutside: true,
    headerTitle: { top: 10, middleContent: { title: 'Histórico' } },
  },
};

export const Page = () => {
  const { openSecondLayer } = useMultiLayerModalContext();
  return (
    <Box styles={{ flexDirection: 'column', gap: 12 }}>
      {Object.entries(EXAMPLES).map(([label, props]) => (
        <Button key={label} size="medium" onPress={() => openSecondLayer(<SheetContent />, props)}>
          {label}
        </Button>
      ))}
    </Box>
  );
};
