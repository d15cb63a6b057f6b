import { fireEvent, render } from '@testing-library/react-native';
import { Aurelle } from '@component-factory/theme-aurelle';
import { inAurelle, inSolenne, ShownFill, styleOf } from '#testing/inTheme.tsx';
import { Chip } from './index.ts';

const { 90: pressed, 400: selected } = Aurelle.palette.global.color_01;

test('it tells of a choice, not of touches', async () => {
  const onChange = jest.fn();
  const onPress = jest.fn();
  const chip = (isSelected: boolean) => <Chip label="May" selected={isSelected} onChange={onChange} onPress={onPress} />;
  const { getByRole, rerender } = await render(chip(true), { wrapper: inAurelle });
  const color = () => styleOf(getByRole('button')).backgroundColor;
  expect(color()).toBe(selected);
  await fireEvent(getByRole('button'), 'pressIn');
  expect(color()).toBe(pressed);
  await fireEvent(getByRole('button'), 'pressOut');
  await fireEvent.press(getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(onChange).not.toHaveBeenCalled();
  await rerender(chip(false));
  expect(onChange.mock.calls).toEqual([[false]]);
});

test('a round one with an icon is still called by its label', async () => {
  const { getByRole, queryByText } = await render(
    <Chip mode="rounded" label="May" icon={{ source: ShownFill }} selected onPress={jest.fn()} />,
    {
      wrapper: inAurelle,
    },
  );
  expect(getByRole('button', { name: 'May', selected: true })).toBeOnTheScreen();
  expect(queryByText('May')).toBeNull();
});

test('the count beside its label is read aloud', async () => {
  const { getByRole } = await render(<Chip label="Filters" badge={{ label: '3' }} onPress={jest.fn()} />, { wrapper: inAurelle });
  expect(getByRole('button', { name: 'Filters 3' })).toBeOnTheScreen();
});

test('a brand draws sizes and appearances that it lacks', async () => {
  const { getByRole } = await render(
    <Chip mode="squared" label="May" bottomLabel="2026" size="xxxLarge" appearance="tertiary" onPress={jest.fn()} />,
    {
      wrapper: inSolenne,
    },
  );
  expect(getByRole('button', { name: 'May 2026' })).toHaveTextContent('May2026');
});
