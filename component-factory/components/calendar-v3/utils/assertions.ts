/**
 * Stop with an error as soon as a calendar's state or the source of its marks is missing; a falsy
 * value counts as missing.
 */
export function assertSourceState(state: unknown): void {
  if (!state) throw new Error('🚨 You probably forgot to use the useCalendarStateFn to interface with CalendarV3 components.');
}

export function assertStateFnInjectionSource(source: unknown): void {
  if (!source) throw new Error('🚨 You probably forgot to pass the the second arg to the useCalendarStateFn.');
}
