import {
  Box,
  type BoxHandle,
  type BoxLayout,
  Logger,
  type StyleRecord,
  useHandler,
  useSyncedState,
  useValueChangeReaction,
} from '@component-factory/base';
import { Chip, type ChipProps } from '@component-factory/components';
import { Fragment, type ReactNode, useEffect, useRef } from 'react';

export type ChipsCarouselV1Props = {
  /** `otherContent` stands after its chip. */
  items: readonly (ChipProps & { otherContent?: ReactNode })[];
  /** Told of every press. */
  onPressChip?: (index: number) => void;
  /** Told when another chip is selected. */
  onChange?: (index: number) => void;
  /** Keeps the selected chip so far to the right of the middle. */
  alignmentAdjustment?: number;
  /** Between the chips. */
  customSpacing?: number;
  containerStyles?: StyleRecord;
  contentContainerStyles?: StyleRecord;
  /** Told each new place and size of the row of chips. */
  onLayout?: (layout: BoxLayout) => void;
  /** The chip to select; wins over `indexSelected`. */
  initialIndexSelected?: number;
  indexSelected?: number;
};

const middleOf = ({ x, width }: { x: number; width: number }) => x + Math.round(width / 2);

/** A row of chips, one of which can be selected and then moves to the middle. */
export const ChipsCarouselV1 = ({
  items,
  onPressChip,
  onChange,
  alignmentAdjustment = 0,
  customSpacing = 0,
  containerStyles,
  contentContainerStyles,
  onLayout,
  initialIndexSelected,
  indexSelected,
}: ChipsCarouselV1Props) => {
  const [selected, setSelected] = useSyncedState(initialIndexSelected ?? indexSelected);
  const view = useRef<BoxHandle>(null);
  const row = useRef<BoxHandle>(null);
  const selectedChip = useRef<BoxHandle>(null);
  const reportLayout = useHandler((layout: BoxLayout) => onLayout?.(layout));

  const centreSelectedChip = async () => {
    if (!view.current || !selectedChip.current) return;
    const [frame, chip] = await Promise.all([
      view.current.measureInLayout({ forceNonNullable: true }),
      selectedChip.current.measureInLayout({ forceNonNullable: true }),
    ]);
    const { x } = view.current.getScrollOffset();
    view.current.scrollTo({ x: x + middleOf(chip) - middleOf(frame) - alignmentAdjustment, y: 0 });
  };

  useValueChangeReaction(
    selected,
    (index) => {
      if (index === undefined) return;
      onChange?.(index);
      centreSelectedChip().catch(() => {}); // the row or the chip is gone
    },
    { onMount: true },
  );
  useEffect(() => {
    if (items.length === 0) Logger.log('ChipsCarousel should have at least 1 item');
  }, [items]);
  useEffect(() => {
    const subscription = row.current?.listenLayout().subscribe(reportLayout);
    return () => subscription?.unsubscribe();
  }, [reportLayout]);

  return (
    <Box
      ref={view}
      styles={{ width: '100%', ...containerStyles }}
      scroll={{ direction: 'horizontal', showScrollBar: false, native: { containerProps: contentContainerStyles } }}
    >
      <Box ref={row}>
        {items.map(({ otherContent, ...chip }, index) => (
          // oxlint-disable-next-line react/no-array-index-key -- a chip is its place
          <Fragment key={index}>
            <Box testID="chip-parent-box" styles={{ marginLeft: index === 0 ? 0 : customSpacing }}>
              <Chip
                {...chip}
                ref={index === selected ? selectedChip : undefined}
                selected={index === selected}
                onPress={() => {
                  setSelected(index);
                  onPressChip?.(index);
                }}
              />
            </Box>
            {otherContent}
          </Fragment>
        ))}
      </Box>
    </Box>
  );
};
