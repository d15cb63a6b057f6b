import { Box, type BoxProps, type StyleRecord, withTheme, type WithTheme } from '@component-factory/base';

export type PopupCardListProps = Pick<BoxProps, 'children' | 'accessibility' | 'scroll'> & { layout?: StyleRecord };

const List = ({ theme: _theme, layout, ...props }: PopupCardListProps & { theme: WithTheme<'popupCard'> }) => (
  <Box {...props} styles={{ flexDirection: 'column', width: '100%', ...layout }} />
);

/** The choices in a popup card. */
export const PopupCardList = Object.assign(withTheme('popupCard')(List), { displayName: 'PopupCard.List' });
