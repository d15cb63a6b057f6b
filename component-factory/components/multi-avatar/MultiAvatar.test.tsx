import { render } from '@testing-library/react-native';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { MultiAvatar, type MultiAvatarProps } from './index.ts';

const items = ['Ana', 'Bia', 'Cem', 'Dan'].map((placeholder) => ({ type: 'placeholder', placeholder }) as const);

test.each<[MultiAvatarProps['mode'], string]>([
  ['two', 'ANBI'],
  ['multiple', 'ANBICE+7'],
])('the mode "%s" has a place for %s', async (mode, text) => {
  const { root } = await render(<MultiAvatar mode={mode} items={items} placeholder={7} />, { wrapper });
  expect(root).toHaveTextContent(text);
});
