/*
 * Logs the deprecation when a component is wrapped, not when it renders, and returns that same
 * component with its display name fixed.
 */
import type { ComponentType } from 'react';
import { Logger } from './Logger.ts';

export const withDeprecated = <C extends ComponentType<never>>(name: string, Component: C): C => {
  Logger.deprecated(name, 'This component is deprecated and will be removed in future releases.');
  return Object.defineProperty(Component, 'displayName', { value: `Deprecated(${name})`, writable: false, configurable: false });
};
