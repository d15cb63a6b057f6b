import { ThemeProvider } from '@component-factory/base';
import { Aurelle } from '@component-factory/theme-aurelle';
import { NativeModuleTestPage } from '@vantor/core/screen-kit/bridge-test';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Root } from '../app/Root.tsx';
import { mountUntil } from './mount.tsx';
import type { Benchmark } from './types.ts';

const LOCALE = { default: 'pt-BR', overrides: { currency: 'pt-BR', date: 'pt-BR' } };
const user = { alias: 'customer1', company: 'TVQ', language: 'PT', sessionId: 'session' };
/** One of the first rows: the last in sight come with another frame, for which some browsers wait. */
const AWAITED = 'authenticate';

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
    subject: mountUntil(Module, AWAITED),
    baseline: mountUntil(Screen, AWAITED),
    atMost: 4.5, // some 4 ms more, whatever the screen
  },
];
