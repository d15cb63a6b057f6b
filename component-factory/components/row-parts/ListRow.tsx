import type { ShadowToken, StyleRecord } from '@component-factory/base';
import { List, type ListItemProps, overlay } from '#list/index.ts';

export type ListRowProps = Pick<ListItemProps, 'mode' | 'onPress' | 'divider' | 'accessibility' | 'testID' | 'ref' | 'className'> & {
  /** Draws the theme's shadow. */
  shadow?: boolean;
  /** Rounds the corners. */
  radius?: boolean;
  /** Styles over those of the theme. */
  containerProps?: StyleRecord;
};

type Look = { borderRadius: number; shadow: ShadowToken; containerProps: StyleRecord };

/** A list's row in the look of its kind. */
export const ListRow = ({
  look,
  shadow = false,
  radius = false,
  containerProps,
  divider,
  ...row
}: ListRowProps & Pick<ListItemProps, 'children'> & { look: Look }) => (
  <List.Item
    {...row}
    {...overlay<StyleRecord>(
      { maxWidth: '100%' },
      shadow ? look.shadow : undefined,
      radius ? { borderRadius: look.borderRadius } : undefined,
      look.containerProps,
      containerProps,
    )}
    divider={divider === true ? { inside: true } : divider}
  />
);
