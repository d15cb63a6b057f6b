import { Box, type MultiAvatarRecord, type PlainColor, withTheme, type WithTheme } from '@component-factory/base';
import { Avatar, type AvatarContent, type AvatarProps } from '#avatar/index.ts';
import { Typography } from '#typography/index.ts';

type AvatarItem = AvatarContent &
  Pick<AvatarProps, 'color' | 'backgroundColor' | 'background'> & {
    /** Only where two avatars overlap. */
    borderColor?: PlainColor;
  };

export type MultiAvatarProps = Pick<AvatarProps, 'onPress' | 'onTouchStart' | 'onTouchEnd'> & {
  mode: 'two' | 'multiple';
  /** One avatar each, as long as there is a place. */
  items: readonly AvatarItem[];
  /** How many more there are that aren't shown. */
  placeholder?: number;
};

const CENTERED = { alignItems: 'center', justifyContent: 'center' } as const;

const Others = ({ theme: { types, styles }, count }: { theme: MultiAvatarRecord['content']['placeholder']; count: number }) => (
  <Box styles={{ ...CENTERED, position: 'absolute', bottom: 0, left: 0 }}>
    <Box styles={styles.overlay} />
    <Typography {...types[count < 10 ? 'units' : 'dozens']} styles={{ position: 'absolute' }}>{`+${count}`}</Typography>
  </Box>
);

const Avatars = ({ theme, mode, items, placeholder = 0, ...press }: MultiAvatarProps & { theme: WithTheme<'multiAvatar'> }) => {
  const { container, content } = theme.multiAvatar;
  const { contentBorder, [mode]: places } = content.avatars;
  return (
    <Box styles={{ ...CENTERED, position: 'relative', ...container }}>
      {places.slice(0, items.length).map(({ size, positions }, index) => {
        const { color, backgroundColor, background, borderColor = contentBorder.borderColor, ...picture } = items[index] ?? {};
        const isOver = mode === 'two' && index > 0;
        return (
          // oxlint-disable-next-line react/no-array-index-key -- an avatar is known by its place
          <Box key={index} styles={{ position: 'absolute', ...positions }}>
            <Avatar
              {...press}
              size={size}
              content={picture}
              color={color}
              backgroundColor={backgroundColor}
              background={background}
              contentBorder={isOver ? { boxSizing: 'border-box', ...contentBorder, borderColor } : undefined}
            />
          </Box>
        );
      })}
      {mode === 'multiple' && placeholder > 0 && <Others theme={content.placeholder} count={placeholder} />}
    </Box>
  );
};

/** Two or three avatars that overlap. */
export const MultiAvatar = withTheme('multiAvatar')(Avatars);
