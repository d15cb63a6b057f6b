import {
  Box,
  clamp,
  type SpringConfig,
  useSpringValue,
  useSpringValueReaction,
  useThemeBorderRadius,
  withTheme,
  type WithTheme,
} from '@component-factory/base';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { fingerSlop } from '#finger-area/index.ts';
import { useActionLabels } from '#header-title/index.ts';
import { LinearGradient } from '#linear-gradient/index.ts';
import { MissingInTheme } from '#missing-in-theme/index.ts';
import type { ProgressBarProps } from './types.ts';

const BAR_SPRING: SpringConfig = { mass: 1, friction: 28, tension: 255 };

const toShare = (progress: number) => (Number.isNaN(progress) ? 0 : clamp(progress, 0, 100));

/** The filled share: an animated bar begins at its initial one, and both kinds report their way to each new one. */
const useFill = ({ progress, initialProgress = 0, animated, onChange, onAnimationEnd, ref, ...props }: ProgressBarProps) => {
  const { animationProgressDuration: duration, essential } = props;
  const target = toShare(progress ?? initialProgress);
  const first = animated ? toShare(initialProgress) : target;
  const followed = useRef(first);
  const fill = useSpringValue(first, {
    config: duration ? { duration, essential } : BAR_SPRING,
    onChange: onChange && (({ value }) => onChange(value)),
    onRest: ({ value }) => onAnimationEnd?.(`${value}%`),
  });
  useEffect(() => {
    if (followed.current === target) return;
    followed.current = target;
    void fill.start(target);
  }, [fill, target]);
  useImperativeHandle(ref, () => ({
    start: () => fill.resume(),
    pause: () => fill.pause(),
    resetAnimation: () => void fill.start({ from: 0, to: target }),
  }));
  return { target, fill };
};

const Bar = ({ theme, ...props }: ProgressBarProps & { theme: WithTheme<'progressBar'> }) => {
  const { animated, size = 'nano', variant = 'light', flex = 1, gradient, containerProps, contentProps, onPress, accessibility } = props;
  const { target, fill } = useFill(props);
  const flexGrow = useSpringValueReaction(flex, { config: BAR_SPRING });
  const { progress: accessibilityLabel } = useActionLabels();
  const { [size]: borderRadius } = useThemeBorderRadius();
  const look = theme.progressBar.variant[variant];
  if (!look) return <MissingInTheme component="ProgressBar" detail={`variant: ${variant}`} />;

  const value: ProgressBarProps['accessibility'] = {
    accessibilityRole: 'progressbar',
    accessibilityLabel,
    native: { accessible: true, accessibilityValue: { min: 0, max: 100, now: Math.round(target) } },
  };
  const width = animated ? fill.to([0, 100], ['0%', '100%']) : (`${target}%` as const);
  return (
    <Box.Animated
      onPress={onPress}
      hitSlop={onPress && fingerSlop(theme.core.elementSize[size].container)}
      accessibility={accessibility?.accessibilityRole ? accessibility : { ...value, ...accessibility }}
      styles={{ overflow: 'hidden', flexShrink: 1 }}
      sx={{ ...look.container, ...containerProps, h: size, minHeight: size, maxHeight: size, br: size }}
      style={flex === 0 ? undefined : { flexGrow }}
    >
      <Box.Animated
        styles={{ height: '100%', maxWidth: '100%' }}
        sx={gradient ? undefined : { ...look.content, ...contentProps, br: size }}
        style={{ width }}
      >
        {gradient && <LinearGradient {...gradient} style={{ height: '100%', borderRadius, ...gradient.style }} />}
      </Box.Animated>
    </Box.Animated>
  );
};

/** A track that is filled to a percentage. */
export const ProgressBar = withTheme('progressBar')(Bar);
