import { fireEvent, render } from '@testing-library/react-native';
import { Aurelle } from '@component-factory/theme-aurelle';
import { AurelleIconSet } from '@component-factory/icons';
import { inAurelle as wrapper, ShownFill, styleOf } from '#testing/inTheme.tsx';
import { ComposedElement, type ComposedElementProps } from './index.ts';

const icon = { source: AurelleIconSet.Check.Fill };
const draw = async (props: ComposedElementProps) => {
  const view = await render(<ComposedElement testID="element" {...props} />, { wrapper });
  const element = view.getByTestId('element');
  return { ...view, container: styleOf(element), content: styleOf(element.children[0] as typeof element) };
};

test.each<[string, ComposedElementProps, string]>([
  ['a bare icon fills it', { icon }, '100%'],
  ['a colour leaves a margin', { icon, container: { styles: { backgroundColor: '#E9EAF2' } } }, '60%'],
  ['a border, too', { icon, sx: { border: '1px solid red' } }, '60%'],
  ['an invisible container doesn’t', { icon, container: { styles: { backgroundColor: 'transparent' } } }, '100%'],
  ['unless asked for', { icon, mode: 'inner' }, '60%'],
])('%s', async (_, props, width) => {
  expect((await draw(props)).content.width).toBe(width);
});

test('responsive styles may carry the size and the colour', async () => {
  const { container, getByText } = await draw({
    icon: { source: ShownFill },
    size: 'small',
    sx: { size: 'xLarge', fill: 'color_03.100', alignSelf: 'flex-start' },
  });
  expect(container).toMatchObject({ width: 56, height: 56, alignSelf: 'flex-start' });
  getByText(Aurelle.palette.global.color_03[100]);
});

test('a size of its own wins, and the caller’s styles win over the theme’s', async () => {
  const { container } = await draw({ icon, sizeOverride: { width: 13, height: 13 }, container: { styles: { borderRadius: 2 } } });
  expect(container).toMatchObject({ width: 13, height: 13, borderRadius: 2 });
});

test('a short text is as large as the element says', async () => {
  const { getByText } = await draw({ size: 'xLarge', text: { content: 3, props: { colorToken: 'primary-dark' } } });
  const { fontSize, textAlign, lineHeight } = styleOf(getByText('3'));
  expect([fontSize, textAlign]).toEqual([Aurelle.elementSize.xLarge.fontSize, 'center']);
  expect(lineHeight).toBeGreaterThanOrEqual(Number(fontSize));
});

test('it is pressed as a button, unless disabled', async () => {
  const onPress = jest.fn();
  const { getByRole, rerender } = await render(<ComposedElement icon={icon} onPress={onPress} />, { wrapper });
  await fireEvent.press(getByRole('button'));
  await rerender(<ComposedElement icon={icon} onPress={onPress} disabled />);
  await fireEvent.press(getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a size that the theme lacks is reported, and nothing drawn', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  const { toJSON } = await render(<ComposedElement icon={icon} size={'vast' as 'big'} />, { wrapper });
  expect(toJSON()).toBeNull();
  expect(warn).toHaveBeenCalledWith(expect.stringContaining('size: vast'));
});
