import type { Root } from 'react-dom/client';
import { AppRegistry } from 'react-native';
import type { Launch } from '../launch.ts';
import { hostScreen } from './hostScreen.ts';
import { launchProps } from './launchProps.ts';
import { lifecycle } from './lifecycle.ts';
import { report, tellPanel } from './report.ts';

interface ModuleScreen {
  launch: Launch;
  element: HTMLElement;
  root: Root;
}

/** Whoever the last one was opened for. */
let signedIn: Launch | undefined;
/** The lowest first. */
let screens: readonly ModuleScreen[] = [];
const change = (next: readonly ModuleScreen[]) => {
  screens = next;
  tellPanel({ screens: next.map(({ launch: { flow, alias } }) => ({ flow, alias })) });
};

const run = (launch: Launch): ModuleScreen => {
  const element = document.createElement('div');
  element.style.cssText = 'position: absolute; inset: 0; display: flex';
  document.getElementById('root')?.append(element);
  const parameters = { rootTag: element as never, initialProps: launchProps(launch) };
  const root: unknown = AppRegistry.runApplication('OrvalistvqVantor', parameters);
  return { launch, element, root: root as Root };
};

/** The screens of the bank's app that hold the module. */
export const moduleScreens = {
  signedIn: () => signedIn,

  /** Above the others. */
  open: (launch: Launch): void => {
    signedIn = launch;
    if (screens.length > 0) lifecycle.emit('RNLifecycleWillDisappear');
    else hostScreen.show();
    change([...screens, run(launch)]);
    if (screens.length > 1) lifecycle.emit('RNLifecycleWillAppear');
  },

  /** Takes the uppermost away, with what it hands back. */
  close: (details?: string): void => {
    const closed = screens.at(-1);
    if (!closed) return;
    report('Module closed', details);
    lifecycle.emit('RNLifecycleWillDisappear');
    lifecycle.emit('RNLifecycleWillDestroy');
    change(screens.slice(0, -1));
    // The module may be drawing as it asks for this.
    setTimeout(() => {
      closed.root.unmount();
      closed.element.remove();
    });
    if (screens.length > 0) lifecycle.emit('RNLifecycleWillAppear');
    else hostScreen.show({ kind: 'closed', details });
  },
};
