/*
 * Shows two kinds of drawer, each behind a button that opens it: Sheet wraps DrawerNative and Card
 * wraps Drawer. Both keep the visibility in their own state and give the drawer a callback that
 * clears it. The other components supply contents of different lengths, and the page combines them
 * with the props on show.
 */
import { Box, Spacer } from '@component-factory/base';
import {
  Button,
  Drawer,
  type DrawerDrag,
  DrawerNative,
  type DrawerNativeProps,
  type DrawerProps,
  InputField,
  Typography,
} from '@component-factory/components';
import { type ReactNode, useEffect, useState } from 'react';

const MONTHS = ['January', 'February', 'March', 'April', 'May', 'June', 'July', 'August', 'September', 'October', 'November', 'December'];

/**
 * The month wraps round after twelve rows and the year then drops by one: index 0 is "January
 * 2026", index 13 is "February 2025", and a list of 40 ends with "April 2023".
 */
const Rows = ({ count = 4 }: { count?: number }) => (
  <Box styles={{ flexDirection: 'column', gap: 16 }}>
    {Array.from({ length: count }, (_, index) => (
      <Typography key={index} appearance="body-100-02">{`${MONTHS[index % 12]} ${2026 - Math.floor(index / 12)}`}</Typography>
    ))}
  </Box>
);

/** Its rows come a moment after it has opened. */
const LateRows = () => {
  // Grows from one row to seven, so the content changes height after the first layout. The second
  // is counted from the mount of this component.
  const [count, setCount] = useState(1);
  useEffect(() => {
    const timer = setTimeout(() => setCount(7), 1000);
    // Cancels the timer if the rows unmount within that second, so it can't set state afterwards.
    return () => clearTimeout(timer);
  }, []);
  return <Rows count={count} />;
};

const PLACES = ['Street', 'Door', 'Town', 'County', 'Country', 'Postcode'];
const ERROR = 'This is how it is written on your letters. Please check it once more.';

const Form = () => (
  <Box styles={{ flexDirection: 'column', gap: 8 }}>
    {PLACES.map((place) => (
      <InputField key={place} size="xxLarge" label={place} errorMessage={place === 'Town' ? [ERROR] : []} />
    ))}
  </Box>
);

const Panel = ({ title, children }: { title: string; children?: ReactNode }) => (
  <Box sx={{ ph: 's7', pb: 's7' }} styles={{ flexDirection: 'column', gap: 16 }}>
    <Typography appearance="subtitle-100-02">{title}</Typography>
    {children}
  </Box>
);

const Opener = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <Button size="small" appearance="outline" onPress={onPress}>
    {name}
  </Button>
);

/**
 * The name is the button's text, the dialog's label and the panel's title. As visible and onClose
 * come after the spread props, a caller can't take them over; the Close button and the drawer's
 * own request end in the same function.
 */
const Sheet = ({ name, children, ...props }: DrawerNativeProps & { name: string }) => {
  const [visible, setVisible] = useState(false);
  const close = () => setVisible(false);
  return (
    <>
      <Opener name={name} onPress={() => setVisible(true)} />
      <DrawerNative {...props} dialog={{ label: name }} visible={visible} onClose={close}>
        <Panel title={name}>
          {children}
          <Button size="small" onPress={close}>
            Close
          </Button>
        </Panel>
      </DrawerNative>
    </>
  );
};

/**
 * The overlay is taken out of the props so that it can be merged: blur from the caller survives
 * while onPress is added. The children stay in the props and reach the Drawer through the spread.
 */
const Card = ({ name, overlay, ...props }: DrawerProps & { name: string }) => {
  const [visible, setVisible] = useState(false);
  const close = () => setVisible(false);
  // True when size is smaller than offset: 180 and 220 give a half of 200, and 180 is below it, so
  // close is returned, while 220 and 180 give undefined. The function is returned and not called,
  // which leaves the moment of closing to the Drawer.
  const closeWhenLow = ({ size, offset }: DrawerDrag) => (size < (size + offset) / 2 ? close : undefined);
  return (
    <>
      <Opener name={name} onPress={() => setVisible(true)} />
      <Drawer
        {...props}
        dialog={{ label: name }}
        visible={visible}
        overlay={{ ...overlay, onPress: close }}
        onCloseRequest={close}
        onPress={props.handle === 'down' ? close : undefined}
        onDrag={closeWhenLow}
      />
    </>
  );
};

/**
 * The sheet inside the first card has its own state, so closing it leaves the card open. The sheet
 * that isn't dismissible can still be closed by the button that Sheet puts in its panel.
 */
export const Page = () => (
  <Box styles={{ flexDirection: 'column', gap: 12 }}>
    <Sheet name="Filled late" isExtensible={false}>
      <LateRows />
    </Sheet>
    <Sheet name="Long list">
      <Rows count={40} />
    </Sheet>
    <Sheet name="Three sizes" defaultSize={400} snapPoints={[240]}>
      <Rows count={12} />
    </Sheet>
    <Sheet name="With a footer" footer={<Panel title="42,50 EUR" />}>
      <Rows />
    </Sheet>
    <Sheet name="With an input">
      <InputField label="Month" />
      <Rows count={5} />
    </Sheet>
    <Sheet name="With a form">
      <Form />
    </Sheet>
    <Sheet name="Not to be dismissed" isDismissible={false}>
      <Rows />
    </Sheet>
    <Card name="Card with a bar" handle="bar" overlay={{ blur: true }}>
      <Panel title="Card with a bar">
        <Rows />
        <Sheet name="Another above it">
          <Rows count={2} />
        </Sheet>
      </Panel>
    </Card>
    <Card name="Card that rests higher" handle="bar" baseline={120}>
      <Panel title="Card that rests higher">
        <Rows />
      </Panel>
    </Card>
    <Card name="Long card" handle="down">
      <Drawer.Content scroll>
        <Rows count={40} />
        <Spacer vertical="s8" />
      </Drawer.Content>
    </Card>
    <Card name="From the top" position="top">
      <Panel title="From the top">
        <Rows />
      </Panel>
    </Card>
    <Card name="From the right" position="right">
      <Panel title="From the right">
        <Rows />
      </Panel>
    </Card>
  </Box>
);
