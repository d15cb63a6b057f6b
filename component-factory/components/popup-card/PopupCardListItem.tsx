import { Box, type BoxProps, type InteractionStatus, type PopupCardStatus, withTheme, type WithTheme } from '@component-factory/base';
import { use } from 'react';
import { ComposedElement, type ComposedElementProps } from '#composed-element/index.ts';
import { useControlStatus } from '#control-status/index.ts';
import { ClosePopupContext } from '#popper/index.ts';
import { Typography } from '#typography/index.ts';

export type PopupCardListItemProps = Pick<BoxProps, 'disabled' | 'onPress' | 'accessibility'> & {
  title?: string;
  icon?: ComposedElementProps;
  selected?: boolean;
  /** Without it no room is left under the row. */
  spacer?: boolean;
};

const statusOf = (touched: InteractionStatus, selected: boolean): PopupCardStatus => {
  if (touched === 'disabled') return touched;
  const isTouched = ['pressed', 'hover', 'focused'].includes(touched);
  if (selected) return isTouched ? 'selectedHover' : 'selected';
  return isTouched ? 'hover' : 'default';
};

const ListItem = ({
  theme: { popupCard },
  title,
  icon,
  selected = false,
  disabled = false,
  spacer = true,
  onPress,
  accessibility,
}: PopupCardListItemProps & { theme: WithTheme<'popupCard'> }) => {
  const { status: touched, handlers } = useControlStatus({ disabled });
  const closeCard = use(ClosePopupContext);
  const { container, icon: iconLook, selectedIcon } = popupCard.size.listItem;
  const look = popupCard.variants.listItem[statusOf(touched, selected)];
  const press = () => {
    onPress?.();
    closeCard?.();
  };
  return (
    <Box styles={{ flexDirection: 'column' }}>
      <Box
        {...handlers}
        disabled={disabled}
        onPress={press}
        accessibility={{ accessibilityRole: 'button', accessibilityState: { selected, disabled }, ...accessibility }}
        styles={{ alignItems: 'center', boxSizing: 'border-box', width: '100%' }}
        sx={{ ...container, ...look.container, ...(spacer ? container : { mb: 's0' }) }}
      >
        {icon && (
          <Box sx={iconLook.container}>
            <ComposedElement size={iconLook.size} {...icon} />
          </Box>
        )}
        <Box styles={{ flex: 1 }}>
          <Typography {...look.title}>{title}</Typography>
        </Box>
        {selected && !disabled && (
          <Box sx={selectedIcon.container}>
            <ComposedElement {...selectedIcon.icon} />
          </Box>
        )}
      </Box>
    </Box>
  );
};

/** A choice in a popup card. */
export const PopupCardListItem = Object.assign(withTheme('popupCard')(ListItem), { displayName: 'PopupCard.ListItem' });
