import { inAurelle } from '@component-factory/components/testing';
import { NavigationContainer } from '@react-navigation/native';
import { configureStore, type Store } from '@reduxjs/toolkit';
import type { ReactNode } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';
import { type FlowNavigation, StandInNavigation } from '#navigation/index.ts';
import { ModalContextProvider } from '#screen-kit/modal/index.ts';

interface SurroundingsProps<ParamList> {
  store: Store;
  navigation?: Partial<FlowNavigation<ParamList>>;
  /** Of the theme. */
  wrapper?: typeof inAurelle;
  children?: ReactNode;
}

/** All that the application draws around a page. */
export const Surroundings = <ParamList extends object>({
  store,
  navigation,
  wrapper: Themed = inAurelle,
  children,
}: SurroundingsProps<ParamList>) => (
  <Themed>
    <GestureHandlerRootView>
      <NavigationContainer>
        <Provider store={store}>
          <StandInNavigation navigation={navigation}>
            <ModalContextProvider>{children}</ModalContextProvider>
          </StandInNavigation>
        </Provider>
      </NavigationContainer>
    </GestureHandlerRootView>
  </Themed>
);

/** The `wrapper` of a test that draws a part of a page, over a state that stays as it is. */
export const inFlow = <State, ParamList extends object>({
  state,
  ...surroundings
}: Omit<SurroundingsProps<ParamList>, 'store' | 'children'> & { state: State }) => {
  const store = configureStore({ reducer: () => state });
  return ({ children }: { children?: ReactNode }) => (
    <Surroundings store={store} {...surroundings}>
      {children}
    </Surroundings>
  );
};
