import { Box, type StyleRecord, type TextLook, withDeprecated, withTheme, type WithTheme } from '@component-factory/base';
import { ComposedElement, type ComposedElementProps } from '#composed-element/index.ts';
import { useActionLabels } from '#header-title/index.ts';
import { List } from '#list/index.ts';
import { Typography } from '#typography/index.ts';

type Line = {
  text: string;
  /** Adds the theme's question mark, with what the theme doesn't say of it. */
  icon?: ComposedElementProps;
};
export type ListTextBlockElementProps = { title: Line; description: Line };

const Element = ({
  theme: { listTextBlockElement: theme },
  title,
  description,
}: ListTextBlockElementProps & { theme: WithTheme<'listTextBlockElement'> }) => {
  const { info } = useActionLabels();
  const draw = ({ text, icon }: Line, look: TextLook, styles?: StyleRecord) => (
    <Box styles={{ alignItems: 'center', ...styles }}>
      <Typography {...look}>{text}</Typography>
      {icon && <ComposedElement accessibility={icon.onPress && { accessibilityLabel: info }} {...icon} {...theme.icon} />}
    </Box>
  );
  return (
    <List.Item flexDirection="column">
      {draw(title, theme.title, theme.spacing.title)}
      {draw(description, theme.description)}
    </List.Item>
  );
};

/** A small title over a value, each with an optional help icon. */
export const ListTextBlockElement = withDeprecated('ListTextBlockElement', withTheme('listTextBlockElement')(Element));
