import { Box, Image, type ImageProps, Platform } from '@component-factory/base';
import { ComposedElement, type ComposedElementProps, List, Typography } from '@component-factory/components';
import { useChatBalloonTheme } from '#widgets/chat/useChatBalloonTheme.ts';

export type GalleryCardOption = { text: string; icon?: ComposedElementProps['icon']; onPress?: () => void };
export type GalleryCardItem = {
  image: ImageProps;
  title: { text: string };
  description?: { text: string };
  /** What can be pressed, under the texts. */
  items: readonly GalleryCardOption[];
  variant?: 'light' | 'dark';
};

const WIDTH = 200;
const SHADOW = Platform.is('android') ? 'shadow_01' : 'shadow_04';
const VARIANTS = {
  light: { background: 'color_01.50', colorsLevel: 'primary', description: 'neutralPrimary' },
  dark: { background: 'color_01.400', colorsLevel: 'backDarkPrimary', description: 'backDarkPrimary' },
} as const;

const WITHOUT_SPACE = { paddingTop: 0, paddingRight: 0, paddingBottom: 0, paddingLeft: 0 } as const;
const PICTURE = {
  ...WITHOUT_SPACE,
  width: WIDTH,
  height: WIDTH,
  borderTopLeftRadius: 16,
  borderTopRightRadius: 16,
  overflow: 'hidden',
} as const;
const FULL = { width: '100%', height: '100%' } as const;
const COVER = { ...FULL, preserveAspectRatio: 'xMidYMid slice' } as const;
const WHOLE_LINE = { inside: false };

/** A picture with its texts and what can be done with it. */
export const GalleryCard = ({ image, title, description, items, variant = 'light' }: GalleryCardItem) => {
  const look = VARIANTS[variant];
  const { appearance } = useChatBalloonTheme().size.text;
  return (
    <Box sx={{ flexDirection: 'column', width: WIDTH, mb: 6, radius: 'xxxSmall', shadow: SHADOW, bg: look.background }}>
      <List.Item {...PICTURE}>
        <Image styles={FULL} svgProps={COVER} {...image} />
      </List.Item>
      <List.Item flexDirection="column" flexGrow={1} divider={WHOLE_LINE}>
        <Typography appearance="body-100-04" colorsLevel={look.colorsLevel} numberOfLines={2}>
          {title.text}
        </Typography>
        {description && (
          <Typography
            appearance={appearance}
            colorsLevel={look.description}
            numberOfLines={3}
            alternativeStyleProperties={{ paddingTop: 4 }}
          >
            {description.text}
          </Typography>
        )}
      </List.Item>
      {items.map(({ text, icon, onPress }, index) => (
        <List.Item
          // oxlint-disable-next-line react/no-array-index-key -- an option is its place
          key={index}
          alignItems="center"
          justifyContent="center"
          divider={index < items.length - 1 && WHOLE_LINE}
          onPress={onPress && (() => onPress())}
        >
          <Typography appearance="body-75-03" colorsLevel={look.colorsLevel}>
            {text}
          </Typography>
          {icon && <ComposedElement size="xxxSmall" icon={icon} container={{ styles: { marginLeft: 4 } }} />}
        </List.Item>
      ))}
    </Box>
  );
};
