/*
 * Renders the spacer under the test theme and compares its flattened style with the expected
 * lengths.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { TestProvider } from '#theme/TestProvider.tsx';
import { Spacer } from './Spacer.tsx';

it.each([
  [{ horizontal: 8 }, { width: 8, minWidth: 8 }],
  [{ horizontal: '8px' } as const, { width: 8, minWidth: 8 }],
  [{ vertical: 's4', horizontal: 'xxxSmall' } as const, { height: 8, minHeight: 8, width: 16, minWidth: 16 }],
  [{}, {}],
])('leaves space: %j', async (props, size) => {
  await render(<Spacer testID="spacer" {...props} />, { wrapper: TestProvider });
  // The direction is dropped so that the cases name lengths alone; toEqual skips undefined
  // entries, which lets the empty case match.
  const { flexDirection: _direction, ...style } = StyleSheet.flatten(screen.getByTestId('spacer').props.style);
  expect(style).toEqual(size);
});
