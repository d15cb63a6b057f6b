import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { PortalHost } from '@gorhom/portal';
import { ThemeProvider } from '@component-factory/base';
import { ToastProvider } from '@component-factory/components';
import { Aurelle } from '@component-factory/theme-aurelle';
import { Solenne } from '@component-factory/theme-solenne';
import { NavigationContainer } from '@react-navigation/native';
import { BusinessUIProviderSwitch } from '@vantor/business-kit';
import { Company, Environment } from '@vantor/core/config';
import { Logger } from '@vantor/core/logging';
import { LoaderContainer, ModalContextProvider, MultiLayerModalContextProvider, MultiLayerProvider } from '@vantor/core/screen-kit';
import { useEffect, useMemo } from 'react';
import { I18nextProvider } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AppErrorBoundary } from './errors/AppErrorBoundary.tsx';
import { FlowErrorModal } from './errors/FlowErrorModal.tsx';
import { FlowDictionary } from './flows/FlowDictionary.tsx';
import type { NativeLaunchProps } from './launch.ts';
import { AppNativeSession } from './session/AppNativeSession.tsx';
import { logLaunch } from './session/logLaunch.ts';
import { useReduxStore } from './store/useReduxStore.ts';
import { i18nQX, i18nTVQ } from './translations/index.ts';

const { RN_DEBUG, MOCK_LANGUAGE, MOCK_COMPANY, INITIAL_FLOW } = Environment;

/** A flow with all that surrounds it, for one customer. */
export const CustomerModule = (launch: NativeLaunchProps) => {
  const flow = launch.flow || INITIAL_FLOW;
  const ReduxStoreProvider = useReduxStore()?.ReduxStoreProvider;

  const language = (RN_DEBUG && MOCK_LANGUAGE) || launch.userInfo?.language;
  const date = language === 'PT' ? 'pt-BR' : 'en-US';
  const locale = useMemo(() => ({ default: date, overrides: { currency: 'pt-BR', date } }), [date]);
  const isSecondBrand = ((RN_DEBUG && MOCK_COMPANY) || launch.userInfo?.company) === Company.QX;

  useEffect(() => Logger.setAppProps(launch), [launch]);
  useEffect(() => logLaunch({ ...launch, flow }), [launch, flow]);

  if (!ReduxStoreProvider) return null;
  return (
    <I18nextProvider i18n={(isSecondBrand ? i18nQX : i18nTVQ).i18n}>
      <GestureHandlerRootView style={styles.container}>
        <NavigationContainer>
          <ReduxStoreProvider>
            <SafeAreaProvider>
              <ThemeProvider theme={isSecondBrand ? Solenne : Aurelle} locale={locale}>
                <BusinessUIProviderSwitch>
                  <ModalContextProvider>
                    <MultiLayerProvider>
                      <AppErrorBoundary
                        renderErrorModal={(error, close) => <FlowErrorModal flow={flow} error={error} onCloseModal={close} />}
                      >
                        <KeyboardProvider statusBarTranslucent navigationBarTranslucent={false} preserveEdgeToEdge={false}>
                          <ToastProvider>
                            <ActionSheetProvider>
                              <AppNativeSession {...launch} flow={flow}>
                                <MultiLayerModalContextProvider>
                                  <BottomSheetModalProvider>
                                    <PortalHost name="root" />
                                    <FlowDictionary flow={flow} additionalProps={launch.additionalProps} />
                                  </BottomSheetModalProvider>
                                </MultiLayerModalContextProvider>
                              </AppNativeSession>
                            </ActionSheetProvider>
                            <LoaderContainer />
                          </ToastProvider>
                        </KeyboardProvider>
                      </AppErrorBoundary>
                    </MultiLayerProvider>
                  </ModalContextProvider>
                </BusinessUIProviderSwitch>
              </ThemeProvider>
            </SafeAreaProvider>
          </ReduxStoreProvider>
        </NavigationContainer>
      </GestureHandlerRootView>
    </I18nextProvider>
  );
};

const styles = StyleSheet.create({ container: { flex: 1 } });
