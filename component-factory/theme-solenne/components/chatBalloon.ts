/*
 * Describes chat balloons: their shape and text, a solid background with a matching text colour
 * for each kind of sender, and the box for the typing animation. The gradient layer is taken from
 * the base theme as it is.
 */
import { chatBalloonGradientLayer, type ChatBalloonRecord, chatBalloonShapes, type PlainColor } from '@component-factory/base/theme';
import { Animations } from '#assets/animations.ts';
import { tokens } from '#tokens/index.ts';

const { palette, space } = tokens;
/**
 * Without as const the type field would widen to string and no longer be the literal 'solid'.
 */
const solid = (background: PlainColor) => ({ type: 'solid' as const, props: { background } });

export const ChatBalloonTheme: ChatBalloonRecord = {
  size: {
    container: chatBalloonShapes(tokens, { overflow: 'hidden' }),
    text: { appearance: 'body-100-01', lineHeight: 'distant', alternativeStyleProperties: { zIndex: 2 } },
    borderWidth: 2,
  },
  colors: {
    bot: { container: solid(palette.color_10[50]), text: 'primary' },
    client: { container: solid(palette.color_02[100]), text: 'backDarkPrimary' },
    collaborator: { container: solid(palette.color_02[50]), text: 'primary' },
  },
  balloonContainer: {
    lottie: Animations.ChatTyping,
    containerStyle: { height: 'auto', overflow: 'hidden', padding: space('s0', 's2') },
    style: { width: 36, height: 36 },
  },
  linearGradient: chatBalloonGradientLayer,
};
