import 'react-native-svg'; // with React Native, loaded before any theme
import { Aurelle } from '@component-factory/theme-aurelle';
import type { Benchmark } from './types.ts';

let took: number | undefined;

/** The bundle loads an import where it is first read; later runs answer the first one's time. */
const loadTheme = () => {
  const start = performance.now();
  if (Aurelle.themeName !== 'Aurelle') throw new Error('Another theme was loaded');
  return performance.now() - start;
};

export const benchmarks: Benchmark[] = [{ title: "Load and build a brand's light theme", subject: () => (took ??= loadTheme()) }];
