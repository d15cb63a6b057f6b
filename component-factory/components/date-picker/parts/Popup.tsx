/*
 * Shows a picker above the screen, as a card beside its field on laptops and in a drawer
 * elsewhere. It first sorts its children: calendars alone are composed, and get a header and the
 * owner's extra content around them, while anything else is drawn as the owner built it. The
 * finding goes into the picker's state, where it steers the header, the arrows and the closing.
 */
import { Box, useDevice, useValueChangeReaction } from '@component-factory/base';
import { type ReactNode, useEffectEvent, useLayoutEffect } from 'react';
import { useCalendarTheme } from '#calendar-v3/components/useCalendarTheme.ts';
import { PopperV2 } from '#popper/index.ts';
import { useDatePickerContext } from '../DatePickerContext.ts';
import type { DatePickerContextValue, DatePickerRenderMode } from '../types.ts';
import { calendarPartsOf, placeCalendars, toInstances } from './calendarParts.ts';
import { Card } from './Card.tsx';
import { ContextProvider } from './ContextProvider.tsx';
import { Drawer } from './Drawer.tsx';
import { NavigationControl } from './NavigationControl.tsx';

const MOST_SIDE_BY_SIDE = 4;
/** A floating card is lined up with one of its field's edges. */
const CENTRED = ['top', 'bottom'] as const;

type RenderContent = (picker: DatePickerContextValue) => ReactNode;

export type PopupProps = {
  /** Keeps it shown. */
  isVisible?: boolean;
  onVisibility?: (isVisible: boolean) => void;
  /** Above and below calendars that stand alone; the first in the drawer only. */
  renderTopContent?: RenderContent;
  renderBottomContent?: RenderContent;
  children?: ReactNode;
};

/** Tells the picker what its popup holds, before it is seen. */
const useComposition = ({ children, renderBottomContent }: PopupProps) => {
  const {
    dispatch,
    instances,
    popup: { staysOpenRef },
  } = useDatePickerContext();
  // No children at all count as composed too, since none of them is anything but a calendar.
  const { calendars, isComposed } = calendarPartsOf(children);
  const mode: DatePickerRenderMode = isComposed ? 'composed' : 'headless';
  // Content beneath composed calendars is taken to hold the button that confirms, so a complete
  // selection must not close the popup by itself.
  const hasOwnButton = isComposed && renderBottomContent !== undefined;

  const setMode = useEffectEvent(() => dispatch({ type: 'SET_RENDER_MODE', payload: mode }));
  // A layout effect runs before the screen is painted, so the header is not seen in the wrong mode
  // first.
  useLayoutEffect(() => setMode(), [mode]);
  const setInstances = useEffectEvent(() => dispatch({ type: 'SET_INSTANCES', payload: toInstances(calendars) }));
  // The count stands for the list: the array is new on each render, and as a dependency it would
  // dispatch, render and dispatch again without end. Content built by the owner leaves the
  // instances as they are.
  useLayoutEffect(() => {
    if (isComposed) setInstances();
  }, [isComposed, calendars.length]);
  // Kept in a ref because it is read only when a selection is complete, and needs no render.
  // Outside a picker there is no such ref.
  useLayoutEffect(() => {
    if (staysOpenRef) staysOpenRef.current = hasOwnButton;
  }, [staysOpenRef, hasOwnButton]);

  return { isComposed, calendars: placeCalendars(calendars, instances) };
};

type ContentProps = PopupProps & ReturnType<typeof useComposition>;

const DrawerContent = ({ isComposed, calendars, renderTopContent, renderBottomContent }: ContentProps) => {
  const picker = useDatePickerContext();
  // Composed content grows no wider than the width the theme works out for a calendar.
  const { x: maxWidth } = useCalendarTheme().getCalendarSizeFn({});
  return (
    <Box sx={{ px: 's6' }} styles={{ flexDirection: 'column', alignItems: 'center', width: '100%' }}>
      {isComposed ? (
        <Box sx={{ pb: 's6' }} styles={{ flexDirection: 'column', width: '100%', maxWidth }}>
          {renderTopContent?.(picker)}
          <NavigationControl>{calendars}</NavigationControl>
          {renderBottomContent?.(picker)}
        </Box>
      ) : (
        calendars
      )}
    </Box>
  );
};

const FloatingContent = ({ isComposed, calendars, renderBottomContent, children }: ContentProps) => {
  const picker = useDatePickerContext();
  // Content of the owner's own making gets neither card nor header, so it must bring them itself.
  if (!isComposed) return children;
  return (
    <Card>
      <NavigationControl>
        {calendars.length === 1 && children}
        {calendars.length > 1 && calendars.length <= MOST_SIDE_BY_SIDE && <Box sx={{ gap: 's11' }}>{calendars}</Box>}
      </NavigationControl>
      {renderBottomContent?.(picker)}
    </Card>
  );
};

/** The picker above the screen: in a drawer, or on large screens beside its field. */
export const Popup = (props: PopupProps) => {
  const picker = useDatePickerContext();
  const isFloating = useDevice().is(['laptop']);
  const composition = useComposition(props);
  const { onVisibility } = props;
  // The prop can only add: false does not hide a picker that is open.
  const isShown = picker.isVisible || props.isVisible === true;

  useValueChangeReaction(picker.isVisible, (isVisible) => onVisibility?.(isVisible));
  // The owner is told directly, because a popup kept shown by its prop may have a picker that is
  // already closed. Its state would then not change, and the reaction above would stay silent.
  const close = () => {
    onVisibility?.(false);
    picker.setPopupVisible(false);
  };

  if (!isFloating)
    return (
      <Drawer visible={isShown} onClose={close}>
        <ContextProvider value={picker}>
          <DrawerContent {...props} {...composition} />
        </ContextProvider>
      </Drawer>
    );
  // The card hangs from the box that the field's end element put into anchorRef.
  return (
    <PopperV2
      visible={isShown}
      triggerMode="ref"
      anchorRef={picker.popup.anchorRef}
      closeOnPopperPress={false}
      autoAdjustmentsResponsiveness="fast"
      animationPresets="translate" // in a browser, a list that is scaled measures itself wrongly
      defaultPlacement="bottomEnd"
      ignoredPlacements={CENTRED}
      onContextChange="reposition"
      overflowGap={8}
      onVisibilityChange={(isDrawn) => {
        // Only the closing is passed on, so that a popper which goes by itself also closes the
        // picker. Opening comes from the picker's state or the prop.
        if (!isDrawn) close();
      }}
      popper={
        <ContextProvider value={picker}>
          <FloatingContent {...props} {...composition} />
        </ContextProvider>
      }
    />
  );
};
