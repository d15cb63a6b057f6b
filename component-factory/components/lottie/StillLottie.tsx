import LottieView, { type LottieViewProps } from 'lottie-react-native';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';

type StillLottieProps = LottieViewProps & { ref?: Ref<LottieView> };

/** What goes round, as it does unless told otherwise, shows its middle: its ends are often empty. */
const restOf = ({ loop = true }: StillLottieProps) => (loop ? 0.5 : 1);

const progressAt = (frame: number | undefined, props: StillLottieProps): number => {
  const { source } = props;
  return frame !== undefined && typeof source === 'object' && 'op' in source ? frame / (source.op - source.ip - 1) : restOf(props);
};

/** The player for customers who want less motion: it shows at once where playing leads. */
export const StillLottie = ({ ref, ...props }: StillLottieProps) => {
  const { autoPlay, loop = true, onAnimationFinish } = props;
  const [progress, setProgress] = useState(() => (autoPlay ? restOf(props) : 0));
  const finish = useEffectEvent(() => onAnimationFinish?.(false));
  useEffect(() => {
    if (autoPlay && !loop) finish();
  }, [autoPlay, loop]);

  const play = (_from?: number, to?: number) => {
    setProgress(progressAt(to, props));
    if (!loop) onAnimationFinish?.(false);
  };
  useImperativeHandle(ref as Ref<Pick<LottieView, 'play' | 'pause' | 'resume' | 'reset'>>, () => ({
    play,
    resume: play,
    pause: () => {},
    reset: () => setProgress(0),
  }));
  return <LottieView progress={progress} {...props} autoPlay={false} />;
};
