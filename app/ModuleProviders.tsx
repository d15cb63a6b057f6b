import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { LayerHost, ThemeProvider } from '@component-factory/base';
import { ToastProvider } from '@component-factory/components';
import { Aurelle } from '@component-factory/theme-aurelle';
import { Solenne } from '@component-factory/theme-solenne';
import { NavigationContainer } from '@react-navigation/native';
import { BusinessUIProviderSwitch } from '@vantor/business-kit';
import { Company, Environment } from '@vantor/core/config';
import { LoaderContainer, ModalContextProvider, MultiLayerModalContextProvider, MultiLayerProvider } from '@vantor/core/screen-kit';
import { type ComponentType, type ReactNode, useMemo } from 'react';
import { I18nextProvider } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AppErrorBoundary } from './errors/AppErrorBoundary.tsx';
import { FlowErrorModal } from './errors/FlowErrorModal.tsx';
import type { NativeLaunchProps } from './launch.ts';
import { i18nQX, i18nTVQ } from './translations/index.ts';

const { RN_DEBUG, MOCK_LANGUAGE, MOCK_COMPANY } = Environment;

interface ModuleProvidersProps extends Pick<NativeLaunchProps, 'userInfo' | 'flow'> {
  StoreProvider: ComponentType<{ children: ReactNode }>;
  children: ReactNode;
}

/** All that a flow has around it, in the customer's brand and language. */
export const ModuleProviders = ({ userInfo, flow, StoreProvider, children }: ModuleProvidersProps) => {
  const language = (RN_DEBUG && MOCK_LANGUAGE) || userInfo?.language;
  const date = language === 'PT' ? 'pt-BR' : 'en-US';
  const locale = useMemo(() => ({ default: date, overrides: { currency: 'pt-BR', date } }), [date]);
  const isSecondBrand = ((RN_DEBUG && MOCK_COMPANY) || userInfo?.company) === Company.QX;
  return (
    <I18nextProvider i18n={(isSecondBrand ? i18nQX : i18nTVQ).i18n}>
      <GestureHandlerRootView style={styles.container}>
        <NavigationContainer>
          <StoreProvider>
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
                            <ActionSheetProvider>{children}</ActionSheetProvider>
                            <LoaderContainer />
                          </ToastProvider>
                        </KeyboardProvider>
                      </AppErrorBoundary>
                    </MultiLayerProvider>
                  </ModalContextProvider>
                </BusinessUIProviderSwitch>
              </ThemeProvider>
            </SafeAreaProvider>
          </StoreProvider>
        </NavigationContainer>
      </GestureHandlerRootView>
    </I18nextProvider>
  );
};

/** The layers that a flow's pages open above themselves. */
export const PageLayers = ({ children }: { children: ReactNode }) => (
  <MultiLayerModalContextProvider>
    <BottomSheetModalProvider>
      <LayerHost>{children}</LayerHost>
    </BottomSheetModalProvider>
  </MultiLayerModalContextProvider>
);

const styles = StyleSheet.create({ container: { flex: 1 } });
