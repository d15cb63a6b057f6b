/*
 * Shows cards and hints attached to an anchor: selection cards, a toggled popper, and tooltips
 * that open from the corners or on hover. Unlike the modal, whose visibility is a local boolean,
 * these popups get no visibility state from the page. They are opened by their trigger mode or,
 * for the selection card, through a ref whose `show` the button calls.
 */
import { Box, type StyleRecord } from '@component-factory/base';
import {
  BaseCard,
  BaseModal,
  Button,
  type Placement,
  type PopperHandle,
  PopperV2,
  PopupCard,
  Tooltip,
  Typography,
} from '@component-factory/components';
import { useRef, useState } from 'react';

/**
 * The key serves as visible label and React key, and the value holds just the offsets that pin the
 * trigger to its corner.
 */
const CORNERS: Readonly<Record<string, StyleRecord>> = {
  'top left': { top: 8, left: 8 },
  'top right': { top: 8, right: 8 },
  'bottom left': { bottom: 8, left: 8 },
  'bottom right': { bottom: 8, right: 8 },
};
/**
 * Titles double as React keys and as the selected value, so they must be unique. The first is the
 * initial choice and the fourth is shown disabled, so reordering the list changes both.
 */
const PERIODS = ['This month', 'Last three months', 'This year', 'Since the beginning'];

/**
 * One element shared by the four corner tooltips; being constant, it can live outside the
 * components.
 */
const explanation = (
  <Tooltip.Container>
    <Tooltip.Title>What is a cycle?</Tooltip.Title>
    <Tooltip.Description>It begins on the day your salary arrives and ends the day before the next one.</Tooltip.Description>
  </Tooltip.Container>
);

const Corner = ({ name, place }: { name: string; place: StyleRecord }) => (
  <Box styles={{ position: 'absolute', ...place }}>
    <Tooltip closeButton content={explanation}>
      <Tooltip.Trigger>
        <Box sx={{ bg: 'color_01.80', br: 'micro', p: 's4' }}>
          <Typography appearance="microcopy-100-04">{name}</Typography>
        </Box>
      </Tooltip.Trigger>
    </Tooltip>
  </Box>
);

/**
 * Choosing a title stores it in `period`, which changes both the button's label and the row marked
 * as selected. Without a `placement`, `defaultPlacement` is undefined and the choice is left to
 * the popper.
 */
const Periods = ({ placement }: { placement?: Placement }) => {
  const [period, setPeriod] = useState(PERIODS[0]);
  // With the trigger mode set to `ref`, the button has to open the card itself through this
  // handle. The optional call does nothing while the handle is still null, and `void` discards the
  // result of `show`.
  const popper = useRef<PopperHandle>(null);
  return (
    <PopupCard
      useAnchorWidth
      popper={{ triggerMode: 'ref', popperRef: popper, defaultPlacement: placement }}
      anchor={
        <Button appearance="outline" onPress={() => void popper.current?.show()}>
          {period}
        </Button>
      }
    >
      <PopupCard.List>
        {PERIODS.map((title) => (
          <PopupCard.ListItem
            key={title}
            title={title}
            selected={title === period}
            disabled={title === PERIODS[3]}
            onPress={() => setPeriod(title)}
          />
        ))}
      </PopupCard.List>
    </PopupCard>
  );
};

/**
 * Puts a selection card inside a modal, to show a popup that must appear above another layer. The
 * card's close button and the modal's close request share `close`.
 */
const Layers = () => {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <Button onPress={() => setOpen(true)}>Layers</Button>
      <BaseModal visible={isOpen} portalProps={{ onCloseRequest: close }}>
        <BaseCard spacing={{ p: 's7' }} elevation={5}>
          <Box styles={{ flexDirection: 'column', alignItems: 'center', gap: 16 }}>
            <Typography>A card opens above this modal.</Typography>
            <Periods />
            <Button onPress={close}>Close</Button>
          </Box>
        </BaseCard>
      </BaseModal>
    </>
  );
};

export const Page = () => (
  <Box styles={{ width: '100%', height: '90vh' }}>
    <Box styles={{ flex: 1, flexDirection: 'column', alignItems: 'center', justifyContent: 'center', gap: 24 }}>
      <Periods />
      <PopperV2
        triggerMode="toggle"
        defaultPlacement="right"
        popper={
          <Box sx={{ bg: 'color_01.400', br: 'micro', p: 's5' }}>
            <Typography colorToken="primary-dark">Beside it</Typography>
          </Box>
        }
      >
        <Typography>Press this text</Typography>
      </PopperV2>
      <Tooltip
        inset="s5"
        triggerMode="hover"
        content={
          <Tooltip.Container>
            <Tooltip.Description>A short hint</Tooltip.Description>
          </Tooltip.Container>
        }
      >
        <Tooltip.Trigger />
      </Tooltip>
      <Layers />
    </Box>
    {Object.entries(CORNERS).map(([name, place]) => (
      <Corner key={name} name={name} place={place} />
    ))}
  </Box>
);
