import { Box, useElementSize, useScreenDimensions } from '@component-factory/base';
import { SegmentedControl, type SegmentedControlProps } from '@component-factory/components';
import { useAuthenticatorBlockTheme } from '#theme/BusinessUIProvider.tsx';
import { parseAlign } from './parseAlign.ts';
import type { AuthenticatorLayout } from './types.ts';
import { useArrangement } from './useArrangement.ts';

type AuthenticatorSegmentedControlProps = AuthenticatorLayout & Pick<SegmentedControlProps, 'items' | 'itemActiveIndex'>;

/** Switches between two ways to authenticate. */
export const AuthenticatorSegmentedControl = ({ items, itemActiveIndex, ...layout }: AuthenticatorSegmentedControlProps) => {
  const { component, container } = useAuthenticatorBlockTheme().segmentedControl;
  const { isDesktop, isDrawer } = useArrangement(layout);
  const { width } = useScreenDimensions();
  const { container: margin } = useElementSize('xxxSmall');
  const onDesktop = layout.enableHorizontalView && isDrawer ? 'flex-start' : parseAlign(layout.align);
  return (
    <Box
      styles={{ width: '100%', justifyContent: 'center', alignSelf: isDesktop ? onDesktop : undefined }}
      sx={{ mb: 'xxxSmall' }}
      style={{ maxWidth: Math.min(width - 2 * margin, container.maxWidth) }}
    >
      <SegmentedControl {...component} items={items} itemActiveIndex={itemActiveIndex} />
    </Box>
  );
};
