import { ShownFill } from '@component-factory/components/testing';
import { render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { inFlow } from '#testing/inFlow.tsx';
import { dashboardLoaded, stateAfter } from '#testing/stateAfter.ts';
import { CustomMultiAvatar, type CustomMultiAvatarItem } from './CustomMultiAvatar.tsx';
import { RoundIconWithLoading } from './RoundIconWithLoading.tsx';

const Logo = () => <Text>logo</Text>;
const state = stateAfter([dashboardLoaded()]);
const wrapper = inFlow({ state });

const colors = { defaultIconColor: '#111111', pressedIconColor: '#222222', loadingIconColor: '#333333' } as const;

test.each([
  ['its icon', {}, '#111111'],
  ['its icon when it is chosen', { isPressed: true }, '#222222'],
  ['its icon below the loader', { isPressed: true, isLoading: true, brandLogo: Logo, displayBrand: true }, '#333333'],
  ['the merchant’s logo', { brandLogo: Logo, displayBrand: true }, 'logo'],
  ['its icon when the logo is empty', { brandLogo: '', displayBrand: true }, '#111111'],
])('shows %s', async (_, props, text) => {
  const { root, queryByTestId } = await render(<RoundIconWithLoading iconSource={ShownFill} {...colors} {...props} />, { wrapper });
  expect(root).toHaveTextContent(text);
  expect(queryByTestId('lottie') !== null).toBe('isLoading' in props);
});

const items = ['Ana', 'Bia', 'Cem', 'Dan', 'Eva'].map<CustomMultiAvatarItem>((id) => ({
  id,
  type: 'full',
  content: { source: () => <Text>{id}</Text> },
}));

test.each([
  [3, 'AnaBiaCem'],
  [5, 'AnaBia+3'],
])('%d pictures overlap', async (count, text) => {
  const { root } = await render(<CustomMultiAvatar items={items.slice(0, count)} />, { wrapper });
  expect(root).toHaveTextContent(text);
});
