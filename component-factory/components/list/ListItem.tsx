import { type StyleRecord, Touchable, withTheme, type WithTheme } from '@component-factory/base';
import { overlay } from './overlay.ts';
import { RowDivider } from './RowDivider.tsx';
import type { ListItemProps } from './types.ts';

const SHADOW = { shadow: 'shadow_01' } as const;

const Row = ({
  theme: { list },
  mode = 'inbox',
  onPress,
  divider = false,
  shadow = false,
  native,
  accessibility,
  testID,
  ref,
  web: _web,
  className: _className,
  children,
  ...styles
}: ListItemProps & { theme: WithTheme<'list'> }) => {
  const row = overlay<StyleRecord>(list.item[mode], styles, { elevation: 0 });
  return (
    <>
      <Touchable
        ref={ref}
        testID={testID}
        onPress={onPress}
        accessibility={onPress ? { accessibilityRole: 'button', ...accessibility } : accessibility}
        styles={row}
        sx={shadow ? SHADOW : undefined}
        native={native && { styles: native }}
      >
        {children}
      </Touchable>
      {divider && <RowDivider divider={divider} row={row} />}
    </>
  );
};

/** A row that can be pressed. */
export const ListItem = withTheme('list')(Row);
