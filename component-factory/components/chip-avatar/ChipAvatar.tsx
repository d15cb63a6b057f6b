import { Box, type BoxProps, type ChipAvatarRecord, withDeprecated, withTheme, type WithTheme } from '@component-factory/base';
import { Avatar, type AvatarContent } from '#avatar/index.ts';
import { ComposedElement } from '#composed-element/index.ts';
import { Typography } from '#typography/index.ts';

export type ChipAvatarProps = Pick<BoxProps, 'onPress' | 'accessibility' | 'ref'> & {
  mode?: 'company' | 'group';
  size?: 'large' | 'medium';
  variant?: keyof ChipAvatarRecord['variants'];
  text?: string;
  /** Only a group has one. */
  description?: string;
  avatar?: AvatarContent;
  icon?: keyof ChipAvatarRecord['icons'];
};

const ThemedChip = ({
  theme: { chipAvatar: theme },
  mode = 'company',
  size = 'medium',
  variant = 'grey',
  text,
  description,
  avatar,
  icon,
  ...props
}: ChipAvatarProps & { theme: WithTheme<'chipAvatar'> }) => {
  const measures = theme.sizes[mode][size];
  const colors = theme.variants[variant];
  const { lineHeight, ...column } = measures.content;
  return (
    <Box {...props} styles={{ ...measures.container, ...colors.container, alignItems: 'center' }}>
      <Box styles={measures.avatar.margins}>
        <Avatar {...colors.avatar} content={avatar} size={measures.avatar.size} />
      </Box>
      <Box styles={{ ...column, flexDirection: 'column', justifyContent: 'center' }}>
        <Typography appearance={measures.title} colorsLevel={colors.title} alternativeStyleProperties={{ lineHeight }}>
          {text}
        </Typography>
        {mode === 'group' && description && (
          <Typography appearance={measures.description} alternativeStyleProperties={{ lineHeight, color: colors.description }}>
            {description}
          </Typography>
        )}
      </Box>
      {icon && (
        <Box styles={{ marginLeft: measures.avatar.margins.marginLeft }}>
          <ComposedElement {...theme.icons[icon]} />
        </Box>
      )}
    </Box>
  );
};

/** A person or a group as a pill. */
export const ChipAvatar = withDeprecated('ChipAvatar', withTheme('chipAvatar')(ThemedChip));
