import { inAurelle } from '@component-factory/components/testing';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { combineReducers, configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { render } from '@testing-library/react-native';
import { ModalContextProvider } from '@vantor/core/screen-kit';
import { InterfaceReducer, UserReducer } from '@vantor/core/state';
import type { ComponentType } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';
import { DmmNavigationContext, type DmmRoute } from '#navigation/DmmNavigationContext.ts';
import { inertNavigation } from '#navigation/inertNavigation.ts';
import { DMMReducer } from '#state/reducer.ts';

interface OpenedPage {
  route: DmmRoute;
  component: ComponentType;
  params?: object;
  /** They make the state that the page opens with. */
  actions: UnknownAction[];
  brand?: typeof inAurelle;
}

const { Navigator, Screen } = createNativeStackNavigator();

/** Opens a page of the flow over a store that takes its actions. */
export const openPage = async ({ route, component, params, actions, brand = inAurelle }: OpenedPage) => {
  const store = configureStore({
    reducer: { appState: combineReducers({ user: UserReducer, interface: InterfaceReducer, dmm: DMMReducer }) },
    middleware: (getDefault) => getDefault({ serializableCheck: false, immutableCheck: false }),
  });
  for (const action of actions) store.dispatch(action);
  const navigation = { ...inertNavigation, navigate: jest.fn(), goBack: jest.fn() };
  const view = await render(
    <GestureHandlerRootView>
      <NavigationContainer>
        <Provider store={store}>
          <DmmNavigationContext value={navigation}>
            <ModalContextProvider>
              <Navigator>
                <Screen name={route} component={component} initialParams={params} />
              </Navigator>
            </ModalContextProvider>
          </DmmNavigationContext>
        </Provider>
      </NavigationContainer>
    </GestureHandlerRootView>,
    { wrapper: brand },
  );
  return { ...view, ...navigation, store };
};
