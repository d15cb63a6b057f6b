/*
 * Exercises the input field from outside, through what it draws, the callbacks it fires and the
 * handle it gives. Most tests draw one field with a fixed testID and label, act on it, and read
 * the input's current properties back. Where a test needs the field's inner parts, it passes a
 * small probe as the start element, which reads the field's context from within. Masked fields
 * have two texts, the raw value and the one shown, and several tests compare both.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { createRef, useEffect, useState } from 'react';
import { AccessibilityInfo, Text } from 'react-native';
import { inAurelle, inSolenne, styleOf } from '#testing/inTheme.tsx';
import { InputField, InputFieldContext, InputFieldFactory, type InputFieldHandle, type InputFieldProps } from './index.ts';

type Props = InputFieldProps & { ref?: React.Ref<InputFieldHandle> };
const draw = (props: Props = {}, wrapper = inAurelle) => render(<InputField testID="input" label="Name" {...props} />, { wrapper });
/**
 * Looked up anew at each call, so the properties read are those of the latest draw.
 */
const input = () => screen.getByTestId('input');
const shown = () => input().props.value as string;
/**
 * Found by its Portuguese label, so tests that use it depend on the locale of the wrapper's theme.
 */
const clearButton = () => screen.queryByRole('button', { name: 'Limpar' });
const { masks, elements } = InputField;

describe('typing', () => {
  /** Draws again whenever the field's parts do. */
  const Probe = ({ onDraw }: { onDraw: () => void }) => {
    // Reading the context is what makes the probe draw again when the context's value changes.
    InputFieldContext.useInputFieldContext();
    onDraw();
    return null;
  };
  // Each change sets state here, so the mask, both message lists, the native properties and the
  // start element are new objects at every draw. The field must not take a new identity for a new
  // value.
  const Owner = ({ isControlled, onDraw }: { isControlled: boolean; onDraw: () => void }) => {
    const [value, setValue] = useState('1');
    return (
      <InputField
        testID="input"
        label="Amount"
        {...(isControlled ? { value } : { defaultValue: value })}
        mask={masks.CURRENCY({ suffix: '€' })}
        errorMessage={[]}
        infoMessage={['A note', <Text key="element">and an element</Text>]}
        native={{ keyboardType: 'decimal-pad' }}
        startElement={<Probe onDraw={onDraw} />}
        onChange={(text) => setValue(text)}
      />
    );
  };

  test.each([true, false])(
    'draws only the input again, though its owner makes all properties anew (controlled: %s)',
    async (isControlled) => {
      const onDraw = jest.fn();
      await render(<Owner isControlled={isControlled} onDraw={onDraw} />, { wrapper: inAurelle });
      await fireEvent(input(), 'focus');
      // Focusing may draw the parts again, so the count starts only after it.
      onDraw.mockClear();
      for (const text of ['12', '123', '1234']) await fireEvent.changeText(input(), text);
      // Three changes end in the grouped "1 234" while the probe was drawn zero times.
      expect([shown(), onDraw.mock.calls.length]).toEqual(['1 234', 0]);
    },
  );

  test('is told at once, and once more when it pauses', async () => {
    jest.useFakeTimers();
    // All callbacks write into one list, so their order is checked along with their arguments.
    const told: unknown[] = [];
    const note =
      (name: string) =>
      (...details: unknown[]) =>
        told.push([name, ...details]);
    await draw({ onChange: note('change'), $_onChange: note('second'), onChangeValue: note('value'), onClear: note('clear') });
    await fireEvent(input(), 'focus');
    await fireEvent.changeText(input(), 'A');
    // 150 ms is too short a pause: "A" is never reported through onChangeValue. The 1000 ms after
    // "Ab" are long enough, so that text is reported once.
    await act(() => jest.advanceTimersByTimeAsync(150));
    await fireEvent.changeText(input(), 'Ab');
    await act(() => jest.advanceTimersByTimeAsync(1000));
    // Taking the entries out with splice leaves the list empty for the press on the clear button
    // below.
    expect(told.splice(0)).toEqual([
      ['change', 'A', undefined],
      ['second', 'A', undefined],
      ['change', 'Ab', undefined],
      ['second', 'Ab', undefined],
      ['value', 'Ab', undefined, 'input'],
    ]);
    await fireEvent.press(clearButton()!);
    await act(() => jest.advanceTimersByTimeAsync(1000));
    // Clearing runs both change callbacks before onClear, and the delayed report names "ref" as
    // its origin where typing gave "input".
    expect(told).toEqual([['change', '', undefined], ['second', '', undefined], ['clear'], ['value', '', undefined, 'ref']]);
    expect([shown(), clearButton()]).toEqual(['', null]);
    // Without this the fake clock would stay in force for the tests that follow.
    jest.useRealTimers();
  });

  test.each([undefined, masks.CURRENCY()])('an owner may refuse it (mask: %j)', async (mask) => {
    const ref = createRef<InputFieldHandle>();
    // The value stays "" because no onChange takes the new text over. The field must then show,
    // report and offer to clear nothing, with or without a mask.
    await draw({ ref, value: '', mask });
    await fireEvent(input(), 'focus');
    await fireEvent.changeText(input(), '5');
    expect([shown(), ref.current?.getValue(), clearButton()]).toEqual(['', '', null]);
  });
});

