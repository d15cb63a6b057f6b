import type { BoxProps, ChipAppearance, ChipVariant, ElementSizeKey, TextCase } from '@component-factory/base';
import type { ComposedElementIcon } from '#composed-element/index.ts';

type ChipIcon = Pick<ComposedElementIcon, 'source' | 'svgProps'>;

type ChipBase = Pick<BoxProps, 'onPress' | 'disabled' | 'accessibility' | 'testID' | 'ref'> & {
  label?: string;
  selected?: boolean;
  /** Told when `selected` changes. */
  onChange?: (selected: boolean) => void;
  /** A size or appearance that the brand lacks takes the nearest. */
  size?: ElementSizeKey;
  /** The surface that the chip stands on. */
  variant?: ChipVariant;
  appearance?: ChipAppearance;
  textCase?: TextCase;
};

export type ChipDefaultProps = ChipBase & {
  startContent?: { icon: ChipIcon };
  endContent?: { icon: ChipIcon };
  /** A count after the label. */
  badge?: { label: string };
};

/** An icon stands in place of the label, which then is only read aloud. */
export type ChipRoundedProps = ChipBase & { icon?: ChipIcon };

export type ChipSquaredProps = ChipBase & { bottomLabel?: string; disableDivider?: boolean };
