import { type StyleRecord, UIComposerContext, useDevice, View, type ViewProps, withTheme, type WithTheme } from '@component-factory/base';
import { CloseButton } from '#close-button/index.ts';
import { useTooltipContext } from './TooltipContext.ts';

const Container = ({ theme, styles, sx, children, ...props }: ViewProps & { theme: WithTheme<'tooltip'> }) => {
  const { container: look, variant: variants } = theme.tooltip;
  const { spacing } = theme.core;
  const { boundaryGap, variant, triggerMode, popperRef, ...layout } = useTooltipContext();
  const { inset = 's8', closeButton = false, containerSize, containerStyles } = layout;
  const { deviceFamily, clientWidth } = useDevice();
  const { container: colors, closeButton: close } = variants[variant];

  const maxWidth = deviceFamily === 'mobile' ? clientWidth : look.maxWidth;
  const isCompact = inset === 's5';
  const widths: StyleRecord = isCompact ? { maxWidth } : { minWidth: look.minWidth, maxWidth, width: clientWidth - 2 * boundaryGap };
  const { container: corner, ...closeProps } = close;
  return (
    <View
      inlineStyles={containerStyles}
      {...props}
      styles={{ position: 'relative', flexDirection: 'column', ...widths, ...containerSize, ...styles }}
      sx={{ radius: look.radius, bg: colors.backgroundColor, p: inset, gap: look.gap }}
      inlineSx={sx}
    >
      {closeButton && !isCompact && triggerMode === 'press' && (
        <View styles={{ position: 'absolute', zIndex: 1, top: spacing[corner.top], right: spacing[corner.right] }}>
          {/* It has colours of its own, not those of the texts around it. */}
          <UIComposerContext value={undefined}>
            <CloseButton {...closeProps} onPress={() => void popperRef.current?.hide()} />
          </UIComposerContext>
        </View>
      )}
      {children}
    </View>
  );
};

/** The bubble's body. */
export const TooltipContainer = Object.assign(withTheme('tooltip')(Container), { displayName: 'Tooltip.Container' });
