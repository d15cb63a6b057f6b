/*
 * Puts a header's content on the themed background of its variant, with a shadow if asked for.
 */
import { Box, type StyleRecord } from '@component-factory/base';
import type { ReactNode } from 'react';
import type { HeaderVariant } from './types.ts';
import { useHeaderTitleTheme } from './useHeaderTitleTheme.ts';

type HeaderContainerProps = {
  variant?: HeaderVariant;
  disableBackground?: boolean;
  enableShadow?: boolean;
  additionalStyles?: StyleRecord;
  children?: ReactNode;
};

/** As wide as its parent and as high as its content. */
export const HeaderContainer = ({
  variant = 'light',
  disableBackground = false,
  enableShadow = false,
  additionalStyles,
  children,
}: HeaderContainerProps) => {
  const { container, containerShadow } = useHeaderTitleTheme()[variant];
  // Order matters: additionalStyles may override the theme and the shadow, but width, direction
  // and background are set after them, so a background given there has no effect.
  return (
    <Box
      styles={{
        ...container,
        ...(enableShadow && containerShadow),
        ...additionalStyles,
        width: '100%',
        flexDirection: 'column',
        backgroundColor: disableBackground ? 'transparent' : container.backgroundColor,
      }}
    >
      {children}
    </Box>
  );
};
