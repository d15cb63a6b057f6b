import { Box, type ElementSizeKey, SAFE_AREA, type TypographyAppearance, unicode, useScreenDimensions } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import {
  CalendarRangeSelection,
  createLook,
  type DateRange,
  DebounceButton,
  Drawer,
  type DrawerHandle,
  isAfterDate,
} from '@vantor/core/screen-kit';
import { type RefObject, useCallback, useState } from 'react';
import { BUTTON_SIZE } from '#components/button-app/ButtonApp.tsx';

interface PeriodDrawerProps {
  drawer: RefObject<DrawerHandle | null>;
  title: string;
  buttonLabel: string;
  /** The first and the last day that can be chosen. */
  rangeStartDate: Date;
  rangeEndDate: Date;
  /** What was confirmed before. */
  period?: DateRange;
  /** Says in words what is chosen so far. */
  toSubtitle: (chosen?: DateRange) => string;
  /** Otherwise one day, or none any more, can be confirmed as well. */
  needsBothDays?: boolean;
  /** The weeks in sight; as many as the screen holds without them. */
  rows?: number;
  onConfirm: (period: DateRange) => void;
}

interface Look {
  titleAppearance: TypographyAppearance;
  subtitleAppearance: TypographyAppearance;
  buttonSize: ElementSizeKey;
  /** What the drawer's other parts take of the screen's height. */
  heightAroundCalendar: number;
}

const useLook = createLook<Look>({
  tvq: { titleAppearance: 'body-200-04', subtitleAppearance: 'body-100-02', buttonSize: BUTTON_SIZE, heightAroundCalendar: 256 },
  qx: { titleAppearance: 'subtitle-200-01', subtitleAppearance: 'body-100-01', buttonSize: 'large', heightAroundCalendar: 250 },
});

/** A calendar for a period, which comes up from below. What isn't confirmed is forgotten. */
export const PeriodDrawer = ({
  drawer,
  title,
  buttonLabel,
  rangeStartDate,
  rangeEndDate,
  period,
  toSubtitle,
  needsBothDays = false,
  rows,
  onConfirm,
}: PeriodDrawerProps) => {
  const look = useLook();
  const { height } = useScreenDimensions();
  const [chosen, setChosen] = useState<DateRange>();
  const selection = chosen ?? period;
  const canConfirm = needsBothDays ? selection?.from && selection.to : selection;
  const isOutside = useCallback(
    (day: Date) => isAfterDate(day) || day < rangeStartDate || day > rangeEndDate,
    [rangeStartDate, rangeEndDate],
  );
  const confirm = () => {
    drawer.current?.hide();
    if (chosen) onConfirm(chosen);
  };
  return (
    <Drawer ref={drawer} dialog={{ label: title }} onCloseEnd={() => setChosen(undefined)}>
      <Box styles={{ flexDirection: 'column', alignItems: 'center' }} sx={{ gap: 's4', pb: 's6' }}>
        <Typography appearance={look.titleAppearance}>{title}</Typography>
        <Typography appearance={look.subtitleAppearance}>{toSubtitle(selection) || unicode.NBSP}</Typography>
        <CalendarRangeSelection
          selection={selection}
          minDate={rangeStartDate}
          maxDate={rangeEndDate}
          disableDatesFn={isOutside}
          rows={rows}
          availableHeight={height - SAFE_AREA - look.heightAroundCalendar}
          onRangeChange={setChosen}
        />
        <DebounceButton fixedWidth size={look.buttonSize} disabled={!canConfirm} onPress={confirm}>
          {buttonLabel}
        </DebounceButton>
      </Box>
    </Drawer>
  );
};
