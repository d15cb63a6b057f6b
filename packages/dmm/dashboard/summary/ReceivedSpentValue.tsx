/*
 * Writes an amount in a size that depends on its number of digits, on one line or, when it is too
 * long, on two. The `tvq` and `qx` variants differ in how they map digits to a size, and hand that
 * mapping to a common core.
 */
import { Box, type ElementSizeKey, useScreenDimensions } from '@component-factory/base';
import { Skeleton } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { PixelRatio } from 'react-native';
import { CurrencyWithPrivacy } from '#components/amounts/CurrencyWithPrivacy.tsx';
import { needsTwoLines, splitAmount } from './amountDigits.ts';
import { TextWithPrivacy } from './TextWithPrivacy.tsx';

export interface ReceivedSpentValueProps {
  value: number;
  /** The surface that the amount's mask stands on. */
  privacyVariant: 'light' | 'dark';
  /** Of the longer one of both amounts, which are written in one size. */
  higherNumDigits: number;
  isLoading: boolean;
}

/**
 * Keeps the core free of app and screen: it asks for a size and doesn't know what the choice rests
 * on.
 */
type CoreProps = ReceivedSpentValueProps & { sizeMapping: (digits: number) => ElementSizeKey };

const ReceivedSpentValueCore = ({ value, privacyVariant, higherNumDigits, isLoading, sizeMapping }: CoreProps) => {
  if (isLoading) return <Skeleton width="75%" height={30} borderRadius={16} />;

  // The size follows the longer of both amounts, while the choice between one line and two below
  // follows this amount alone.
  const look = { size: sizeMapping(higherNumDigits), variant: privacyVariant, privacyVariant };
  if (!needsTwoLines(value)) return <CurrencyWithPrivacy {...look} floatValue={value} signed={value < 0} />;

  // `first` has a line to itself; `second` and `rest` share the next one, on a common baseline.
  // The chosen size applies to `rest`.
  const { first, second, rest } = splitAmount(value);
  return (
    <Box styles={{ flexDirection: 'column' }}>
      <TextWithPrivacy hideWhenPrivate value={first} variant={privacyVariant} privacyVariant={privacyVariant} />
      <Box styles={{ alignItems: 'baseline' }}>
        <TextWithPrivacy hideWhenPrivate value={second} variant={privacyVariant} privacyVariant={privacyVariant} />
        <CurrencyWithPrivacy {...look} isReceivedSpent floatValue={rest} />
      </Box>
    </Box>
  );
};

/** In the pixels of the device. */
const SMALL_SCREEN_BREAKPOINT = 750;
/**
 * From large to small, so a higher index means a smaller figure.
 */
const SIZES = ['medium', 'small', 'xSmall', 'xxSmall', 'xxxSmall'] as const;

const sizeTvq = (digits: number, isWide: boolean): ElementSizeKey => {
  // Counts the limits passed: 9 digits pass 6 and 8, which gives `xSmall` on a wide screen and,
  // one step further, `xxSmall` on a narrow one.
  const step = [6, 8, 9].filter((most) => digits > most).length;
  return SIZES[isWide ? step : step + 1] ?? 'xxxSmall';
};
/**
 * Goes by digits alone, whatever the screen: 5 still gives `small`, 7 `xSmall`, and 8 or more
 * `xxSmall`.
 */
const sizeQx = (digits: number): ElementSizeKey => {
  if (digits <= 5) return 'small';
  return digits <= 7 ? 'xSmall' : 'xxSmall';
};

const ReceivedSpentValueTvq = (props: ReceivedSpentValueProps) => {
  // A width of 375 at a pixel ratio of 2 makes 750, which doesn't count as wide yet; at 3 it makes
  // 1125 and does.
  const isWide = PixelRatio.getPixelSizeForLayoutSize(useScreenDimensions().width) > SMALL_SCREEN_BREAKPOINT;
  return <ReceivedSpentValueCore {...props} sizeMapping={(digits) => sizeTvq(digits, isWide)} />;
};
const ReceivedSpentValueQx = (props: ReceivedSpentValueProps) => <ReceivedSpentValueCore {...props} sizeMapping={sizeQx} />;

/** One of the dashboard's two large figures. */
export const ReceivedSpentValue = withMultiApp({ tvq: ReceivedSpentValueTvq, qx: ReceivedSpentValueQx });
