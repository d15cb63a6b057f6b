import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render } from '@testing-library/react-native';
import { createContext, use } from 'react';
import { useCloseWithCategory } from './useCloseWithCategory.ts';

const { Navigator, Screen } = createNativeStackNavigator();
const IsKnown = createContext(true);
const Category = () => {
  useCloseWithCategory('surf', use(IsKnown));
  return null;
};
const Other = () => null;

test('a category that is deleted on a page above its own takes that one along', async () => {
  const stack = createNavigationContainerRef();
  const toStack = (isKnown: boolean) => (
    <IsKnown value={isKnown}>
      <NavigationContainer ref={stack} initialState={{ routes: [{ name: 'dashboard' }, { name: 'category' }, { name: 'assign' }] }}>
        <Navigator>
          <Screen name="dashboard" component={Other} />
          <Screen name="category" component={Category} />
          <Screen name="assign" component={Other} />
        </Navigator>
      </NavigationContainer>
    </IsKnown>
  );
  const { rerender } = await render(toStack(true));
  await rerender(toStack(false));
  expect(stack.getRootState()?.routes.map(({ name }) => name)).toEqual(['dashboard', 'assign']);
});
