import {
  Box,
  type BoxProps,
  type NativeStyle,
  number,
  type SxRecord,
  useDevice,
  useScreenDimensions,
  withTheme,
  type WithTheme,
} from '@component-factory/base';
import type { ReactNode } from 'react';
import { type DrawerContextValue, DrawerProvider, useDrawerContext } from './DrawerContext.ts';
import { SIDES } from './sides.ts';

export type DrawerCardProps = Pick<DrawerContextValue, 'position' | 'appearance' | 'spacing' | 'handle' | 'borderRadius'> & {
  /** As large as its content; else it reaches on behind the edge of the screen, for a drawer that swings. */
  wrap?: boolean;
  /** Its look while the drawer is seen. */
  sx?: SxRecord;
  /** Told the size of its content. */
  onLayoutChanged?: BoxProps['onLayoutChanged'];
  children?: ReactNode;
};

const Card = ({
  theme: { drawer },
  wrap = false,
  sx,
  onLayoutChanged,
  children,
  ...own
}: DrawerCardProps & { theme: WithTheme<'drawer'> }) => {
  const { defaults } = drawer;
  const { deviceFamily } = useDevice();
  const { width, height } = useScreenDimensions();
  const context = useDrawerContext(own);
  const { position = defaults.position, appearance = defaults.appearance, spacing = defaults.spacing[deviceFamily] } = context;
  const { handle = 'none', visible, borderRadius = defaults.borderRadius[deviceFamily] } = context;
  const { extent, flexDirection, corners } = SIDES[position];
  const isUpright = extent === 'height';

  const radius = borderRadius === 'none' ? 0 : drawer.borderRadius[borderRadius];
  const rounded: NativeStyle = Object.fromEntries(corners.map((corner) => [corner, radius]));
  const bg = drawer.appearances[appearance]?.backgroundColor ?? defaults.backgroundColor;
  const room = isUpright ? { width, height: height * 3 } : { width, height };
  return (
    <Box sx={{ bg, ...(visible && (sx ?? { shadow: defaults.shadow })) }} style={rounded}>
      <Box
        sx={{ bg }}
        styles={{ flexDirection, overflow: 'hidden', justifyContent: position === 'top' ? 'flex-end' : 'flex-start' }}
        style={[rounded, wrap ? { width: isUpright ? width : undefined } : room]}
      >
        <Box
          styles={{
            flexDirection: 'column',
            [isUpright ? 'width' : 'height']: '100%',
            paddingTop: handle === 'none' ? 0 : number(drawer.spacings[spacing].paddingTop),
          }}
          onLayoutChanged={onLayoutChanged}
        >
          <DrawerProvider value={{ ...context, position, appearance, spacing, handle, borderRadius }}>{children}</DrawerProvider>
        </Box>
      </Box>
    </Box>
  );
};

/** The coloured card that a drawer moves. */
export const DrawerCard = Object.assign(withTheme('drawer')(Card), { displayName: 'DrawerCard' });
