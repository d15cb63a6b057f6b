import type {
  BoxProps,
  ImageSource,
  SegmentedControlColors,
  SegmentedControlSize,
  SegmentedControlStatus,
  SegmentedControlVariant,
  SegmentedControlWidth,
  SurfaceVariant,
  TextCase,
} from '@component-factory/base';

export type SegmentedControlOption = {
  text?: string;
  icon?: { source: ImageSource };
  /** A count beside the text. */
  badgeLabel?: string;
  textCase?: TextCase;
  accessibility?: BoxProps['accessibility'];
  /** Called on every press, also when the option is active. */
  onPress?: () => void;
};

type PartialColors = { [K in keyof SegmentedControlColors]?: Partial<SegmentedControlColors[K]> };
/** Colours that replace those of the theme. */
export type CustomVariant = Partial<Record<SegmentedControlStatus, PartialColors>> &
  Partial<Pick<SegmentedControlVariant, 'focusedOutline'>>;

export type SegmentedControlProps = {
  items: readonly SegmentedControlOption[];
  /** With it the owner decides which option is active. */
  itemActiveIndex?: number;
  initialItemActiveIndex?: number;
  /** Told each new active index. */
  onChange?: (index: number) => void;
  size?: SegmentedControlSize;
  /** The surface that the control stands on. */
  variant?: SurfaceVariant;
  customVariant?: CustomVariant;
  /** As wide as its options, or as the room there is. */
  controlsWidth?: SegmentedControlWidth;
  textCase?: TextCase;
  zIndex?: number;
};
