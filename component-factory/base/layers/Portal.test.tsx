import { PortalHost, PortalProvider } from '@gorhom/portal';
import { act, render, screen, within } from '@testing-library/react-native';
import { BackHandler, StyleSheet, Text, View } from 'react-native';
import { Portal } from './Portal.tsx';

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

  it('a layer opened from within another lies above it, and the back button closes the topmost', async () => {
    const listeners = new Set<() => unknown>();
    jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
      const press = () => listener({ timeStamp: 0 } as never);
      listeners.add(press);
      return { remove: () => void listeners.delete(press) };
    });
    const goBack = () => act(() => void Array.from(listeners).at(-1)?.());
    const closed: string[] = [];
    const layers = (isMenuOpen: boolean) => (
      <Portal visible elevation={100} onCloseRequest={() => closed.push('modal')}>
        <Portal visible={isMenuOpen} elevation={2} onCloseRequest={() => closed.push('menu')}>
          <Text>layer</Text>
        </Portal>
      </Portal>
    );
    const { rerender } = await render(layers(true));
    expect(StyleSheet.flatten(screen.getByText('layer').parent?.props.style)).toMatchObject({ zIndex: 102 });
    await goBack();
    await rerender(layers(false));
    await goBack();
    expect(closed).toEqual(['menu', 'modal']);
    await rerender(<View />);
    expect(listeners.size).toBe(0);
  });
});
