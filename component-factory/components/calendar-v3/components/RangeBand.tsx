import { Box, type BoxProps, type CalendarDateString, useSpringValue } from '@component-factory/base';
import { useEffect, useState } from 'react';
import { Easing } from 'react-native-reanimated';
import type { CalendarSelection } from '../types.ts';
import { dayNumber } from '../utils/dayNumber.ts';

/** Milliseconds from a period's first day to its last. */
const GROWTH = 280;

type BandProps = Pick<BoxProps, 'sx' | 'styles'>;
type GrowingBandProps = BandProps & { date: CalendarDateString; period?: CalendarSelection };

const GrowingBand = ({ date, period, ...look }: GrowingBandProps) => {
  const [start = date, end = date] = period ?? [];
  const grown = useSpringValue(0);
  const duration = GROWTH / (dayNumber(end) - dayNumber(start) + 1);
  const delay = duration * (dayNumber(date) - dayNumber(start));
  useEffect(() => {
    void grown.start({ to: 1, delay, config: { duration, easing: Easing.linear } });
  }, [grown, delay, duration]);
  return <Box.Animated {...look} style={{ transformOrigin: 'left', transform: [{ scaleX: grown }] }} />;
};

/** A day's part of the band that joins a period. It may grow once, when the band gets there from the first day. */
export const RangeBand = ({ grows, date, period, ...look }: GrowingBandProps & { grows: boolean }) => {
  const [grewUp] = useState(!grows);
  return grewUp ? <Box {...look} /> : <GrowingBand {...look} date={date} period={period} />;
};
