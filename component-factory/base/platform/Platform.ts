import { system } from './system';

type PlatformName = 'native' | 'web' | 'android' | 'ios';
type Choices<T> = { web?: T; native?: T; ios?: T; android?: T; default?: T };

const is = (name: PlatformName): boolean => name === 'native' || name === system.os;

/** The entry of this system, else of phones in general, else the default. */
function select<T>(choices: Choices<T> & { default: T }): T;
function select<T>(choices: Choices<T>): T | undefined;
function select<T>(choices: Choices<T>): T | undefined {
  if (system.os in choices) return choices[system.os];
  return 'native' in choices ? choices.native : choices.default;
}

/** The platform as components see it: always a phone. */
export const Platform = Object.assign(() => ({ isTouchCapable: () => true }), {
  is,
  select,
  /** The API level on Android, the system's main version on iOS. */
  version: system.version,
  /** The key of a style record's web-only entries for a touched element. */
  touchPseudoClass: '&:active',
});
