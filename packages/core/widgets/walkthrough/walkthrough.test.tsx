import { inAurelle } from '@component-factory/components/testing';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useEffect as mockUseEffect } from 'react';
import { AccessibilityInfo, Text, type ViewProps } from 'react-native';
import { MultiLayerProvider } from '#screen-kit/layers/index.ts';
import { WalkthroughAlternative, type WalkthroughHandle, type WalkthroughProps } from './index.ts';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  useFocusEffect: (effect: () => () => void) => {
    const isFocused = mockIsFocused;
    mockUseEffect(() => (isFocused ? effect() : undefined), [effect, isFocused]);
  },
}));

beforeEach(() => {
  mockIsFocused = true;
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());
const pass = () => act(() => jest.advanceTimersByTimeAsync(1000));

const draw = async (props: Partial<WalkthroughProps> = {}) => {
  const end = jest.fn();
  const tour = createRef<WalkthroughHandle>();
  const app = (hasScreen: boolean) => (
    <MultiLayerProvider>
      <Text>Accounts</Text>
      {hasScreen && (
        <WalkthroughAlternative ref={tour} steps={[{ title: 'One' }, { title: 'Two' }]} closeButton={{ onPress: end }} {...props} />
      )}
    </MultiLayerProvider>
  );
  const { rerender } = await render(app(true), { wrapper: inAurelle });
  const call = async (operation: (handle: WalkthroughHandle) => unknown) => {
    await act(async () => {
      await operation(tour.current!);
    });
    await pass();
  };
  return { end, call, redraw: (hasScreen = true) => rerender(app(hasScreen)) };
};
const titles = () => ['One', 'Two'].filter((title) => screen.queryByText(title, { includeHiddenElements: true }));
const isOpen = () => screen.queryByRole('button', { name: 'Fechar', includeHiddenElements: true }) !== null;

test('it moves between its steps, and ends at one that it lacks', async () => {
  const { end, call } = await draw();
  await call((tour) => tour.setCurrentStep(1));
  expect(titles()).toEqual([]);
  await call((tour) => tour.show());
  expect(titles()).toEqual(['One']);
  await call((tour) => tour.setCurrentStep(1));
  expect(titles()).toEqual(['Two']);
  await call((tour) => tour.setCurrentStep(2));
  expect([end.mock.calls.length, isOpen()]).toEqual([1, false]);
});

test('it goes with its screen', async () => {
  const { call, redraw } = await draw();
  await call((tour) => tour.show());
  mockIsFocused = false;
  await redraw();
  expect(isOpen()).toBe(false);
  mockIsFocused = true;
  await redraw();
  await call((tour) => tour.show());
  expect(isOpen()).toBe(true);
  await redraw(false);
  expect(isOpen()).toBe(false);
});

test('each card takes the focus once, in a dialog of its name', async () => {
  const named: unknown[] = [];
  jest
    .spyOn(AccessibilityInfo, 'sendAccessibilityEvent')
    .mockImplementation((dialog) => named.push((dialog as unknown as { props: ViewProps }).props['aria-label']));
  const { call } = await draw();
  const measure = () =>
    fireEvent(screen.getByText(/One|Two/).parent!.parent!.parent!, 'layout', {
      nativeEvent: { layout: { x: 0, y: 0, width: 360, height: 200 } },
    });
  await call((tour) => tour.show());
  await act(measure);
  await pass();
  await call((tour) => tour.setCurrentStep(1));
  await act(measure);
  await pass();
  expect(named).toEqual(['One', 'Two']);
});
