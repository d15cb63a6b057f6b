import { type DesignSystemTheme, ThemeProvider } from '@component-factory/base';
import { Aurelle, AurelleDark } from '@component-factory/theme-aurelle';
import { Solenne } from '@component-factory/theme-solenne';
import { render, screen } from '@testing-library/react-native';
import { I18nextProvider, useTranslation } from 'react-i18next';
import { Text } from 'react-native';
import { i18nQx } from './i18nQx.ts';
import { i18nTvq } from './i18nTvq.ts';
import { useSetupI18n } from './useSetupI18n.ts';

const Title = () => <Text>{useTranslation().t('authenticatorBlock.sms.title', { labelToDisplay: '912 345 678' })}</Text>;
const Kit = () => (
  <I18nextProvider i18n={useSetupI18n({ i18nTvq, i18nQx }).i18n}>
    <Title />
  </I18nextProvider>
);

test.each<[string, DesignSystemTheme, string, string]>([
  ['the first brand', Aurelle, 'pt-BR', 'Código de Autorização'],
  ['the first brand in English', Aurelle, 'en-US', 'Authorization Code'],
  ['the first brand in the dark', AurelleDark, 'pt-BR', 'Código de Autorização'],
  ['the second brand', Solenne, 'pt-BR', 'Indique o código de autorização enviado para o 912 345 678'],
  ['the second brand in English', Solenne, 'en-US', 'Enter the authorization code sent to 912 345 678'],
])('%s titles the code entry in its own words', async (_, theme, locale, title) => {
  await render(
    <ThemeProvider theme={theme} locale={{ default: locale, overrides: { currency: 'pt-BR', date: locale } }}>
      <Kit />
    </ThemeProvider>,
  );
  expect(screen.getByText(title)).toBeOnTheScreen();
});