test('the handle tells the present state and changes the text', async () => {
  const ref = createRef<InputFieldHandle>();
  const api = createRef<InputFieldHandle>();
  const onChange = jest.fn();
  await draw({ ref, _api: api, mask: masks.CURRENCY_BASE({ thousandsSeparator: '.' }), onChange });
  const handle = ref.current!;
  await act(async () => handle.updateValue('1234.5'));
  // The raw "1234.5" is shown as "1.234,5", with a point between thousands and a comma before
  // decimals. The handle returns the raw text, and onChange gets the raw one first and the masked
  // one second.
  expect([shown(), handle.getValue(), onChange.mock.lastCall]).toEqual(['1.234,5', '1234.5', ['1234.5', '1.234,5']]);
  // setNativeValue changes the value without telling the owner, so the count of calls stays at 1.
  // Both references hold the same handle.
  await act(async () => handle.setNativeValue('7'));
  expect([handle.getValue(), onChange.mock.calls.length, api.current]).toEqual(['7', 1, handle]);
});

test('the masked text is reported where it is asked for', async () => {
  const onChange = jest.fn();
  await draw({ mask: masks.CURRENCY(), useMaskedValue: true, onChange });
  await userEvent.type(input(), '1234');
  // With useMaskedValue the first argument is the masked text too, where it would otherwise be the
  // raw one.
  expect(onChange).toHaveBeenLastCalledWith('1 234', '1 234');
});

// The clear button serves as the sign of a filled field, and forceClearWhenHasValue shows it
// without focus. The number 0 counts as content, and an empty value wins over a filled default.
test.each<[string, InputFieldProps, boolean]>([
  ['a text', { value: 'A' }, true],
  ['the number 0', { value: 0 }, true],
  ['an initial text', { defaultValue: 'A' }, true],
  ['an empty text', { value: '', defaultValue: 'A' }, false],
])('%s fills the field: %#', async (_, props, isFilled) => {
  await draw({ ...props, forceClearWhenHasValue: true });
  expect(clearButton() !== null).toBe(isFilled);
});

// The caret goes behind the text as shown, not the raw value: 1234 has four digits, but its mask
// adds a separator, which makes 5.
test.each<[string, InputFieldProps, number]>([
  ['the default value', { defaultValue: 'ab' }, 2],
  ['the owner’s value', { value: 'abc' }, 3],
  ['a masked amount', { value: 1234, mask: masks.CURRENCY_BASE() }, 5],
])('a press on the box brings the caret behind %s', async (_, props, caret) => {
  const select = jest.fn();
  const Probe = () => {
    const { inputRef } = InputFieldContext.useInputFieldContext();
    // The spy is set in an effect because the reference is still empty while the probe is first
    // drawn.
    useEffect(() => void jest.spyOn(inputRef.current!, 'select').mockImplementation(select), [inputRef]);
    return <Text>Start</Text>;
  };
  const onPress = jest.fn();
  await draw({ ...props, onPress, startElement: <Probe /> });
  await userEvent.press(screen.getByText('Start'));
  // The press lands on the start element's text and has to reach the box around it, which reports
  // itself as "container".
  expect([onPress.mock.calls, select.mock.calls]).toEqual([[['container']], [[caret, undefined]]]);
});

// Each pair holds the expected error and then the expected note, with null for one that is not
// drawn. An error status hides the note even without a message of its own. Disabling drops the
// error but keeps the note, and read-only drops both.
test.each<[string, InputFieldProps, (string | null)[]]>([
  ['an error', { errorMessage: ['Wrong'], infoMessage: ['Note'] }, ['Wrong', null]],
  ['a note', { infoMessage: ['Note'] }, [null, 'Note']],
  ['an error without a message', { forceErrorStatus: true, infoMessage: ['Note'] }, [null, null]],
  ['nothing while disabled', { errorMessage: ['Wrong'], infoMessage: ['Note'], disabled: true }, [null, 'Note']],
  ['nothing when only read', { errorMessage: ['Wrong'], infoMessage: ['Note'], readOnly: true }, [null, null]],
  ['nothing in a small field', { errorMessage: ['Wrong'], size: 'medium' }, [null, null]],
  ['an error where a small field has room', { errorMessage: ['Wrong'], size: 'medium', spaceBetween: true }, ['Wrong', null]],
])('under the field stands %s', async (_, props, messages) => {
  await draw(props);
  expect(['Wrong', 'Note'].map((text) => screen.queryByText(text)?.props.children ?? null)).toEqual(messages);
});

