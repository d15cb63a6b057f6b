/*
 * Checks a select field by what it shows and which selections it reports, and the composing of its
 * rows separately. The draw helper renders the field with the months and returns functions: choose
 * goes through the imperative handle, type, press and leave through the input's events, and shown
 * and reported read the outcome. Most cases compare the text together with the whole list of
 * reports, so a missing or doubled report fails as well.
 */
import { wait } from '@component-factory/base';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import { Dimensions } from 'react-native';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { InputFieldSelect, type InputFieldSelectProps, type SelectHandle, type SelectionChange } from './index.ts';
import { composeOptions } from './select/composeOptions.ts';

/** Popups note that a test's views have no place. */
beforeEach(() => void jest.spyOn(console, 'log').mockImplementation(() => {}));
afterEach(() => jest.restoreAllMocks());

const MONTHS = ['Janeiro', 'Fevereiro', 'Março', 'Maio'];

/**
 * A case's props are spread last and so can replace the options or take the listener away. In the
 * latter case the mock is never called and reported() gives an empty list.
 */
const draw = async (props: InputFieldSelectProps = {}) => {
  const onChangeSelection = jest.fn<void, [SelectionChange]>();
  const api = createRef<SelectHandle>();
  await render(<InputFieldSelect testID="field" options={MONTHS} onChangeSelection={onChangeSelection} api={api} {...props} />, {
    wrapper,
  });
  // Queried anew at each call, so shown() reads the value of the latest render.
  const field = () => screen.getByTestId('field', { includeHiddenElements: true });
  return {
    choose: async (...positions: number[]) => {
      // Each choice has an act of its own, so the state it leaves is applied before the next one
      // is made.
      for (const position of positions) await act(async () => api.current?.select(position));
    },
    type: async (text: string) => {
      await fireEvent.changeText(field(), text);
      // Updates that come up to 250 ms after the typing still land inside act.
      await act(() => wait(250));
    },
    press: (key: string) => fireEvent(field(), 'keyPress', { nativeEvent: { key } }),
    leave: () => fireEvent(field(), 'blur', { nativeEvent: {} }),
    shown: () => String(field().props.value),
    reported: () => onChangeSelection.mock.calls.map(([{ formattedValue }]) => formattedValue),
  };
};

// The columns are the case's name, props, positions chosen, final text and reports in order. With
// toggleSelection, [0, 2, 0] adds Janeiro, adds Março and takes Janeiro out again; without it the
// second 2 leaves the text alone but is still reported. When the owner holds 'Maio', choosing 0
// reports 'Janeiro' and the text stays, because the prop has not changed.
test.each<[string, InputFieldSelectProps, number[], string, string[]]>([
  ['one', {}, [0, 2], 'Março', ['Janeiro', 'Março']],
  ['several', { multiselect: true }, [0, 2, 2], 'Janeiro; Março', ['Janeiro', 'Janeiro; Março', 'Janeiro; Março']],
  ['several, and one less', { multiselect: true, toggleSelection: true }, [0, 2, 0], 'Março', ['Janeiro', 'Janeiro; Março', 'Março']],
  ['what its owner holds', { selection: 'Maio' }, [], 'Maio', []],
  ['what its owner goes on holding', { selection: 'Maio' }, [0], 'Maio', ['Janeiro']],
])('it shows %s', async (_, props, positions, text, reports) => {
  const { choose, shown, reported } = await draw(props);
  await choose(...positions);
  await act(() => wait(0));
  expect([shown(), reported()]).toEqual([text, reports]);
});

test.each([
  [{}, 2],
  [{ readOnly: true }, 0],
])('with %j a press on the field shows %d options', async (props, count) => {
  await draw({ options: ['Sim', 'Não'], ...props });
  await fireEvent.press(screen.getByTestId('field', { includeHiddenElements: true }));
  await waitFor(() => expect(screen.queryAllByText(/^(Sim|Não)$/)).toHaveLength(count));
});

describe('where one can type', () => {
  beforeEach(() => {
    // Only the cases in this group see a window 1280 wide; restoreAllMocks puts the real
    // Dimensions back after each.
    jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 1280, height: 800, scale: 1, fontScale: 1 });
  });

  test('the best match is chosen by a key', async () => {
    const { type, press, shown, reported } = await draw();
    // Typed in lower case and without the cedilla, it still has to find 'Março'.
    await type('marco');
    await press('Enter');
    expect([shown(), reported()]).toEqual(['Março', ['Março']]);
  });

  test('a search without a result chooses nothing', async () => {
    const { type, press, reported } = await draw();
    await type('xyz');
    await press('Enter');
    expect(reported()).toEqual([]);
  });

  // Choosing position 1 reports 'Fevereiro', and emptying the field adds a report of ''. Without a
  // listener nothing is reported, yet the text must be gone all the same.
  test.each([
    ['its owner knows', {}, ['Fevereiro', '']],
    ['also without an owner', { onChangeSelection: undefined }, []],
  ])('an emptied field has no selection: %s', async (_, props, reports) => {
    const { choose, type, leave, shown, reported } = await draw(props);
    await choose(1);
    await type('');
    await leave();
    expect([shown(), reported()]).toEqual(['', reports]);
  });
});

// The chosen record is another object than the one in the options, so identity cannot be what
// matches them. Savings keeps index 1, its place in the given options, although the record before
// it drops out of the rows, and its id 7 becomes the key '7'.
test('a chosen record is found among the options, and one without a key is left out', () => {
  const options = [
    { id: null, name: 'Closed' },
    { id: 7, name: 'Savings' },
  ];
  const extractors = { keyExtractor: ({ id }: { id: number | null }) => id, displayValueExtractor: ({ name }: { name: string }) => name };
  const { rows } = composeOptions(options, [{ id: 7, name: 'Savings' }], extractors);
  expect(rows).toMatchObject([{ key: '7', value: 'Savings', selected: true, option: { index: 1, id: 7 } }]);
  expect(composeOptions(['a', 'b'], ['b'], {}).rows.map(({ selected }) => selected)).toEqual([false, true]);
});
