import { withTheme, type WithTheme } from '@component-factory/base';
import type { ComponentType } from 'react';
import { Typography } from '#typography/index.ts';

const Missing = () => <Typography>Alert theme missing</Typography>;

/** Hands a part the alert's record, and names it. */
export const withAlertTheme = <P extends { theme: WithTheme<'alert'> }>(displayName: string, Component: ComponentType<P>) =>
  Object.assign(withTheme('alert')(Component, Missing), { displayName });
