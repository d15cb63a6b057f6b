import { Box, useCircularProgressBarController, useColorToken, withTheme, type WithTheme } from '@component-factory/base';
import { useImperativeHandle } from 'react';
import { Ring } from './Ring.tsx';
import type { CircularProgressBarProps } from './types.ts';

const CENTERED = { alignItems: 'center', justifyContent: 'center' } as const;

const ProgressRing = ({
  theme,
  progress,
  variant = 'light',
  events,
  ref,
  children,
  ...props
}: CircularProgressBarProps & { theme: WithTheme<'circularProgressBar'> }) => {
  const { default: usual, variants } = theme.circularProgressBar;
  const { size = usual.size, thickness = usual.thickness, lineCap = usual.lineCap, duration = usual.animation.duration } = props;
  const { color = variants[variant].color, backgroundColor = variants[variant].backgroundColor } = props;
  const toColor = useColorToken();

  const { controls, circleProps, StrokeDashoffset } = useCircularProgressBarController({
    duration,
    progress,
    circleConfigs: { size, thickness },
    events: {
      onStart: () => events?.onStart?.(),
      onPause: () => events?.onPause?.(),
      onResume: () => events?.onResume?.(),
      onEnd: ({ finished }) => {
        if (finished) events?.onEnd?.();
      },
    },
  });
  useImperativeHandle(ref, () => controls);

  return (
    <Box styles={{ position: 'relative', width: size, height: size, ...CENTERED }}>
      <Ring
        {...circleProps}
        size={size}
        thickness={thickness}
        lineCap={lineCap}
        color={toColor(color)}
        backgroundColor={toColor(backgroundColor)}
        strokeDashoffset={StrokeDashoffset}
      />
      {children !== undefined && <Box styles={{ zIndex: 1, ...CENTERED }}>{children}</Box>}
    </Box>
  );
};

/** A ring that fills from one percentage to another. */
export const CircularProgressBar = withTheme('circularProgressBar')(ProgressRing);
