/*
 * Lays out a header row with a title in the middle and an arrow, or a box in its place, on each
 * side. A shown arrow that isn't enabled stays visible in its disabled look and can't be pressed,
 * while a hidden one leaves only room.
 */
import { Box, useElementSize } from '@component-factory/base';
import type { ReactNode } from 'react';
import { useCalendarTexts } from '#calendar-v3/components/useCalendarTexts.ts';
import { ComposedElement } from '#composed-element/index.ts';
import { Typography } from '#typography/index.ts';
import type { Accessibility } from '../types.ts';
import { useCalendarTheme } from './useCalendarTheme.ts';

type ArrowProps = { enabled: boolean; onClick: () => void; isPrev?: boolean; accessibility?: Accessibility };
/**
 * A hidden arrow needs no handler, but a shown one must say whether it is enabled and what it
 * does. `isPrev` is left out because WithArrows sets it by side.
 */
type ArrowPlace = { show: false } | ({ show: true } & Omit<ArrowProps, 'isPrev'>);

const Title = ({ text }: { text: string }) => (
  <Typography {...useCalendarTheme().header.title.text} selectable={false}>
    {text}
  </Typography>
);

/**
 * The caller's accessibility is spread last, so a label given there replaces the standard text.
 */
const Arrow = ({ enabled, onClick, isPrev = false, accessibility }: ArrowProps) => {
  const { prevIcon, nextIcon, iconEnabled, iconDisabled } = useCalendarTheme().header;
  const texts = useCalendarTexts();
  return (
    <ComposedElement
      {...(isPrev ? prevIcon : nextIcon)}
      container={{ styles: enabled ? iconEnabled : iconDisabled }}
      disabled={!enabled}
      onPress={onClick}
      accessibility={{ accessibilityLabel: isPrev ? texts.prev : texts.next, ...accessibility }}
    />
  );
};

/** Holds the place of a hidden arrow. */
const EmptyBoxArrow = () => {
  const { container } = useElementSize(useCalendarTheme().header.emptyBox.size);
  return <Box styles={{ width: container, height: container }} />;
};

/**
 * The theme's container styles come last and can override the layout given here. Both sides are
 * always filled, since with one child missing `space-between` would push the title to an edge.
 */
const WithArrows = ({ title, prev, next }: { title: ReactNode; prev: ArrowPlace; next: ArrowPlace }) => (
  <Box styles={{ width: '100%', justifyContent: 'space-between', alignItems: 'center', ...useCalendarTheme().header.container }}>
    {prev.show ? <Arrow isPrev {...prev} /> : <EmptyBoxArrow />}
    {title}
    {next.show ? <Arrow {...next} /> : <EmptyBoxArrow />}
  </Box>
);

/** A title, which may stand between arrows. */
export const Header = { Title, Arrow, EmptyBoxArrow, WithArrows };
