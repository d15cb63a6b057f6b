import LottieView, { type LottieViewProps } from 'lottie-react-native';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';

type StillLottieProps = LottieViewProps & { ref?: Ref<LottieView> };

/** What goes round, as it does unless told otherwise, shows its middle: its ends are often empty. */
const restOf = ({ loop = true }: StillLottieProps) => (loop ? 0.5 : 1);

const progressAt = (frame: number | undefined, props: StillLottieProps): number => {
  const { source } = props;
  return frame !== undefined && typeof source === 'object' && 'op' in source ? frame / (source.op - source.ip) : restOf(props);
};

/** The player for customers who want less motion: it shows at once where playing leads. */
export const StillLottie = ({ ref, ...props }: StillLottieProps) => {
  const { source, autoPlay, loop = true, onAnimationFinish } = props;
  /** Where the owner sent it. Another animation begins on its own. */
  const [sent, setSent] = useState<{ source: typeof source; progress: number }>();
  const ownProgress = autoPlay ? restOf(props) : 0;
  const finish = useEffectEvent(() => onAnimationFinish?.(false));
  useEffect(() => {
    if (autoPlay && !loop) finish();
  }, [source, autoPlay, loop]);

  const play = (_from?: number, to?: number) => {
    setSent({ source, progress: progressAt(to, props) });
    if (!loop) onAnimationFinish?.(false);
  };
  useImperativeHandle(ref as Ref<Pick<LottieView, 'play' | 'pause' | 'resume' | 'reset'>>, () => ({
    play,
    resume: play,
    pause: () => {},
    reset: () => setSent({ source, progress: 0 }),
  }));
  return <LottieView progress={sent?.source === source ? sent.progress : ownProgress} {...props} autoPlay={false} />;
};
