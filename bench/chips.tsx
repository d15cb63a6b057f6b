import { ThemeProvider } from '@component-factory/base';
import { Chip } from '@component-factory/components';
import { Aurelle } from '@component-factory/theme-aurelle';
import { Chip as PaperChip, PaperProvider } from 'react-native-paper';
import { mount } from './mount.tsx';
import type { Benchmark } from './types.ts';

const CHIPS = Array.from({ length: 200 }, (_, index) => `Category ${index}`);
const LOCALE = { default: 'pt-BR', overrides: { currency: 'pt-BR', date: 'pt-BR' } };
const press = () => {};

const Chips = () => (
  <ThemeProvider theme={Aurelle} locale={LOCALE}>
    {CHIPS.map((label, index) => (
      <Chip key={label} label={label} selected={index % 2 === 0} onPress={press} />
    ))}
  </ThemeProvider>
);

const PaperChips = () => (
  <PaperProvider>
    {CHIPS.map((label, index) => (
      <PaperChip key={label} selected={index % 2 === 0} showSelectedCheck={false} onPress={press}>
        {label}
      </PaperChip>
    ))}
  </PaperProvider>
);

export const benchmarks: Benchmark[] = [
  { title: 'Mount 200 chips (as react-native-paper)', subject: mount(Chips), baseline: mount(PaperChips), atMost: 1 },
];
