/*
 * Shows popup menus and free-form poppers opened from buttons, in the middle of the page, in its
 * four corners and from inside a modal. Every popup follows the same pattern: a ref on the box
 * around the button serves as anchor, and a local boolean decides visibility. The button sets it
 * to true, and the popup's close request sets it back to false, so the popup does not own its open
 * state.
 */
import { Box, type BoxHandle, type StyleRecord } from '@component-factory/base';
import {
  BaseCard,
  BaseModal,
  Button,
  Popper,
  type PopperPlacement,
  PopupMenu,
  type PopupMenuItemData,
  Typography,
} from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';
import { useRef, useState } from 'react';

/**
 * The key is both the button's label and its React key. Top corners place the menu below the
 * button and bottom corners place it above, so that it opens towards the middle of the page.
 */
const CORNERS: Readonly<Record<string, StyleRecord & { placement: PopperPlacement }>> = {
  'Top left': { top: 8, left: 8, placement: 'bottom-start' },
  'Top right': { top: 8, right: 8, placement: 'bottom-end' },
  'Bottom left': { bottom: 8, left: 8, placement: 'top-start' },
  'Bottom right': { bottom: 8, right: 8, placement: 'top' },
};

const ORDERS: readonly PopupMenuItemData[] = [
  { content: 'Latest first', leftIcon: { icon: { source: AurelleIconSet.Calendar.Outline } }, divider: true },
  { content: 'Largest first', description: 'Money out before money in' },
  { content: 'By category', rightIcon: { icon: { source: AurelleIconSet.NavRight.Fill } } },
];
/**
 * `Date` counts months from zero, so index 0 gives January and index 11 December. The day defaults
 * to the first, which exists in every month; the year has no effect on the names.
 */
const MONTHS: readonly PopupMenuItemData[] = Array.from({ length: 12 }, (_, month) => ({
  content: new Date(2026, month).toLocaleDateString('en', { month: 'long' }),
}));

/**
 * Takes `name` and `placement` out of the props, leaving just the offsets in `place` to be spread
 * into the box's styles.
 */
const Menu = ({ name, placement, ...place }: StyleRecord & { name: string; placement: PopperPlacement }) => {
  const anchor = useRef<BoxHandle>(null);
  const [isOpen, setOpen] = useState(false);
  return (
    <Box ref={anchor} styles={{ position: 'absolute', ...place }}>
      <Button appearance="outline" onPress={() => setOpen(true)}>
        {name}
      </Button>
      <PopupMenu anchorRef={anchor} visible={isOpen} onCloseRequest={() => setOpen(false)} placement={placement} items={ORDERS} />
    </Box>
  );
};

/**
 * Index 9 in `MONTHS` is October, so the menu starts with an entry selected well down the list,
 * within a fixed height of 220. It is used both on the plain page and inside the modal.
 */
const Months = () => {
  const anchor = useRef<BoxHandle>(null);
  const [isOpen, setOpen] = useState(false);
  return (
    <Box ref={anchor}>
      <Button onPress={() => setOpen(true)}>Months</Button>
      <PopupMenu
        anchorRef={anchor}
        visible={isOpen}
        onCloseRequest={() => setOpen(false)}
        items={MONTHS}
        initialSelectedIndex={9}
        dimensions={{ width: 200, height: 220 }}
      />
    </Box>
  );
};

/**
 * The label is the requested placement; since automatic placements are allowed too, the bubble may
 * end up on another side. The arrow's fill repeats the bubble's background token, so change both
 * together or the arrow will stand out.
 */
const Bubble = ({ placement }: { placement: PopperPlacement }) => {
  const anchor = useRef<BoxHandle>(null);
  const [isOpen, setOpen] = useState(false);
  return (
    <Box ref={anchor}>
      <Button appearance="outline" size="small" onPress={() => setOpen(true)}>
        {placement}
      </Button>
      <Popper
        anchorRef={anchor}
        visible={isOpen}
        onCloseRequest={() => setOpen(false)}
        placement={placement}
        allowedAutoPlacements
        spaceFromAnchor={4}
        animation={{ type: 'fade-in-out', duration: 150 }}
        arrow={{ content: <AurelleIconSet.TooltipArrow.Fill size={16} fill="color_01.400" />, arrowOffset: 8 }}
      >
        <Box sx={{ bg: 'color_01.400', br: 'micro', p: 's5' }}>
          <Typography colorToken="primary-dark">A bubble</Typography>
        </Box>
      </Popper>
    </Box>
  );
};

const AboveModal = () => {
  const [isOpen, setOpen] = useState(false);
  // Shared by the modal's own close request and the button in the card, so both ways out lead to
  // the same state.
  const close = () => setOpen(false);
  return (
    <>
      <Button onPress={() => setOpen(true)}>Above a modal</Button>
      <BaseModal visible={isOpen} portalProps={{ onCloseRequest: close }}>
        <BaseCard spacing={{ p: 's7' }} elevation={5}>
          <Box styles={{ gap: 16 }}>
            <Months />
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
      <Months />
      <Box styles={{ gap: 8 }}>
        <Bubble placement="left" />
        <Bubble placement="top-end" />
        <Bubble placement="bottom-start" />
        <Bubble placement="right" />
      </Box>
      <AboveModal />
    </Box>
    {Object.entries(CORNERS).map(([name, place]) => (
      <Menu key={name} name={name} {...place} />
    ))}
  </Box>
);
