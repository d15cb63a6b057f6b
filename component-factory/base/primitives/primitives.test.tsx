import { PortalHost, PortalProvider } from '@gorhom/portal';
import { render, screen, within } from '@testing-library/react-native';
import { BackHandler, StyleSheet, Text, View } from 'react-native';
import { TestProvider } from '#theme/TestProvider.tsx';
import { Portal } from './Portal.tsx';
import { Spacer } from './Spacer.tsx';

it.each([
  [{ horizontal: 8 }, { width: 8, minWidth: 8 }],
  [{ vertical: 's4', horizontal: 'xxxSmall' } as const, { height: 8, minHeight: 8, width: 16, minWidth: 16 }],
  [{}, {}],
])('leaves space: %j', async (props, size) => {
  await render(<Spacer testID="spacer" {...props} />, { wrapper: TestProvider });
  const { flexDirection: _direction, ...style } = StyleSheet.flatten(screen.getByTestId('spacer').props.style);
  expect(style).toEqual(size);
});

describe('Portal', () => {
  const app = (portal: React.ReactNode) => (
    <PortalProvider shouldAddRootHost={false}>
      <View testID="screen">{portal}</View>
      <View testID="host">
        <PortalHost name="root" />
      </View>
    </PortalProvider>
  );
  const places = () => ['screen', 'host'].filter((place) => within(screen.getByTestId(place)).queryByText('layer'));

  it('draws above the screen while visible, or in place', async () => {
    const { rerender } = await render(
      app(
        <Portal visible>
          <Text>layer</Text>
        </Portal>,
      ),
    );
    expect(places()).toEqual(['host']);
    await rerender(
      app(
        <Portal visible={false}>
          <Text>layer</Text>
        </Portal>,
      ),
    );
    expect(places()).toEqual([]);
    await rerender(
      app(
        <Portal visible bypass>
          <Text>layer</Text>
        </Portal>,
      ),
    );
    expect(places()).toEqual(['screen']);
  });

  it('draws in front where it stands when no host is above', async () => {
    await render(
      <Portal visible elevation={3}>
        <Text>layer</Text>
      </Portal>,
    );
    expect(StyleSheet.flatten(screen.getByText('layer').parent?.props.style)).toMatchObject({ position: 'absolute', zIndex: 3 });
  });

  it('hands the back button on while visible', async () => {
    const onCloseRequest = jest.fn();
    const remove = jest.fn();
    const listen = jest.spyOn(BackHandler, 'addEventListener').mockReturnValue({ remove });
    const { rerender } = await render(<Portal visible onCloseRequest={onCloseRequest} />);
    expect(listen.mock.calls[0]?.[1]({ timeStamp: 0 } as never)).toBe(true);
    expect(onCloseRequest).toHaveBeenCalledTimes(1);
    await rerender(<Portal visible={false} onCloseRequest={onCloseRequest} />);
    expect(remove).toHaveBeenCalled();
  });
});
