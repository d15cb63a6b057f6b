/*
 * Draws each container with a test id and compares the styles that end up on the box, to pin down
 * which properties a caller can override and which the container keeps.
 */
import { inAurelle, inSolenne } from '@component-factory/components/testing';
import { render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import {
  BaseContainer,
  type BaseContainerProps,
  ContainerGrow,
  ContainerGrowSafeAreaView,
  ContainerTransparentGrowSafeAreaView,
  ContainerWhiteGrow,
  DashboardContainer,
} from './index.ts';

// Top and bottom get different insets, so that a mix-up of the two would show.
jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual<{ default: object }>('react-native-safe-area-context/jest/mock').default,
  useSafeAreaInsets: () => ({ top: 44, bottom: 34, left: 0, right: 0 }),
}));

const WHITE = '#FFFFFF';

// A row holds the container, its properties and just the styles that matter; undefined means that
// the style must not be set. The second row shows `safeAreaBottom: false` winning over the
// container's own value, and the empty colour of `ContainerGrow` falls back to the page colour.
test.each([
  ['ContainerWhiteGrow', ContainerWhiteGrow, {}, { flex: 1, paddingTop: 44, paddingBottom: 34, backgroundColor: WHITE }],
  ['ContainerWhiteGrow', ContainerWhiteGrow, { disableSafeAreaTop: true, safeAreaBottom: false }, { paddingTop: 0, paddingBottom: 0 }],
  ['ContainerGrowSafeAreaView', ContainerGrowSafeAreaView, {}, { paddingTop: 44, paddingBottom: 0, backgroundColor: undefined }],
  [
    'ContainerTransparentGrowSafeAreaView',
    ContainerTransparentGrowSafeAreaView,
    {},
    { paddingTop: 44, paddingBottom: 0, backgroundColor: WHITE },
  ],
  ['ContainerGrow', ContainerGrow, { backgroundColor: 'red', safeAreaTop: true }, { paddingTop: 44, backgroundColor: 'red' }],
  ['ContainerGrow', ContainerGrow, { backgroundColor: '' }, { paddingTop: 0, backgroundColor: WHITE }],
  ['BaseContainer', BaseContainer, { isScrollable: true, safeAreaTop: true, grow: true }, { paddingTop: undefined, flexGrow: 1 }],
  ['DashboardContainer', DashboardContainer, { backgroundColor: 'red' }, { flex: 1, backgroundColor: '#F3F4F6' }],
] as const)('%s, %#', async (_name, Container: ComponentType<BaseContainerProps>, props, expected) => {
  const { getByTestId } = await render(<Container testID="box" {...props} />, { wrapper: inAurelle });
  // Merges nested style arrays into one record, in which later entries win.
  const style = StyleSheet.flatten(getByTestId('box').props.style) as Record<string, unknown>;
  // Looks up only the expected keys, so other styles may change without breaking a row.
  expect(Object.fromEntries(Object.keys(expected).map((key) => [key, style[key]]))).toEqual(expected);
});

// Complements the last row above, where the first brand's dashboard is grey even though the caller
// asks for red.
test('the dashboard stands on white in the second brand', async () => {
  const { getByTestId } = await render(<DashboardContainer testID="box" />, { wrapper: inSolenne });
  expect(getByTestId('box')).toHaveStyle({ backgroundColor: WHITE });
});
