/*
 * Draws the bar below the web view: back and forward together on one side, the menu button on the
 * other. It keeps no state; the flags come from the visited page and presses go to the callbacks.
 */
import { Box, type IconForm, useSafeAreaInsets } from '@component-factory/base';
import { ComposedElement, useActionLabels } from '@component-factory/components';
import { NavLeft, NavMoreV, NavRight } from '@component-factory/icons/aurelle';
import { useDesignSystemTheme } from '#screen-kit/brand/index.ts';

type WebViewModalToolbarProps = {
  canGoBack: boolean;
  canGoForward: boolean;
  onBack: () => void;
  onForward: () => void;
  onMore: () => void;
};

/**
 * Used on all sides, with the bottom inset added below: an inset of 34 gives 16 + 34 = 50.
 */
const PADDING = 16;

export const WebViewModalToolbar = ({ canGoBack, canGoForward, onBack, onForward, onMore }: WebViewModalToolbarProps) => {
  const { color_01: colors } = useDesignSystemTheme().colorPalette;
  const labels = useActionLabels();
  // isOn chooses only the shade, 400 or 90; onPress is passed on either way. The menu button
  // leaves it out and so has the full shade.
  const button = (source: IconForm, accessibilityLabel: string, onPress: () => void, isOn = true) => (
    <ComposedElement
      size="xSmall"
      mode="full"
      icon={{ source }}
      fill={colors[isOn ? 400 : 90]}
      onPress={onPress}
      accessibility={{ accessibilityLabel }}
    />
  );
  return (
    <Box
      styles={{ justifyContent: 'space-between', maxHeight: 115, padding: PADDING, paddingBottom: PADDING + useSafeAreaInsets().bottom }}
    >
      <Box styles={{ width: 90, justifyContent: 'space-between' }}>
        {button(NavLeft.Fill, labels.back, onBack, canGoBack)}
        {button(NavRight.Fill, labels.forward, onForward, canGoForward)}
      </Box>
      {button(NavMoreV.Fill, labels.more, onMore)}
    </Box>
  );
};
