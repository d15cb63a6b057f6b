import { useUIComposer } from '@component-factory/base';
import { Aurelle } from '@component-factory/theme-aurelle';
import { fireEvent, render, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { inAurelle as wrapper, styleOf } from '#testing/inTheme.tsx';
import { Compose, type ComposeProps } from './index.ts';

const { large, medium, small } = Aurelle.elementSize;

test.each<[string, ComposeProps, object]>([
  ['a pill as high as its size', {}, { height: medium.container, minWidth: medium.container, borderRadius: medium.container }],
  [
    'a square with the size’s corners',
    { size: 'large', square: true, radius: 'round' },
    { width: large.container, borderRadius: large.borderRadius },
  ],
  ['a larger area for the finger', { size: 'small', touchTarget: true }, { height: small.container, padding: small.touchTarget }],
  ['the caller’s height', { styles: { height: 7 } }, { height: 7 }],
])('%s', async (_, props, style) => {
  const { getByTestId } = await render(<Compose testID="box" {...props} />, { wrapper });
  expect(styleOf(getByTestId('box'))).toMatchObject(style);
});

test('the content of a composition in another has the inner size and the outer colours', async () => {
  const Nested = ({ children }: { children?: ReactNode }) => (
    <Compose size="large" background="color_02" foreground="color_01.50" weight="strong" autoContrast={false}>
      <Compose size="small" foreground="color_03.100" background="color_04" weight="slim">
        {children}
      </Compose>
    </Compose>
  );
  const { result } = await renderHook(() => useUIComposer(), {
    wrapper: ({ children }) => wrapper({ children: <Nested>{children}</Nested> }),
  });
  expect(result.current).toMatchObject({
    size: 'small',
    content: small.content,
    background: 'color_02',
    weight: 'strong',
    dynamicForegroundColor: Aurelle.palette.global.color_01[50],
  });
});

test('the content learns of a press, and so does the caller', async () => {
  const Status = () => <Text>{useUIComposer()?.status}</Text>;
  const onPressStart = jest.fn();
  const { getByTestId, getByText } = await render(
    <Compose testID="box" interactive onPressStart={onPressStart}>
      <Status />
    </Compose>,
    { wrapper },
  );
  await fireEvent(getByTestId('box'), 'touchStart', {});
  expect(getByText('pressed')).toBeOnTheScreen();
  expect(onPressStart).toHaveBeenCalledTimes(1);
});
