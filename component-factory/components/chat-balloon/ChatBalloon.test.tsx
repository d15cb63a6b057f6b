import { render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { inAurelle, inSolenne, styleOf } from '#testing/inTheme.tsx';
import { ChatBalloon, type ChatBalloonProps } from './index.ts';

const ROUND = { borderTopLeftRadius: 20, borderTopRightRadius: 20, borderBottomLeftRadius: 20, borderBottomRightRadius: 20 };

test.each<[ChatBalloonProps['appearance'], string, object]>([
  [undefined, 'flex-start', { borderTopLeftRadius: 2 }],
  ['singleRight', 'flex-end', { borderBottomRightRadius: 2 }],
  ['sequentialLeft', 'flex-start', { borderTopLeftRadius: 2, borderBottomLeftRadius: 2 }],
  ['sequentialRight', 'flex-end', { borderTopRightRadius: 2, borderBottomRightRadius: 2 }],
])('%s stands at its side, with almost square corners there', async (appearance, side, corners) => {
  await render(<ChatBalloon text="Hello" appearance={appearance} />, { wrapper: inAurelle });
  const balloon = styleOf(screen.getByText('Hello').parent!);
  expect(styleOf(screen.root!).justifyContent).toBe(side);
  expect({ ...ROUND, ...balloon }).toMatchObject({ ...ROUND, ...corners });
});

test.each([
  ['first', inAurelle, 'hidden', 1],
  ['second', inSolenne, 'visible', 0],
])('in the %s brand the customer’s balloon has its own ground', async (_, wrapper, overflow, gradients) => {
  await render(<ChatBalloon text="Hello" variant="client" />, { wrapper });
  const balloon = screen.getByText('Hello').parent!;
  expect(styleOf(balloon).overflow).toBe(overflow);
  expect(balloon.queryAll(({ type }) => type === 'BVLinearGradient')).toHaveLength(gradients);
});

test('while the other side is typing there is no text', async () => {
  await render(<ChatBalloon typing text="Hello" />, { wrapper: inAurelle });
  expect(screen.queryByText('Hello')).toBeNull();
  expect(screen.getByTestId('lottie')).toBeTruthy();
});

test('views don’t lie in a text, of whose lines they would hang out on phones', async () => {
  await render(
    <ChatBalloon>
      <View testID="list" />
    </ChatBalloon>,
    { wrapper: inAurelle },
  );
  expect(screen.getByTestId('list').parent!.type).toBe('View');
});
