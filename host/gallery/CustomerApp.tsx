import { ToastProvider } from '@component-factory/components';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useReduxStore } from '@vantor/app/store';
import { BusinessUIProviderSwitch } from '@vantor/business-kit';
import { ModalContextProvider, MultiLayerModalContextProvider } from '@vantor/core/screen-kit';
import { UserActions } from '@vantor/core/state';
import { DMMActions } from '@vantor/dmm';
import { type ReactNode, useEffect } from 'react';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { launchOf } from '../launch.ts';
import { launchProps } from '../phone/launchProps.ts';

const { Navigator, Screen } = createNativeStackNavigator();

/** What surrounds a screen in the module: a store with the data of the services' customer, a navigator, and whoever shows messages. */
export const CustomerApp = ({ children }: { children: ReactNode }) => {
  const opened = useReduxStore();
  useEffect(() => {
    if (!opened) return;
    const { userInfo, isPrivate } = launchProps(launchOf(location.search));
    if (userInfo) opened.store.dispatch(UserActions.updateUserInfo(userInfo));
    opened.store.dispatch(UserActions.updatePrivacyMode(isPrivate));
    opened.store.dispatch(DMMActions.global.getDmmRequest({ showLoading: false }));
  }, [opened]);

  return (
    opened && (
      <NavigationContainer>
        <opened.ReduxStoreProvider>
          <BusinessUIProviderSwitch>
            <ModalContextProvider>
              <KeyboardProvider>
                <ToastProvider>
                  <MultiLayerModalContextProvider>
                    <Navigator screenOptions={{ headerShown: false }}>
                      <Screen name="page">{() => children}</Screen>
                    </Navigator>
                  </MultiLayerModalContextProvider>
                </ToastProvider>
              </KeyboardProvider>
            </ModalContextProvider>
          </BusinessUIProviderSwitch>
        </opened.ReduxStoreProvider>
      </NavigationContainer>
    )
  );
};
