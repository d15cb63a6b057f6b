import { Box } from '@component-factory/base';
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

const Row = ({ children }: { children: string }) => (
  <Box sx={{ pb: 's6' }}>
    <Typography appearance="body-100-02">{children}</Typography>
  </Box>
);

const Rows = ({ count = 4 }: { count?: number }) => (
  <Box styles={{ flexDirection: 'column' }}>
    {Array.from({ length: count }, (_, index) => (
      <Row key={index}>{`${MONTHS[index % 12]} ${2026 - Math.floor(index / 12)}`}</Row>
    ))}
  </Box>
);

const Panel = ({ title, children }: { title: string; children?: ReactNode }) => (
  <Box sx={{ ph: 's7' }} styles={{ flexDirection: 'column', gap: 16 }}>
    <Typography appearance="subtitle-100-02">{title}</Typography>
    {children}
  </Box>
);

/** Its rows come a moment after it has opened. */
const LateRows = () => {
  const [count, setCount] = useState(1);
  useEffect(() => {
    const timer = setTimeout(() => setCount(7), 1000);
    return () => clearTimeout(timer);
  }, []);
  return <Rows count={count} />;
};

type ExampleProps<P> = { name: string; render: (state: { visible: boolean; close: () => void }) => P };
const Example = ({ name, render }: ExampleProps<ReactNode>) => {
  const [visible, setVisible] = useState(false);
  return (
    <>
      <Button size="small" appearance="outline" onPress={() => setVisible(true)}>
        {name}
      </Button>
      {render({ visible, close: () => setVisible(false) })}
    </>
  );
};

const SHEETS: Readonly<Record<string, DrawerNativeProps>> = {
  'Filled late': { children: <LateRows />, isExtensible: false },
  'Long list': { children: <Rows count={40} /> },
  'Three sizes': { children: <Rows count={12} />, defaultSize: 400, snapPoints: [240] },
  'With a footer': { children: <Rows />, footer: <Panel title="42,50 EUR" /> },
  'With an input': {
    children: (
      <>
        <InputField label="Month" />
        <Rows count={5} />
      </>
    ),
  },
  'Not to be dismissed': { children: <Rows />, isDismissible: false },
};

const Sheet = ({ name, children, ...props }: DrawerNativeProps & { name: string }) => (
  <Example
    name={name}
    render={({ visible, close }) => (
      <DrawerNative {...props} visible={visible} onClose={close}>
        <Panel title={name}>
          {children}
          <Button size="small" onPress={close}>
            Close
          </Button>
        </Panel>
      </DrawerNative>
    )}
  />
);

const CARDS: Readonly<Record<string, DrawerProps>> = {
  'Card with a bar': { handle: 'bar', overlay: { blur: true }, children: <Rows /> },
  'Card above a keyboard': { handle: 'bar', overlay: {}, baseline: 290, children: <Rows count={3} /> },
  'Long card': {
    handle: 'down',
    overlay: {},
    children: (
      <Drawer.Content scroll spacing="none">
        <Rows count={40} />
      </Drawer.Content>
    ),
  },
  'From the top': { position: 'top', overlay: {}, children: <Rows /> },
  'From the right': { position: 'right', overlay: {}, children: <Rows /> },
};

const Card = ({ name, children, overlay, ...props }: DrawerProps & { name: string }) => (
  <Example
    name={name}
    render={({ visible, close }) => (
      <Drawer
        {...props}
        visible={visible}
        overlay={{ ...overlay, onPress: close }}
        onCloseRequest={close}
        onPress={props.handle === 'down' ? close : undefined}
        onDrag={({ size, offset }: DrawerDrag) => (size < Math.round((size + offset) / 2) ? close : undefined)}
      >
        <Panel title={name}>
          {children}
          <Sheet name="Another above it">
            <Rows count={2} />
          </Sheet>
          <Box sx={{ pb: 's8' }} />
        </Panel>
      </Drawer>
    )}
  />
);

export const Page = () => (
  <Box styles={{ flexDirection: 'column', gap: 12 }}>
    {Object.entries(SHEETS).map(([name, props]) => (
      <Sheet key={name} name={name} {...props} />
    ))}
    {Object.entries(CARDS).map(([name, props]) => (
      <Card key={name} name={name} {...props} />
    ))}
  </Box>
);
