/*
 * Builds the headers of the two lists, with the month above the year. In each header one of the
 * two is a plain title and the other a chip that switches to the other list; the exported headers
 * differ only in which is which.
 */
import { Box, useTheme, withTheme, type WithTheme } from '@component-factory/base';
import type { ReactNode } from 'react';
import { Chip } from '#chip/index.ts';
import { dayOfMonth } from '../dates/months.ts';
import { getMonthName } from '../dates/names.ts';
import { Header } from '../parts/Header.tsx';
import { useCalendarTheme } from '../parts/useCalendarTheme.ts';

type ChipProps = { label: string; onPress: () => void };

/**
 * The theme comes first, so the label and the press handler win over it, and `textCase` comes
 * last, so it holds whatever the theme says.
 */
const TitleChip = ({ theme, ...chip }: ChipProps & { theme: WithTheme<'calendar'> }) => (
  <Chip {...theme.calendar.titleChip} {...chip} textCase="capitalize" />
);
/** A title that leads to a list. */
export const CalendarTitleChip = withTheme('calendar')(TitleChip);

export const CalendarTitle = ({ label }: { label: string }) => <Header.Title text={label} />;

/**
 * A hidden arrow still leaves an empty box on its side, which keeps the title in the middle.
 */
const HIDDEN = { show: false } as const;

const MonthYearHeader = ({ month, year }: Record<'month' | 'year', ReactNode>) => (
  <Header.WithArrows
    prev={HIDDEN}
    next={HIDDEN}
    title={
      <Box styles={{ alignItems: 'center' }}>
        <Box styles={useCalendarTheme().header.monthYear.month}>{month}</Box>
        {year}
      </Box>
    }
  />
);

type ListHeaderProps = { selectedYear: number; selectedMonth: number; onPress: () => void };

/**
 * Reads the theme through a hook, so it has to run on each render of a header and never inside a
 * condition. The month becomes a date first because getMonthName takes one.
 */
const useMonthLabel = ({ selectedYear: year, selectedMonth: month }: ListHeaderProps) =>
  getMonthName({ date: dayOfMonth({ year, month }), locale: useTheme()?.locale.default });

/** Above the years: the month leads on. */
export const MountYearViewHeader = (props: ListHeaderProps) => (
  <MonthYearHeader
    month={<CalendarTitleChip label={useMonthLabel(props)} onPress={props.onPress} />}
    year={<CalendarTitle label={String(props.selectedYear)} />}
  />
);

/** Above the months: the year leads back. */
export const MountMonthViewHeader = (props: ListHeaderProps) => (
  <MonthYearHeader
    month={<CalendarTitle label={useMonthLabel(props)} />}
    year={<CalendarTitleChip label={String(props.selectedYear)} onPress={props.onPress} />}
  />
);
