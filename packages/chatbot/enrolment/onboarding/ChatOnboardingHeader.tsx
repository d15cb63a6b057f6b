import { Box, toBinary, useSpringValueReaction } from '@component-factory/base';
import { ComposedElement, LinearGradient, useActionLabels } from '@component-factory/components';
import { NavClose } from '@component-factory/icons/aurelle';
import { MobileCancel } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit/brand';
import type { ReactNode } from 'react';

interface ChatOnboardingHeaderProps {
  middleContent: ReactNode;
  /** Something has been scrolled below it. */
  showShadow: boolean;
  onPressClose: () => void;
}

const SHADOW = [{ value: 'rgba(0, 0, 0, 0.05)' }, { value: 'rgba(0, 0, 0, 0)' }] as const;
const BELOW = { position: 'absolute', left: 0, right: 0, top: '100%', height: 50 } as const;
const CORNER = { position: 'absolute', right: 16, top: 16, zIndex: 1 } as const;

const useLook = createLook({
  tvq: { size: 'small', icon: { source: NavClose.Outline } },
  qx: { size: 'large', icon: { source: MobileCancel.Fill } },
} as const);

export const ChatOnboardingHeader = ({ middleContent, showShadow, onPressClose }: ChatOnboardingHeaderProps) => {
  const opacity = useSpringValueReaction(toBinary(showShadow));
  const accessibility = { accessibilityLabel: useActionLabels().close };
  return (
    <Box styles={{ justifyContent: 'center', width: '100%', zIndex: 1 }} sx={{ pv: 's6' }}>
      {middleContent}
      <Box styles={CORNER}>
        <ComposedElement {...useLook()} mode="inner" containerShape="round" onPress={onPressClose} accessibility={accessibility} />
      </Box>
      <Box.Animated styles={BELOW} style={{ opacity }} pointerEvents="none">
        <LinearGradient colors={SHADOW} />
      </Box.Animated>
    </Box>
  );
};
