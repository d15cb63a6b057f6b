import { ThemeProvider } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { Aurelle } from '@component-factory/theme-aurelle';
import { StyleSheet, Text } from 'react-native';
import { drawAgain, mount } from './mount.tsx';
import type { Benchmark } from './types.ts';

const AMOUNTS = Array.from({ length: 1000 }, (_, index) => `${index},00 €`);
const LOCALE = { default: 'pt-BR', overrides: { currency: 'pt-BR', date: 'pt-BR' } };

const Texts = () => (
  <ThemeProvider theme={Aurelle} locale={LOCALE}>
    {AMOUNTS.map((amount) => (
      <Typography key={amount} appearance="body-100-04" colorToken="secondary-light" numberOfLines={1} styles={{ marginTop: '4px' }}>
        {amount}
      </Typography>
    ))}
  </ThemeProvider>
);

const { look } = StyleSheet.create({
  look: { marginTop: 4, fontFamily: 'Montserrat-Bold', fontWeight: 'normal', fontSize: 14, lineHeight: 20, color: '#5B6572' },
});

const PlainTexts = () => (
  <>
    {AMOUNTS.map((amount) => (
      <Text key={amount} style={look} numberOfLines={1}>
        {amount}
      </Text>
    ))}
  </>
);

export const benchmarks: Benchmark[] = [
  { title: 'Mount 1,000 texts (as plain ones)', subject: mount(Texts), baseline: mount(PlainTexts), atMost: 2.5 },
  { title: 'Draw 1,000 texts again (as plain ones)', subject: drawAgain(Texts), baseline: drawAgain(PlainTexts), atMost: 2.5 },
];
