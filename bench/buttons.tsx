import { ThemeProvider } from '@component-factory/base';
import { Button, IconButton } from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';
import { Aurelle } from '@component-factory/theme-aurelle';
import { Button as PaperButton, PaperProvider } from 'react-native-paper';
import { mount } from './mount.tsx';
import type { Benchmark } from './types.ts';

const BUTTONS = Array.from({ length: 200 }, (_, index) => `Transfer ${index}`);
const LOCALE = { default: 'pt-BR', overrides: { currency: 'pt-BR', date: 'pt-BR' } };
const press = () => {};

const Buttons = () => (
  <ThemeProvider theme={Aurelle} locale={LOCALE}>
    {BUTTONS.map((label) => (
      <Button key={label} size="large" onPress={press}>
        {label}
      </Button>
    ))}
  </ThemeProvider>
);

const IconButtons = () => (
  <ThemeProvider theme={Aurelle} locale={LOCALE}>
    {BUTTONS.map((label) => (
      <IconButton key={label} iconSource={AurelleIconSet.Calendar.Outline} accessibility={{ accessibilityLabel: label }} onPress={press} />
    ))}
  </ThemeProvider>
);

const PaperButtons = () => (
  <PaperProvider>
    {BUTTONS.map((label) => (
      <PaperButton key={label} mode="contained" onPress={press}>
        {label}
      </PaperButton>
    ))}
  </PaperProvider>
);

export const benchmarks: Benchmark[] = [
  { title: 'Mount 200 buttons (as react-native-paper)', subject: mount(Buttons), baseline: mount(PaperButtons), atMost: 1 },
  { title: 'Mount 200 icon buttons (as text buttons)', subject: mount(IconButtons), baseline: mount(Buttons), atMost: 1.5 },
];
