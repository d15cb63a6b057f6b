import { render, screen, userEvent } from '@testing-library/react-native';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { Breadcrumb } from './index.ts';

test('each place that can be pressed leads there, the current one too', async () => {
  const onPress = jest.fn();
  await render(<Breadcrumb breadcrumbs={[{ text: 'Finances' }, { text: 'October', onPress }]} />, { wrapper });
  expect(screen.getAllByRole('link')).toHaveLength(1);
  await userEvent.press(screen.getByText('October'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
