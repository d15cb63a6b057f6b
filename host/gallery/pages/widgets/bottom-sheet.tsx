/*
 * Opens a bottom sheet from a button, once at a fixed height and once expandable, and counts how
 * often it reports being closed. The sheet is driven through its ref alone, and the portal stays
 * visible, so opening does not depend on any state here.
 */
import { Box, Portal } from '@component-factory/base';
import { Button, Typography } from '@component-factory/components';
import { BottomSheet, type BottomSheetHandle } from '@vantor/core/widgets';
import { useRef, useState } from 'react';

const Sheet = ({ name, expandable }: { name: string; expandable?: boolean }) => {
  // Shared by the opening button and the two inside the sheet. Those two differ only in the offset
  // they pass to scrollTo, -550 against 0, so the one labelled Close calls no separate close
  // method.
  const sheet = useRef<BottomSheetHandle>(null);
  const [count, setCount] = useState(0);
  return (
    <>
      <Button size="small" appearance="outline" onPress={() => sheet.current?.open()}>
        {name}
      </Button>
      <Typography>{`Closed ${count} times`}</Typography>
      <Portal visible>
        <BottomSheet
          ref={sheet}
          height={400}
          expandable={expandable}
          header={
            <Box sx={{ p: 's6', bg: 'color_01.70' }}>
              <Typography appearance="body-100-04">{name}</Typography>
            </Box>
          }
          onClose={() => setCount(count + 1)}
        >
          <Box styles={{ flexDirection: 'column', gap: 16, padding: 24 }}>
            <Typography>I confirm that I have read and accepted the conditions.</Typography>
            <Button size="small" onPress={() => sheet.current?.scrollTo(-550)}>
              Room for a keyboard
            </Button>
            <Button size="small" appearance="outline" onPress={() => sheet.current?.scrollTo(0)}>
              Close
            </Button>
          </Box>
        </BottomSheet>
      </Portal>
    </>
  );
};

export const Page = () => (
  <Box styles={{ flexDirection: 'column', gap: 12 }}>
    <Sheet name="Confirmation" />
    <Sheet name="Up to the whole screen" expandable />
  </Box>
);
