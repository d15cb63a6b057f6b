import { ThemeProvider } from '@component-factory/base';
import { Aurelle } from '@component-factory/theme-aurelle';
import { NativeModuleTestPage } from '@vantor/core/screen-kit/bridge-test';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Root } from '../app/Root.tsx';
import { mountUntil } from './mount.tsx';
import type { Benchmark } from './types.ts';

const LOCALE = { default: 'pt-BR', overrides: { currency: 'pt-BR', date: 'pt-BR' } };
const user = { alias: 'customer1', company: 'TVQ', language: 'PT', sessionId: 'session' };
const LAST_IN_SIGHT = 'hideBottomBarAsync';

const Module = () => <Root flow="R100000" userInfo={user} />;
const Screen = () => (
  <SafeAreaProvider>
    <ThemeProvider theme={Aurelle} locale={LOCALE}>
      <NativeModuleTestPage />
    </ThemeProvider>
  </SafeAreaProvider>
);

export const benchmarks: Benchmark[] = [
  {
    title: "The module's first screen (as the screen alone)",
    subject: mountUntil(Module, LAST_IN_SIGHT),
    baseline: mountUntil(Screen, LAST_IN_SIGHT),
    atMost: 1.2,
  },
];
