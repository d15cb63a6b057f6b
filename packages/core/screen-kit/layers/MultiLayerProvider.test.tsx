/*
 * Takes one layer through adding, showing, updating and removing, and checks after each step what
 * is drawn.
 */
import { act, render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { type Layer, MultiLayerProvider, useMultiLayerContext } from './index.ts';

test('a layer shows when it is told to and stays shown when it is drawn anew', async () => {
  // Filled when Screen renders; until then it is empty, as outside a provider, hence the optional
  // calls.
  let registry: ReturnType<typeof useMultiLayerContext> = {};
  const Screen = () => {
    registry = useMultiLayerContext();
    return null;
  };
  const { queryByText } = await render(
    <MultiLayerProvider>
      <Screen />
    </MultiLayerProvider>,
  );
  const step = (text: string): Layer => ({ id: 'tour', show: false, layer: 1, renderLayer: () => <Text>{text}</Text> });
  await act(async () => registry.addLayer?.(step('First')));
  expect(queryByText('First')).toBeNull();
  await act(async () => registry.showById?.('tour'));
  expect(queryByText('First')).toBeTruthy();
  // The new version says show: false, but an update must keep the layer's present state, so it
  // stays in sight.
  await act(async () => registry.updateLayer?.(step('Second')));
  expect(queryByText('Second')).toBeTruthy();
  await act(async () => registry.hideAndRemoveById?.('tour'));
  expect(queryByText('Second')).toBeNull();
  expect(await registry.getById?.('tour')).toBeUndefined();
});
