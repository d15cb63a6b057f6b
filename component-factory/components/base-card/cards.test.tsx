import { fireEvent, render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { inAurelle, inSolenne, styleOf } from '#testing/inTheme.tsx';
import { BaseCard, type BaseCardProps, FeedbackCard } from './index.ts';

const surfaceOf = async (props: BaseCardProps) => {
  const { getByText } = await render(
    <BaseCard {...props}>
      <Text>Content</Text>
    </BaseCard>,
    { wrapper: inAurelle },
  );
  const surface = getByText('Content').parent;
  if (!surface) throw new Error('The card has no surface.');
  return { surface: styleOf(surface), box: styleOf(surface.parent ?? surface) };
};

test.each<[BaseCardProps, Record<string, unknown>]>([
  [{}, { backgroundColor: '#FFFFFF' }],
  [{ appearance: 'secondaryLight' }, { backgroundColor: '#F3F4F6' }],
  [{ appearance: 'secondaryLight', backgroundColor: 'red' }, { backgroundColor: 'red' }],
  [{ gradient: {}, backgroundColor: 'red' }, { backgroundColor: undefined }],
  [{ borderStyle: 'none', borderColor: 'red', borderWidth: 2 }, { borderWidth: 0 }],
  [{ elevation: 0 }, { boxShadow: undefined }],
])('a card with %j', async (props, expected) => {
  const { surface } = await surfaceOf(props);
  expect(Object.fromEntries(Object.keys(expected).map((key) => [key, surface[key]]))).toEqual(expected);
});

test('a share of the width is taken once', async () => {
  const { surface, box } = await surfaceOf({ width: '48%' });
  expect([box.width, surface.width]).toEqual(['48%', '100%']);
});

test('a feedback card shows a second action only beside a first, and its close button where the brand has one', async () => {
  const onPressClose = jest.fn();
  const action = { label: 'Later', onPress: jest.fn() };
  const card = <FeedbackCard type="success" title="Done" secondaryAction={action} onPressClose={onPressClose} />;
  const first = await render(card, { wrapper: inAurelle });
  expect(first.queryByText('Later')).toBeNull();
  await fireEvent.press(first.getByRole('button'));
  expect(onPressClose).toHaveBeenCalledTimes(1);

  const second = await render(card, { wrapper: inSolenne });
  expect(second.queryByRole('button')).toBeNull();
});
