/** A screen of the bank's own app that covers the module's. */
export type HostScreen =
  | { kind: 'screen'; title: string; details?: string }
  | { kind: 'closed'; details?: string }
  | { kind: 'message'; text: string; done: () => void }
  | { kind: 'authentication'; done: (confirmed: boolean) => void }
  | { kind: 'picture'; offersDefault: boolean; done: (picture?: string) => void };

type Listener = () => void;
let screen: HostScreen | undefined;
const listeners = new Set<Listener>();

export const hostScreen = {
  current: () => screen,
  show: (next?: HostScreen): void => {
    screen = next;
    for (const listener of listeners) listener();
  },
  subscribe: (listener: Listener) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
