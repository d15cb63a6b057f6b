import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { tellPanel } from './report.ts';

const watched = new WeakSet<object>();
const watch = (container: NavigationContainerRef<ParamListBase>) => {
  if (watched.has(container)) return;
  watched.add(container);
  container.addListener('state', () => {
    const page = container.getCurrentRoute()?.name;
    if (page === undefined) return;
    document.title = page; // the library does so too, but before it knows the first page
    tellPanel({ page });
  });
};

/** Tells which page of the module is in front. React Navigation hands its containers to developers' tools through this global. */
export const watchPages = (): void => {
  Object.defineProperty(globalThis, 'REACT_NAVIGATION_DEVTOOLS', { get: () => ({ set: watch }), set() {} });
};
