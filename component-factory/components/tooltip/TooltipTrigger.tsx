import { Background, type ElementSizeKey, useSize, View, type ViewProps, withTheme, type WithTheme } from '@component-factory/base';
import { type ReactNode, useState } from 'react';
import { Compose } from '#compose/index.ts';
import { useActionLabels } from '#header-title/index.ts';
import { useTooltipContext } from './TooltipContext.ts';

export type TooltipTriggerProps = {
  size?: ElementSizeKey;
  /** What fills the icon: an open tooltip, or a mouse or finger on it. */
  statusOrigin?: 'popupState' | 'interaction';
  /** In place of the icon. */
  children?: ReactNode;
};

type Handlers = Required<Pick<ViewProps, 'onPress' | 'onPressStart' | 'onPressEnd' | 'onPointerEnter' | 'onPointerLeave'>>;

const useTrigger = (): { isTouched: boolean; handlers: Handlers } => {
  const { visible, triggerMode, popperRef, open } = useTooltipContext();
  const [isTouched, setTouched] = useState(false);
  const hover = (isOver: boolean, pointerType: string) => {
    if (pointerType !== 'mouse') return;
    setTouched(isOver);
    if (triggerMode !== 'hover') return;
    if (isOver) open(true);
    else void popperRef.current?.hide();
  };
  return {
    isTouched,
    handlers: {
      onPointerEnter: ({ native }) => hover(true, native.nativeEvent.pointerType),
      onPointerLeave: ({ native }) => hover(false, native.nativeEvent.pointerType),
      onPressStart: () => {
        setTouched(true);
        if (!visible) open(false);
      },
      onPressEnd: () => setTouched(false),
      // A screen reader and a keyboard press without a touch.
      onPress: () => {
        if (!visible) open(false);
      },
    },
  };
};

const Trigger = ({
  theme: { tooltip },
  size = tooltip.trigger.size,
  statusOrigin = 'popupState',
  children,
}: TooltipTriggerProps & { theme: WithTheme<'tooltip'> }) => {
  const { visible, triggerMode } = useTooltipContext();
  const { isTouched, handlers } = useTrigger();
  const { info } = useActionLabels();
  const { container, touchTarget } = useSize()(size);
  if (children) return <View {...handlers}>{children}</View>;

  const { icon: Icon, foregroundColor, backgroundColor } = tooltip.trigger;
  const isHovering = triggerMode === 'hover';
  const isActive = statusOrigin === 'interaction' && isHovering ? isTouched : visible;
  return (
    <Compose
      {...handlers}
      accessibilityLabel={info}
      accessibilityState={{ expanded: visible }}
      native={{ attributes: { hitSlop: touchTarget } }}
      square
      size={size}
      background={backgroundColor}
    >
      <Background
        outline={!isActive}
        shift={1}
        styles={{ width: container }}
        statusColorMap={{
          default: visible || isTouched ? foregroundColor : undefined,
          hover: isHovering ? foregroundColor : undefined,
          pressed: foregroundColor,
        }}
      >
        <Icon />
      </Background>
    </Compose>
  );
};

/** Opens the tooltip around it. */
export const TooltipTrigger = Object.assign(withTheme('tooltip')(Trigger), { displayName: 'Tooltip.Trigger' });
