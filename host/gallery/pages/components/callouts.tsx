/*
 * Shows balloons that open beside the element they belong to: a menu of actions in each corner and
 * a free layout under a row. Each example holds a ref to its own box and a flag. A press sets the
 * flag, the balloon gets the ref as its anchor, and any choice or close request clears the flag
 * again.
 */
import { Box, type BoxHandle, type CalloutAppearance, type StyleRecord } from '@component-factory/base';
import { Callout, CalloutLayer, ComposedElement, Typography } from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';
import { useRef, useState } from 'react';

const { Calendar, Govern, NavClose, NavMoreV, Search } = AurelleIconSet;
/**
 * Used by the menus and by the row. The row takes the titles as React keys, so they must differ.
 */
const ACTIONS = [
  { title: 'Change category', iconSource: Search.Outline },
  { title: 'Move to another month', iconSource: Calendar.Outline, selected: true },
  { title: 'Ask the bank', iconSource: Govern.Outline, disabled: true },
  { title: 'Leave out of the analysis', iconSource: NavClose.Outline },
];
/**
 * Each key is also the React key and the spoken name of its button. The offsets and the appearance
 * share one object, which Actions takes apart again.
 */
const CORNERS: Readonly<Record<string, StyleRecord & { appearance: CalloutAppearance }>> = {
  'Top left': { top: 8, left: 8, appearance: 'primary' },
  'Top right': { top: 8, right: 8, appearance: 'secondary' },
  'Bottom left': { bottom: 8, left: 8, appearance: 'tertiary' },
  'Bottom right': { bottom: 8, right: 8, appearance: 'primary' },
};

/**
 * Name and appearance are taken out first, so the rest holds style offsets alone: for 'Top left'
 * that is { top: 8, left: 8 }, spread into the box's styles.
 */
const Actions = ({ name, appearance, ...place }: StyleRecord & { name: string; appearance: CalloutAppearance }) => {
  const anchor = useRef<BoxHandle>(null);
  const [isOpen, setOpen] = useState(false);
  // Shared by the close request, the menu items and the highlighted button. The items get it
  // through a copy of each action, so ACTIONS itself stays free of handlers.
  const close = () => setOpen(false);
  return (
    <Box ref={anchor} styles={{ position: 'absolute', ...place }}>
      <ComposedElement
        size="medium"
        icon={{ source: NavMoreV.Outline }}
        onPress={() => setOpen(true)}
        accessibility={{ accessibilityLabel: name }}
      />
      <Callout
        boxRef={anchor}
        visible={isOpen}
        onCloseRequest={close}
        appearance={appearance}
        balloonGap={8}
        items={ACTIONS.map((action) => ({ ...action, onPress: close }))}
        highlightElement={
          <ComposedElement
            size="medium"
            icon={{ source: NavClose.Outline }}
            container={{ styles: { backgroundColor: 'white' } }}
            onPress={close}
            accessibility={{ accessibilityLabel: 'Close' }}
          />
        }
      />
    </Box>
  );
};

/**
 * Drawn twice by Row, once in its place and once as the highlighted element, so both look alike. A
 * React element is only a description, so it can be used in both spots.
 */
const row = (
  <Box sx={{ bg: 'color_01.50', p: 's6' }} styles={{ width: '100%' }}>
    <Typography>A row that holds other things in its balloon</Typography>
  </Box>
);

/**
 * The whole box opens the layer, not a button in it, and the ref on that same box is the layer's
 * anchor.
 */
const Row = () => {
  const anchor = useRef<BoxHandle>(null);
  const [isOpen, setOpen] = useState(false);
  return (
    <Box ref={anchor} onPress={() => setOpen(true)} styles={{ width: '100%' }}>
      {row}
      <CalloutLayer boxRef={anchor} visible={isOpen} onCloseRequest={() => setOpen(false)} highlightElement={row}>
        <Box sx={{ bg: 'color_01.400', p: 's7', m: 's6', br: 'micro' }} styles={{ justifyContent: 'space-around' }}>
          {ACTIONS.map(({ title, iconSource }) => (
            <ComposedElement
              key={title}
              icon={{ source: iconSource }}
              fill="color_01.50"
              onPress={() => setOpen(false)}
              accessibility={{ accessibilityLabel: title }}
            />
          ))}
        </Box>
      </CalloutLayer>
    </Box>
  );
};

export const Page = () => (
  <Box styles={{ width: '100%', height: '90vh', alignItems: 'center' }}>
    <Row />
    {Object.entries(CORNERS).map(([name, place]) => (
      <Actions key={name} name={name} {...place} />
    ))}
  </Box>
);
