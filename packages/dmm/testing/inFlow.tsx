import { inAurelle } from '@component-factory/components/testing';
import { NavigationContainer } from '@react-navigation/native';
import { configureStore } from '@reduxjs/toolkit';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { type DmmNavigation, DmmNavigationContext } from '#navigation/DmmNavigationContext.ts';
import { inertNavigation } from '#navigation/inertNavigation.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';

interface Surroundings {
  /** As `stateAfter` makes it; it stays as it is. */
  state: DmmRootState;
  navigation?: Partial<DmmNavigation>;
  /** Of the theme. */
  wrapper?: typeof inAurelle;
}

/** The `wrapper` of a test that draws a part of a page. */
export const inFlow = ({ state, navigation, wrapper: Themed = inAurelle }: Surroundings) => {
  const store = configureStore({ reducer: () => state });
  const value = { ...inertNavigation, ...navigation };
  return ({ children }: { children?: ReactNode }) => (
    <Themed>
      <NavigationContainer>
        <DmmNavigationContext value={value}>
          <Provider store={store}>{children}</Provider>
        </DmmNavigationContext>
      </NavigationContainer>
    </Themed>
  );
};
