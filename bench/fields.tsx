import { ThemeProvider } from '@component-factory/base';
import { InputField } from '@component-factory/components';
import { Aurelle } from '@component-factory/theme-aurelle';
import { PaperProvider, TextInput } from 'react-native-paper';
import { mount } from './mount.tsx';
import type { Benchmark } from './types.ts';

const FIELDS = Array.from({ length: 100 }, (_, index) => `Vault ${index}`);
const LOCALE = { default: 'pt-BR', overrides: { currency: 'pt-BR', date: 'pt-BR' } };

const Fields = () => (
  <ThemeProvider theme={Aurelle} locale={LOCALE}>
    {FIELDS.map((label) => (
      <InputField key={label} label={label} defaultValue="Rainy days" />
    ))}
  </ThemeProvider>
);

const PaperFields = () => (
  <PaperProvider>
    {FIELDS.map((label) => (
      <TextInput key={label} mode="outlined" label={label} defaultValue="Rainy days" />
    ))}
  </PaperProvider>
);

export const benchmarks: Benchmark[] = [
  { title: 'Mount 100 text fields (as react-native-paper)', subject: mount(Fields), baseline: mount(PaperFields), atMost: 1 },
];
