import { Box, type ChatBalloonRecord } from '@component-factory/base';
import { LinearGradient } from '#linear-gradient/index.ts';
import { Lottie } from '#lottie/index.ts';
import { Typography } from '#typography/index.ts';
import type { ChatBalloonProps } from './types.ts';

/** A balloon in the given look. */
export const ChatBalloonBody = ({
  look: { size, colors, balloonContainer, linearGradient },
  text,
  typing = false,
  typingAnimation = balloonContainer.lottie,
  variant = 'bot',
  appearance = 'singleLeft',
  containerStyle,
  children,
}: ChatBalloonProps & { look: ChatBalloonRecord }) => {
  const { container: surface, text: colorsLevel } = colors[variant];
  const isGradient = surface.type === 'gradient';
  return (
    <Box styles={{ width: '100%', ...containerStyle, justifyContent: appearance.endsWith('Right') ? 'flex-end' : 'flex-start' }}>
      <Box
        styles={{
          flexDirection: 'column',
          flexShrink: 1,
          ...(!isGradient && surface.props),
          ...(typing && balloonContainer.containerStyle),
          ...size.container[appearance].style,
          overflow: isGradient ? 'hidden' : 'visible',
        }}
      >
        {isGradient && <LinearGradient {...surface.props} style={linearGradient} />}
        {typing ? (
          <Lottie animationData={typingAnimation} {...balloonContainer.style} />
        ) : (
          (children ?? (
            <Typography
              appearance={size.text.appearance}
              alternativeStyleProperties={size.text.alternativeStyleProperties}
              colorsLevel={colorsLevel}
            >
              {text}
            </Typography>
          ))
        )}
      </Box>
    </Box>
  );
};
