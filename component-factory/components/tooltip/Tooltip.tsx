import {
  colorWithAlpha,
  getThemeColorToken,
  mergeRefs,
  type TooltipVariant,
  UIComposerContext,
  type UIComposition,
  useHandler,
  withTheme,
  type WithTheme,
} from '@component-factory/base';
import { type ReactNode, type Ref, useMemo, useRef, useState } from 'react';
import { type Placement, type PopperHandle, PopperV2, type PopperV2Props } from '#popper/index.ts';
import { TooltipContainer } from './TooltipContainer.tsx';
import { TooltipContext, type TooltipContextValue, type TooltipLayout } from './TooltipContext.ts';
import { TooltipDescription, TooltipTitle } from './TooltipTexts.tsx';
import { TooltipTrigger } from './TooltipTrigger.tsx';

export type TooltipProps = TooltipLayout & {
  /** The anchor; usually holds a `Tooltip.Trigger`. */
  children?: ReactNode;
  /** Usually a `Tooltip.Container`. */
  content?: ReactNode;
  triggerMode?: 'press' | 'hover';
  /** Always there; else where there is room. */
  defaultPlacement?: Placement;
  /** The least distance to the sides of the screen. */
  boundaryGap?: number;
  /** The surface that it stands on. */
  variant?: TooltipVariant;
  arrow?: boolean;
  /** Darkens the screen behind it. */
  backdrop?: boolean;
  backdropOpacity?: number;
  configs?: PopperV2Props;
  ref?: Ref<PopperHandle>;
};

const ThemedTooltip = ({
  theme: { tooltip, core },
  ref,
  children,
  content,
  triggerMode = 'press',
  defaultPlacement,
  boundaryGap = 16,
  variant = 'light',
  arrow = true,
  backdrop = true,
  backdropOpacity = 0.1,
  configs,
  ...layout
}: TooltipProps & { theme: WithTheme<'tooltip'> }) => {
  const [visible, setVisible] = useState(false);
  const [isByMouse, setByMouse] = useState(false);
  const popperRef = useRef<PopperHandle>(null);
  const handle = useMemo(() => mergeRefs([ref, popperRef]), [ref]);
  const open = useHandler((byMouse: boolean) => {
    setByMouse(byMouse);
    void popperRef.current?.change(true);
  });

  const { backgroundColor, foregroundColor } = tooltip.variant[variant].container;
  const { element: Arrow, size } = tooltip.indicator;
  const context: TooltipContextValue = { ...layout, boundaryGap, variant, triggerMode, visible, popperRef, open };
  const composition: UIComposition = {
    background: getThemeColorToken(backgroundColor).color as UIComposition['background'],
    foreground: foregroundColor,
  };
  return (
    <TooltipContext value={context}>
      <PopperV2
        ref={handle}
        triggerMode="ref"
        onContextChange="reposition"
        persistStatusOnMouseInteraction={isByMouse}
        onVisibilityChange={setVisible}
        {...configs}
        defaultPlacement={defaultPlacement}
        boundaryGap={configs?.boundaryGap ?? boundaryGap}
        indicator={arrow && <Arrow size={size} fill={backgroundColor} />}
        // Under a mouse it would take the pointer from the trigger.
        renderBackdrop={
          backdrop && !isByMouse
            ? (props) => (
                <PopperV2.Backdrop
                  {...props}
                  backgroundColor={colorWithAlpha(core.colorPalette.color_01[400], backdropOpacity)}
                  onPress={() => void popperRef.current?.hide()}
                />
              )
            : undefined
        }
        popper={
          <TooltipContext value={context}>
            <UIComposerContext value={composition}>{content}</UIComposerContext>
          </TooltipContext>
        }
      >
        {children}
      </PopperV2>
    </TooltipContext>
  );
};

/** A bubble that explains what it points at. */
export const Tooltip = Object.assign(withTheme('tooltip')(ThemedTooltip), {
  displayName: 'Tooltip',
  Trigger: TooltipTrigger,
  Container: TooltipContainer,
  Title: TooltipTitle,
  Description: TooltipDescription,
});
