/*
 * Shows calendars put together from the parts of CalendarV3: headers, weekday labels, day views
 * and a hook that holds the selection. Days travel as the text that f() gives, and a press goes
 * through a preset into the hook's onSelect, whose new state is drawn on the next render. The
 * fixed dates are worked out once, when the module loads.
 */
import { DesignSystemDate, View } from '@component-factory/base';
import { CalendarV3, Typography } from '@component-factory/components';
import { useState } from 'react';

const { components, hooks, presets, views } = CalendarV3;
const COLUMN = { flexDirection: 'column', gap: 12 } as const;

const today = DesignSystemDate();
/**
 * Goes to the first of the month before adding, so a day such as the 31st, which the target month
 * may lack, can't disturb the result.
 */
const monthFrom = (months: number) => today.startOf('month').add(months, 'month').f();
/**
 * Index 0 is twelve months back, 12 the present month and 23 eleven months ahead. Each month sits
 * in an array of its own, the same form as the source of a day view.
 */
const MONTHS = Array.from({ length: 24 }, (_, index) => [monthFrom(index - 12)]);

const FIRST_DAY = [today.f()] as const;

/**
 * Compares texts, so a date in another format would match nothing. With no date, isToday is false
 * and isNote undefined.
 */
const stateFn = (date?: string) => ({ isToday: date === today.f(), isNote: date?.startsWith('08') });

const OneDay = () => {
  // Months away from the present one, not a month number. The header stops it at -2 and 2, and a
  // press on the chip brings it back to 0.
  const [month, setMonth] = useState(0);
  const calendar = hooks.useCalendarState({ stateFn });
  const shown = monthFrom(month);
  return (
    <View styles={COLUMN}>
      <Typography>{`One day: ${calendar.state.formattedValue}`}</Typography>
      <components.CalendarHeader
        prev={{ onPress: () => setMonth(month - 1), isDisabled: month === -2 }}
        next={{ onPress: () => setMonth(month + 1), isDisabled: month === 2 }}
        chip={{ label: DesignSystemDate(shown).format('MMMM YYYY'), onPress: () => setMonth(0) }}
      />
      <components.WeekdaysLabelsRow />
      <components.DynamicWrapper deps={[shown]}>
        <views.Days
          source={[shown]}
          minRows={1}
          stateFn={calendar.stateFn}
          selection={calendar.state.selection}
          onPress={(date) => calendar.onSelect(presets.selection.single(date))}
        />
      </components.DynamicWrapper>
    </View>
  );
};

const Period = () => {
  // The hook's stateFn is renamed because the same statement passes in the module's stateFn; under
  // one name, the new constant would be read before it is set and throw.
  const {
    state,
    stateFn: stateOf,
    onSelect,
    onPreSelect,
  } = hooks.useCalendarState({ selection: FIRST_DAY, selectionType: 'range', stateFn });
  return (
    <View styles={COLUMN}>
      <Typography>{`A period: ${state.formattedValue}`}</Typography>
      <components.WeekdaysLabelsRow />
      <views.DaysList
        data={MONTHS}
        selection={state.selection}
        shouldScrollToSelection
        selectionType="range"
        stateFn={stateOf}
        minRows={9}
        renderCalendarHeader={([month]) => <Typography>{DesignSystemDate(month).format('MMMM YYYY')}</Typography>}
        onPress={(date) => onSelect(presets.selection.range(date))}
        onPointerEnter={onPreSelect}
      />
    </View>
  );
};

const MONDAY = today.firstDayOfWeek();
/**
 * First and last day, both counted: Monday plus 13 makes the 14 days of two rows.
 */
const FORTNIGHT = [MONDAY.f(), MONDAY.add(13, 'day').f()];

const Fortnight = () => (
  <View styles={COLUMN}>
    <Typography>Two weeks</Typography>
    <views.Days source={FORTNIGHT} minRows={2} stateFn={stateFn} testIdFn={(date) => `of two weeks: ${date}`} />
  </View>
);

const YEARS = Array.from({ length: 9 }, (_, index) => today.year() + index);

/**
 * The year is a plain number, so setYear can take the press directly. Years that divide by five,
 * such as 2030, are disabled.
 */
const Years = () => {
  const [year, setYear] = useState(today.year());
  return (
    <View styles={COLUMN}>
      <Typography>{`A year: ${year}`}</Typography>
      <views.SelectView
        data={YEARS}
        stateFn={(value) => ({ isSelected: value === year, isDisabled: value % 5 === 0 })}
        onPress={setYear}
        minRows={3}
      />
    </View>
  );
};

export const Page = () => (
  <View sx={{ bg: 'color_01.50', radius: 'xxxSmall', w: '100%', maxWidth: 400 }} styles={{ ...COLUMN, gap: 40, padding: 12 }}>
    <OneDay />
    <Fortnight />
    <Period />
    <Years />
  </View>
);
