/*
 * Describes the chat balloon: its shape, text and border, one colour set per sender, and the
 * loading animation's box. Shapes and spacing come from the tokens, and the gradient layer is
 * taken from the base theme as it is.
 */
import { chatBalloonGradientLayer, type ChatBalloonRecord, chatBalloonShapes } from '@component-factory/base/theme';
import { Animations } from '#assets/animations.ts';
import { tokens } from '#tokens/index.ts';

const { palette, spacing } = tokens;

/**
 * The bot and collaborator balloons are solid with 'primary' text; the client's runs between two
 * gradient stops at angle 180 and switches to 'backDarkPrimary'.
 */
export const ChatBalloonTheme: ChatBalloonRecord = {
  size: {
    container: chatBalloonShapes(tokens),
    text: { appearance: 'body-100-02', lineHeight: 'distant', alternativeStyleProperties: { zIndex: 2 } },
    borderWidth: 2,
  },
  colors: {
    bot: { container: { type: 'solid', props: { backgroundColor: palette.color_01[70] } }, text: 'primary' },
    client: {
      container: {
        type: 'gradient',
        props: { colors: [{ value: palette.color_02[100] }, { value: '#da2f4c' }], useAngle: true, angle: 180 },
      },
      text: 'backDarkPrimary',
    },
    collaborator: { container: { type: 'solid', props: { background: palette.color_07[60] } }, text: 'primary' },
  },
  balloonContainer: {
    lottie: Animations.LoadingChatbot,
    containerStyle: { height: 'auto', overflow: 'hidden', padding: spacing.s6 },
    style: { width: 36, height: 22 },
  },
  linearGradient: chatBalloonGradientLayer,
};
