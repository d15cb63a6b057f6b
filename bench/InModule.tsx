import { ThemeProvider } from '@component-factory/base';
import { ToastProvider } from '@component-factory/components';
import { Aurelle } from '@component-factory/theme-aurelle';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { i18nTVQ } from '@vantor/app/translations';
import { ModalContextProvider, MultiLayerModalContextProvider } from '@vantor/core/screen-kit';
import type { ComponentType } from 'react';
import { I18nextProvider } from 'react-i18next';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { Store } from 'redux';

const LOCALE = { default: 'pt-BR', overrides: { currency: 'pt-BR', date: 'pt-BR' } };
const { Navigator, Screen } = createNativeStackNavigator();

/** A page with all that the module has around its pages, over a store of its own. */
export const InModule = ({ store, page }: { store: Store; page: ComponentType }) => (
  <GestureHandlerRootView style={{ flex: 1 }}>
    <SafeAreaProvider>
      <ThemeProvider theme={Aurelle} locale={LOCALE}>
        <I18nextProvider i18n={i18nTVQ.i18n}>
          <NavigationContainer>
            <Provider store={store}>
              <ModalContextProvider>
                <ToastProvider>
                  <MultiLayerModalContextProvider>
                    <Navigator screenOptions={{ headerShown: false }}>
                      <Screen name="page" component={page} />
                    </Navigator>
                  </MultiLayerModalContextProvider>
                </ToastProvider>
              </ModalContextProvider>
            </Provider>
          </NavigationContainer>
        </I18nextProvider>
      </ThemeProvider>
    </SafeAreaProvider>
  </GestureHandlerRootView>
);
