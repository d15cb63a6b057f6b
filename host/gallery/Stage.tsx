import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { type DesignSystemTheme, LayerHost, ThemeProvider } from '@component-factory/base';
import { Aurelle, AurelleDark } from '@component-factory/theme-aurelle';
import { Solenne, SolenneDark } from '@component-factory/theme-solenne';
import { i18nQX, i18nTVQ } from '@vantor/app/translations';
import { type CSSProperties, Fragment, lazy, Suspense } from 'react';
import { I18nextProvider } from 'react-i18next';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { pages } from './pages.ts';
import type { Look, View } from './view.ts';

/** A dark look stands on its dark surface, where texts are light unless they say otherwise. */
const onDark = ({ defaultProps, ...look }: DesignSystemTheme): DesignSystemTheme => {
  const { colorToken } = defaultProps.colorPalette.dark;
  return { ...look, defaultProps: { ...defaultProps, typography: { ...defaultProps.typography, colorToken } } };
};

const THEMES: Readonly<Record<Look, () => DesignSystemTheme>> = {
  Aurelle: () => Aurelle,
  AurelleDark: () => onDark({ ...AurelleDark, themeName: 'Aurelle' }), // under its own name it would draw the second brand's variants
  Solenne: () => Solenne,
  SolenneDark: () => onDark(SolenneDark),
};

/** The design system knows neither store nor screens. */
const DESIGN_SYSTEM = new Set(['components', 'kit', 'theme']);
const CustomerApp = lazy(async () => ({ default: (await import('./CustomerApp.tsx')).CustomerApp }));

const isFramed = window.parent !== window;
const STAGE: CSSProperties = {
  position: 'relative',
  boxSizing: 'border-box',
  width: '100%',
  height: '100%',
  overflow: 'auto',
  padding: isFramed ? '48px 16px 32px' : 16,
};

/** One page of the gallery in one look. */
export const Stage = ({ page: name, theme: look, language }: View) => {
  const theme = THEMES[look]();
  const page = pages.find((known) => known.name === name);
  const { i18n } = look.startsWith('Solenne') ? i18nQX : i18nTVQ;
  if (i18n.language !== language.toLowerCase()) void i18n.changeLanguage(language.toLowerCase());
  const date = language === 'PT' ? 'pt-BR' : 'en-US';
  const { backgroundColor } = theme.defaultProps.colorPalette[look.endsWith('Dark') ? 'dark' : 'light'];
  const Surroundings = !page || DESIGN_SYSTEM.has(page.section) ? Fragment : CustomerApp;
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <SafeAreaProvider>
        <ThemeProvider theme={theme} locale={{ default: date, overrides: { currency: 'pt-BR', date } }}>
          <I18nextProvider i18n={i18n}>
            <ActionSheetProvider>
              <Suspense>
                <Surroundings>
                  <BottomSheetModalProvider>
                    <LayerHost>
                      <div data-testid="stage" style={{ ...STAGE, background: String(backgroundColor) }}>
                        {page ? <page.Page /> : `There is no page "${name}".`}
                      </div>
                    </LayerHost>
                  </BottomSheetModalProvider>
                </Surroundings>
              </Suspense>
            </ActionSheetProvider>
          </I18nextProvider>
        </ThemeProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
};
