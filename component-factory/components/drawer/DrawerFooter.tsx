import { Box, number, withTheme, type WithTheme } from '@component-factory/base';
import type { ReactNode } from 'react';
import { type DrawerContextValue, useDrawerContext } from './DrawerContext.ts';

export type DrawerFooterProps = Pick<DrawerContextValue, 'appearance' | 'spacing' | 'position'> & {
  shadow?: boolean;
  children?: ReactNode;
};

const Footer = ({ theme: { drawer }, shadow = false, children, ...own }: DrawerFooterProps & { theme: WithTheme<'drawer'> }) => {
  const { defaults } = drawer;
  const { appearance = defaults.appearance, spacing = 'none', position = defaults.position } = useDrawerContext(own);
  const height = number(spacing === 'none' ? defaults.spacings.paddingBottom : drawer.spacings[spacing].paddingTop);
  return (
    <Box
      sx={{ bg: drawer.appearances[appearance]?.backgroundColor ?? defaults.backgroundColor, ...(shadow && { shadow: defaults.shadow }) }}
      styles={{ height, width: position === 'bottom' ? '100%' : 'auto' }}
    >
      {children}
    </Box>
  );
};

/** A strip under the content. */
export const DrawerFooter = Object.assign(withTheme('drawer')(Footer), { displayName: 'DrawerFooter' });
