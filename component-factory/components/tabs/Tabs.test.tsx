import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { inAurelle, inSolenne, movingStyleOf } from '#testing/inTheme.tsx';
import { Tabs, type TabsProps } from './index.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const WIDTH = 100;
const layout = (x: number, width: number) => ({ nativeEvent: { layout: { x, y: 0, width, height: 40 } } });

const draw = async (props: Partial<TabsProps>) => {
  const items = ['One', 'Two', 'Three', 'Four', 'Five'].map((label) => ({ label }));
  const bar = (given: Partial<TabsProps>) => <Tabs items={items} {...given} />;
  const { rerender } = await render(bar(props), { wrapper: inAurelle });
  const tabs = screen.getAllByRole('tab');
  const strip = tabs[0]!.parent!;
  for (const [index, tab] of tabs.entries()) await fireEvent(tab, 'layout', layout(index * WIDTH, WIDTH));
  const settle = () => act(() => jest.advanceTimersByTimeAsync(500));
  await settle();
  const indicator = () => {
    const { width, transform } = movingStyleOf(strip.children.at(-1) as typeof strip);
    return { width, transform };
  };
  return { indicator, select: (indexSelected: number) => rerender(bar({ ...props, indexSelected })).then(settle) };
};

test('the indicator stands at the active tab, the first one included', async () => {
  const { indicator, select } = await draw({});
  expect(indicator()).toMatchObject({ width: 0 });
  await select(0);
  expect(indicator()).toEqual({ width: WIDTH, transform: [{ translateX: 0 }] });
  await select(1);
  expect(indicator()).toEqual({ width: WIDTH, transform: [{ translateX: 100 }] });
});

test('a press is told, and the owner alone changes the active tab', async () => {
  const told: string[] = [];
  const items = [
    { label: 'One', onPress: (index: number) => told.push(`tab ${index}`) },
    { label: 'Two', disabled: true },
  ];
  await draw({ items, indexSelected: 1, onPress: (index) => told.push(`bar ${index}`) });
  for (const tab of screen.getAllByRole('tab')) await fireEvent.press(tab);
  expect(told).toEqual(['tab 0', 'bar 0']);
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Two');
});

test('a size that the theme lacks is reported, and nothing drawn', async () => {
  const warn = jest.spyOn(console, 'warn').mockReturnValue();
  const { toJSON } = await render(<Tabs size="small" items={[{ label: 'One' }]} />, { wrapper: inSolenne });
  expect(toJSON()).toBeNull();
  expect(warn).toHaveBeenCalledWith(expect.stringContaining('size: small'));
  warn.mockRestore();
});
