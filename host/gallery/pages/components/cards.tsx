/*
 * Renders the card components side by side: one plain card per appearance, one per entry in a
 * table of props, a positioner with two dots, and one feedback card per type. The appearances and
 * the table are fixed lists, while the feedback types are read from the theme on each render, so
 * that section follows the active theme. The page holds no state, and its press handlers do
 * nothing.
 */
import { type BaseCardAppearance, Box, type FeedbackCardType, useTheme } from '@component-factory/base';
import { BaseCard, type BaseCardProps, FeedbackCard, FloatingPositioner, Typography } from '@component-factory/components';
import { Images } from '@component-factory/theme-aurelle/assets';

const APPEARANCES: readonly BaseCardAppearance[] = ['primary', 'secondaryDark', 'secondaryLight', 'secondarySupport1', 'secondarySupport2'];
/**
 * Each key serves as React key and as the text on the card. The props are spread after the page's
 * width, height and spacing, so an entry that sets one of those replaces the page's value.
 */
const CARDS: Record<string, BaseCardProps> = {
  'Feedback bar': { feedbackBar: true },
  'Bar of its own': { feedbackBar: 'color_09.100', feedbackBarSize: 8 },
  Gradient: { gradient: { variant: 'gradient-02' } },
  Border: { elevation: 0, borderStyle: 'solid', borderColor: 'color_02.100', borderWidth: 1 },
  Picture: { backgroundImage: Images.CardMastercardFix },
  Pressable: { onPress: () => undefined, elevation: 3 },
  Floating: {
    floatingContent: {
      placement: 'top',
      content: (
        <Box sx={{ bg: 'color_02.100', br: 'small', ph: 's4', pv: 's2' }}>
          <Typography variant="dark" appearance="body-75-02">
            Novo
          </Typography>
        </Box>
      ),
    },
  },
};

const dot = <Box sx={{ size: 16, br: 8, bg: 'color_02.100' }} />;

export const Page = () => {
  // Without a theme, or without an icon map, the list is empty and no feedback card is drawn. The
  // key 'base' is dropped so that it isn't passed on as a type. Object.keys returns plain strings,
  // hence the cast, which relies on the remaining keys being valid types.
  const types = Object.keys(useTheme()?.components.feedbackCard.icon ?? {}).filter((type) => type !== 'base') as FeedbackCardType[];
  return (
    <Box styles={{ flexDirection: 'column', gap: 32 }}>
      <Box styles={{ flexWrap: 'wrap', gap: 24 }}>
        {APPEARANCES.map((appearance) => (
          <BaseCard key={appearance} appearance={appearance} width={160} height={96} spacing={{ p: 's6' }}>
            <Typography variant={appearance === 'secondaryDark' || appearance === 'secondarySupport1' ? 'dark' : 'light'}>
              {appearance}
            </Typography>
          </BaseCard>
        ))}
        {Object.entries(CARDS).map(([name, props]) => (
          <BaseCard key={name} width={160} height={96} spacing={{ p: 's6' }} {...props}>
            <Typography variant="light">{name}</Typography>
          </BaseCard>
        ))}
        <FloatingPositioner
          floatingContent={[
            { element: dot, anchorOrigin: { vertical: 'top', horizontal: 'right' } },
            { element: dot, anchorOrigin: { vertical: 'bottom', horizontal: 'left' } },
          ]}
        >
          <Box sx={{ size: 64, br: 'micro', bg: 'color_01.80' }} />
        </FloatingPositioner>
      </Box>
      <Box styles={{ flexWrap: 'wrap', gap: 48, paddingTop: 32 }}>
        {types.map((type) => (
          <FeedbackCard
            key={type}
            type={type}
            title={`Cartão de ${type}`}
            message="O pedido foi enviado e será tratado hoje."
            width="100%"
            primaryAction={{ label: 'Continuar' }}
            secondaryAction={{ label: 'Agora não' }}
            onPressClose={() => undefined}
          />
        ))}
      </Box>
    </Box>
  );
};
