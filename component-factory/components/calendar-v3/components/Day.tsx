import { Box, type CalendarDateString, shouldRender, Text, useHandler, usePreviousValues } from '@component-factory/base';
import { memo, useTransition } from 'react';
import type { CalendarDayHandlers, CalendarSelection, CalendarStateFlags } from '../types.ts';
import { compareStateFlags } from '../utils/compareStateFlags.ts';
import { RangeBand } from './RangeBand.tsx';
import { dayLabel, useCalendarTexts } from './useCalendarTexts.ts';
import { useCalendarTheme } from './useCalendarTheme.ts';

type Look = {
  date?: CalendarDateString;
  stateFlags: CalendarStateFlags;
  /** The chosen period, through which the band behind its days grows. */
  period?: CalendarSelection;
  testID?: string;
};
export type DayProps = Look & CalendarDayHandlers;

type CellProps = Look & { report: (event: keyof CalendarDayHandlers, date: CalendarDateString) => void; hasLongPress: boolean };

const Cell = ({ date, stateFlags, period, testID, report, hasLongPress }: CellProps) => {
  const { day, calendarMatrixSizes } = useCalendarTheme();
  const { dayCell, xCellGap, yRowGap } = calendarMatrixSizes;
  const texts = useCalendarTexts();
  const dateBefore = usePreviousValues(date);
  const [isPressed, startTransition] = useTransition();

  const size = { height: dayCell, width: dayCell + xCellGap, flexShrink: 1 };
  if (!date || stateFlags.isHidden) return <Box styles={size} />;

  const flags = isPressed ? { ...stateFlags, isSelected: true } : stateFlags;
  const { styles, children } = day.stateFlagsStyles(flags).wrapper;
  const { rangeLayer, container } = children;
  const { note, label } = container.children;
  return (
    <Box styles={{ ...size, ...styles }}>
      {rangeLayer.styles.display !== 'none' && (
        <RangeBand key={date} sx={rangeLayer.sx} styles={rangeLayer.styles} grows={dateBefore === date} date={date} period={period} />
      )}
      <Box
        sx={container.sx}
        styles={container.styles}
        disabled={flags.isDisabled}
        hitSlop={{ left: xCellGap / 2, right: xCellGap / 2, top: yRowGap / 2, bottom: yRowGap / 2 }}
        onPress={() => startTransition(() => report('onPress', date))}
        onLongPress={hasLongPress ? () => report('onLongPress', date) : undefined}
        native={{ onPointerEnter: flags.isDisabled ? undefined : () => report('onPointerEnter', date) }}
        accessibility={{
          accessibilityRole: 'button',
          accessibilityLabel: dayLabel(date, stateFlags, texts),
          accessibilityState: { selected: Boolean(flags.isSelected || flags.isEnd) },
        }}
        testID={testID}
      >
        {flags.isNote && <Box sx={note.sx} styles={note.styles} />}
        <Text
          styles={label.styles}
          color={label.color}
          fontSize={label.fontSize}
          fontWeight={label.fontWeight}
          numberOfLines={1}
          selectable={false}
        >
          {Number(date.slice(0, 2))}
        </Text>
      </Box>
    </Box>
  );
};

const KeptCell = memo(Cell, (before, after) =>
  shouldRender(
    before.date !== after.date || before.hasLongPress !== after.hasLongPress || compareStateFlags(before.stateFlags, after.stateFlags),
  ),
);

/** One day. It is drawn again only when it looks different, yet its events always reach the latest handlers. */
export const Day = ({ onPress, onLongPress, onPointerEnter, ...look }: DayProps) => {
  const report = useHandler<Parameters<CellProps['report']>, void>((event, date) =>
    ({ onPress, onLongPress, onPointerEnter })[event]?.(date),
  );
  return <KeptCell {...look} report={report} hasLongPress={onLongPress !== undefined} />;
};
