import { mapValues } from 'es-toolkit';
import type { ComponentType } from 'react';
import type { Pages } from './FlowNavigation.ts';

/** Pages by the names of their components, each loaded when it is asked for. */
export const namePages = <ParamList, Name extends string>(pages: Pages<ParamList>, routes: Readonly<Record<Name, keyof ParamList>>) =>
  Object.defineProperties(
    {} as Readonly<Record<Name, ComponentType | undefined>>,
    mapValues(routes, (route: keyof ParamList) => ({ enumerable: true, get: () => pages[route]?.() })),
  );
