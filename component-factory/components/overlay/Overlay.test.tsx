import { fireEvent, render } from '@testing-library/react-native';
import { Aurelle } from '@component-factory/theme-aurelle';
import { inAurelle as wrapper, styleOf } from '#testing/inTheme.tsx';
import { Overlay, type OverlayProps } from './index.ts';

const { modal, systemProcessing } = Aurelle.components.overlay;
const draw = async (props: OverlayProps) => {
  const view = await render(<Overlay testID="overlay" {...props} />, { wrapper });
  return { ...view, isBlurred: JSON.stringify(view.toJSON()).includes('"blurAmount"'), overlay: view.queryByTestId('overlay') };
};

test.each<[string, OverlayProps, boolean, object]>([
  ['the modal’s', {}, false, { backgroundColor: modal.bg, zIndex: modal.zIndex, position: 'absolute' }],
  ['one that blurs', { variant: 'systemProcessing' }, true, { zIndex: systemProcessing.zIndex }],
  ['blurred when asked', { blur: true }, true, {}],
  ['in another place', { zIndex: 0, opacity: 0.5, backgroundColor: '' }, false, { zIndex: 0, opacity: 0.5, backgroundColor: modal.bg }],
])('%s', async (_, props, blurred, style) => {
  const { overlay, isBlurred } = await draw(props);
  expect(isBlurred).toBe(blurred);
  expect(styleOf(overlay!)).toMatchObject(style);
});

test('an invisible one catches presses, but not the rest of the double tap that opened it', async () => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  const { overlay } = await draw({ backgroundColor: 'transparent', onPress });
  const press = async () => {
    await fireEvent.press(overlay!);
    return onPress.mock.calls.length;
  };
  expect(await press()).toBe(0);
  jest.advanceTimersByTime(500);
  expect(await press()).toBe(1);
  jest.useRealTimers();
});

test('one that isn’t there catches none', async () => {
  expect((await draw({ visible: false })).overlay).toBeNull();
});
