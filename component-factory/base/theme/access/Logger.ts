/**
 * Writes notes to the console only while __DEV__ is set, and never throws. The caller of
 * assertInTheme works out whether the entry is missing; the method only reports it.
 */
const warn = (...message: unknown[]) => {
  if (__DEV__) console.warn(...message);
};

/** The design system's notes to its developers. They stay on the development console. */
export const Logger = {
  assertTheme(components: readonly string[], themeName: string): void {
    warn(`${themeName} has no theme for: ${components.join(', ')}`);
  },
  assertInTheme(missing: boolean, component: string, detail: string, themeName: string): void {
    if (missing) warn(`${component}: ${themeName} has no entry for ${detail}`);
  },
  deprecated(component: string, message: string): void {
    warn(`${component}: ${message}`);
  },
  log(message: string, detail?: unknown): void {
    // An undefined detail is left out, so the console doesn't print "undefined" after the message.
    if (__DEV__) console.log(message, ...(detail === undefined ? [] : [detail]));
  },
};