test('an error is read aloud when it appears', async () => {
  // The spy may already exist with calls from earlier tests, so its record is cleared first.
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  const { rerender } = await draw();
  expect(announce).not.toHaveBeenCalled();
  // The second list is a new array with the same text and must stay silent; only the changed text
  // is announced again.
  for (const errorMessage of [['Too short'], ['Too short'], ['Too long']]) await rerender(<InputField errorMessage={errorMessage} />);
  expect(announce.mock.calls.map(([text]) => text)).toEqual(['Too short', 'Too long']);
});

// At medium size the label serves as placeholder, a placeholder of its own goes before it, and a
// required field adds an asterisk to either.
test.each<[InputFieldProps, string | undefined]>([
  [{ label: 'Name', size: 'medium' }, 'Name'],
  [{ label: 'Name', size: 'medium', required: true }, 'Name*'],
  [{ label: 'Name', placeholder: 'Ana', required: true }, 'Ana*'],
  [{ label: 'Name', size: 'xxxLarge' }, undefined],
])('the placeholder of %j is %s', async (props, placeholder) => {
  await draw(props);
  // The accessible label stays exactly "Name" in all rows, without the asterisk.
  expect([input().props.placeholder, screen.getByLabelText('Name')]).toEqual([placeholder, input()]);
});

describe('elements', () => {
  test('a mask for amounts ends its field with the currency', async () => {
    const onPress = jest.fn();
    // The mask's currency takes the place of the caller's end element. It is "EUR" by default, an
    // empty suffix removes it, and a suffix with onPress becomes a button named after it.
    const { rerender } = await draw({ mask: masks.CURRENCY(), endElement: <Text>own</Text> });
    expect([screen.queryByText('EUR') !== null, screen.queryByText('own')]).toEqual([true, null]);
    await rerender(<InputField mask={masks.CURRENCY({ suffix: '', max: 10 })} />);
    expect(screen.queryByText('EUR')).toBeNull();
    await rerender(<InputField mask={masks.CURRENCY({ suffix: '€', onPress })} />);
    await userEvent.press(screen.getByRole('button', { name: '€' }));
    expect(onPress).toHaveBeenCalledTimes(1);
  });

  // The numbers are the presses that reach the action and the button, in that order. Read-only
  // stops the action alone, while disabled stops both.
  test.each<[string, InputFieldProps, number[]]>([
    ['a field', {}, [1, 1]],
    ['a disabled field', { disabled: true }, [0, 0]],
    ['a field that is only read', { readOnly: true }, [0, 1]],
  ])('%s lets its action and its button be pressed so often: %j', async (_, props, presses) => {
    const onPress = [jest.fn(), jest.fn()] as const;
    await draw({
      ...props,
      endElement: <elements.Action text="action" selector={() => null} onPress={onPress[0]} />,
      startElement: <elements.Button element={() => <Text>button</Text>} onPress={onPress[1]} />,
    });
    for (const name of ['action', 'button']) await userEvent.press(screen.getByText(name));
    expect(onPress.map(({ mock }) => mock.calls.length)).toEqual(presses);
  });

  test('where a brand has a lock, a field that is only read shows it', async () => {
    await draw({ readOnly: true, endElement: <Text>own</Text> }, inSolenne);
    // Only the absence of the caller's own element is checked, as the lock takes its place at the
    // end.
    expect(screen.queryByText('own')).toBeNull();
  });
});

test('a composition gets the children, and the defaults of its kind unless they are off', async () => {
  // The composition writes its properties out as text to make them readable. String is needed
  // because React draws nothing for a boolean, and the opacity merely carries the debounce time.
  const Field = InputFieldFactory.createInputFieldComponent<{ tone?: string }>(
    ({ factoryChildren, props }) => (
      <Text testID="field" style={{ opacity: props.debounceTime }}>
        {props.tone} {String(props.clearButton)} {props.size} {factoryChildren}
      </Text>
    ),
    { debounceTime: 0, clearButton: false, size: 'medium' },
  );
  await render(<Field tone="dark">children</Field>, { wrapper: inAurelle });
  // Of the given defaults only "medium" comes through. The false and the 0 count as off, so the
  // field's own true and 200 stand instead.
  expect(screen.getByText('dark true medium children')).toBe(screen.getByTestId('field'));
  expect(styleOf(screen.getByTestId('field')).opacity).toBe(200);
});

test('a field of one line takes many when it is asked to', async () => {
  const Grow = () => {
    const { handlers } = InputFieldContext.useInputFieldContext();
    return <Text onPress={() => handlers.setMultiline(true)}>Grow</Text>;
  };
  await draw({ defaultValue: 'ab', startElement: <Grow /> });
  await userEvent.press(screen.getByText('Grow'));
  // Switching to many lines also appends a line break, so "ab" becomes "ab\n".
  expect([shown(), input().props.multiline]).toEqual(['ab\n', true]);
});
