import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { PortalHost } from '@gorhom/portal';
import { ThemeProvider } from '@component-factory/base';
import { AurelleDark, Aurelle } from '@component-factory/theme-aurelle';
import { Solenne, SolenneDark } from '@component-factory/theme-solenne';
import { i18nQX, i18nTVQ } from '@vantor/app/translations';
import { Suspense } from 'react';
import { I18nextProvider } from 'react-i18next';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { galleryStyles } from './galleryStyles.ts';
import { pages, sections } from './pages.ts';

// Under its own name the dark look would draw the second brand's variants.
const aurelleDark = { ...AurelleDark, themeName: 'Aurelle' as const };

const THEMES = {
  Aurelle: () => Aurelle,
  AurelleDark: () => aurelleDark,
  Solenne: () => Solenne,
  SolenneDark: () => SolenneDark,
};
type ThemeKey = keyof typeof THEMES;
const LABELS: Record<ThemeKey, string> = {
  Aurelle: 'Orvalis',
  AurelleDark: 'Orvalis, dark',
  Solenne: 'ZevurOziz',
  SolenneDark: 'ZevurOziz, dark',
};
const LOCALE = { default: 'pt-BR', overrides: { currency: 'pt-BR', date: 'pt-BR' } };

const isTheme = (name: string | null): name is ThemeKey => name !== null && name in THEMES;

const Stage = ({ name, themeKey }: { name: string; themeKey: ThemeKey }) => {
  const theme = THEMES[themeKey]();
  const page = pages.find((known) => known.name === name);
  const background = themeKey.endsWith('Dark') ? theme.colorPalette.color_01[500] : theme.colorPalette.color_01[60];
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <SafeAreaProvider>
        <ThemeProvider theme={theme} locale={LOCALE}>
          <I18nextProvider i18n={(themeKey.startsWith('Solenne') ? i18nQX : i18nTVQ).i18n}>
            <ActionSheetProvider>
              <BottomSheetModalProvider>
                <PortalHost name="root" />
                <div className="stage" data-testid="stage" style={{ background }}>
                  <Suspense>{page ? <page.Page /> : `There is no page "${name}".`}</Suspense>
                </div>
              </BottomSheetModalProvider>
            </ActionSheetProvider>
          </I18nextProvider>
        </ThemeProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
};

const showWhenCurrent = (link: HTMLAnchorElement | null) => {
  if (link?.ariaCurrent === 'true') link.scrollIntoView({ block: 'nearest', inline: 'center' });
};

const inWords = (name: string) => name.replaceAll('-', ' ');

/** `/gallery?page=icons&theme=SolenneDark`: one page in one look. */
export const Gallery = () => {
  const query = new URLSearchParams(location.search);
  const asked = query.get('theme');
  const themeKey = isTheme(asked) ? asked : 'Aurelle';
  const name = query.get('page') ?? pages[0]?.name ?? '';
  const link = (page: string, theme: string) => `/gallery?${new URLSearchParams({ page, theme }).toString()}`;
  return (
    <main className="gallery">
      <style>{galleryStyles}</style>
      <nav>
        <a href="/">The phone</a>
        <h2>look</h2>
        {Object.entries(LABELS).map(([key, label]) => (
          <a key={key} href={link(name, key)} aria-current={key === themeKey}>
            {label}
          </a>
        ))}
        {sections.map(([section, members]) => (
          <section key={section}>
            <h2>{inWords(section)}</h2>
            {members.map((page) => (
              <a key={page.name} ref={showWhenCurrent} href={link(page.name, themeKey)} aria-current={page.name === name}>
                {inWords(page.name)}
              </a>
            ))}
          </section>
        ))}
      </nav>
      <Stage name={name} themeKey={themeKey} />
    </main>
  );
};
