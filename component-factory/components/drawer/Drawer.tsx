import { number, type ShadowName, useDevice, useScreenDimensions, withTheme, type WithTheme } from '@component-factory/base';
import { type ReactNode, useState } from 'react';
import { DrawerCard, type DrawerCardProps } from './DrawerCard.tsx';
import { DrawerContent } from './DrawerContent.tsx';
import { type DrawerContextValue, DrawerProvider } from './DrawerContext.ts';
import { DrawerCore, type DrawerCoreProps } from './DrawerCore.tsx';
import { DrawerFooter } from './DrawerFooter.tsx';
import { DrawerHandle } from './DrawerHandle.tsx';
import { type DrawerDrag, type DrawerDragOutcome, HandleRow } from './HandleRow.tsx';
import { reachLimits } from './reach.ts';
import { SIDES } from './sides.ts';

export type DrawerProps = Omit<DrawerCoreProps, 'size'> &
  Omit<DrawerContextValue, 'handle'> & {
    handle?: 'none' | 'bar' | 'up' | 'down';
    handleShadow?: ShadowName;
    sx?: DrawerCardProps['sx'];
    cardProps?: DrawerCardProps;
    /** Lets the customer pull the drawer by its handle; the answer says where it goes when released. */
    onDrag?: (drag: DrawerDrag) => DrawerDragOutcome;
    /** A tap on the handle. */
    onPress?: () => void;
    children?: ReactNode;
  };

const CardDrawer = ({
  theme: { drawer },
  visible,
  position = 'bottom',
  handle = 'none',
  handleShadow,
  zIndex,
  overlay,
  dialog,
  onStatusChange,
  onCloseRequest,
  ref,
  sx,
  cardProps,
  onDrag,
  onPress,
  children,
  ...shared
}: DrawerProps & { theme: WithTheme<'drawer'> }) => {
  const { deviceFamily } = useDevice();
  const screen = useScreenDimensions()[SIDES[position].extent];
  const [content, setContent] = useState(0);
  const { lift, most } = reachLimits(shared, screen);
  const whole = content > 0 ? content + lift : 0;
  const rest = Math.min(whole, most);

  const { spacing = drawer.defaults.spacing[deviceFamily], appearance, borderRadius } = shared;
  const context: DrawerContextValue = { ...shared, visible, position, handle: handle === 'none' ? 'empty' : handle };
  return (
    <DrawerCore
      ref={ref}
      visible={visible}
      size={rest}
      position={position}
      zIndex={zIndex}
      overlay={overlay}
      dialog={dialog}
      onCloseRequest={onCloseRequest}
      onStatusChange={(status) => {
        if (status === 'closed') setContent(0); // by the next time it may hold something else
        onStatusChange?.(status);
      }}
    >
      <DrawerCard
        position={position}
        appearance={appearance}
        spacing={spacing}
        borderRadius={borderRadius}
        sx={sx}
        {...cardProps}
        onLayoutChanged={(layout) => setContent(layout[SIDES[position].extent])}
      >
        <HandleRow
          position={position}
          minHeight={number(drawer.spacings[spacing].paddingTop)}
          rest={rest}
          most={whole}
          lift={lift}
          screen={screen}
          onDrag={onDrag}
          onPress={onPress}
        >
          {handle !== 'none' && <DrawerHandle handle={handle} handleShadow={handleShadow} />}
        </HandleRow>
        <DrawerProvider value={context}>{children}</DrawerProvider>
      </DrawerCard>
    </DrawerCore>
  );
};

/** A card that comes in from an edge of the screen, as far as its content needs. */
export const Drawer = Object.assign(withTheme('drawer')(CardDrawer), {
  Core: DrawerCore,
  Card: DrawerCard,
  Handle: DrawerHandle,
  Footer: DrawerFooter,
  Content: DrawerContent,
});
