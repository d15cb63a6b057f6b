import { Box, type ShadowName, withTheme, type WithTheme } from '@component-factory/base';
import { ComposedElement } from '#composed-element/index.ts';
import { type DrawerContextValue, useDrawerContext } from './DrawerContext.ts';

export type DrawerHandleProps = Pick<DrawerContextValue, 'handle'> & { handleShadow?: ShadowName };

const Handle = ({ theme: { drawer }, handleShadow, ...own }: DrawerHandleProps & { theme: WithTheme<'drawer'> }) => {
  const { handle = 'none' } = useDrawerContext(own);
  const source = handle === 'none' || handle === 'empty' ? undefined : drawer.handle[handle].icon;
  return (
    <Box styles={{ width: '100%', justifyContent: 'center', zIndex: 1 }} sx={handleShadow && { shadow: handleShadow }}>
      {source && <ComposedElement icon={{ source }} fill={drawer.defaults.handleFill} />}
    </Box>
  );
};

/** The strip with the glyph that shows how a drawer is pulled. */
export const DrawerHandle = Object.assign(withTheme('drawer')(Handle), { displayName: 'DrawerHandle' });
