import { type SegmentedProgressBarRecord, useHandler } from '@component-factory/base';
import { range } from 'es-toolkit';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { Segment, Segments } from './Segments.tsx';
import type { PlayProps, ProgressBarHandle } from './types.ts';

type Role = 'before' | 'running' | 'after';
const roleOf = (index: number, current: number): Role => {
  if (index === current) return 'running';
  return index < current ? 'before' : 'after';
};

/** Steps that fill one after the other; the owner moves on when asked to. */
export const PlaySegments = ({
  look,
  numberOfSteps = 1,
  activeStep = 0,
  playState = 'running',
  animationProgressDuration = look.animation.duration,
  thresholdValue = Infinity,
  onChange,
  onSegmentedProgressFinish,
  ref,
  ...props
}: PlayProps & { look: SegmentedProgressBarRecord }) => {
  const [current, setCurrent] = useState(activeStep);
  const running = useRef<ProgressBarHandle>(null);
  const fill = useRef(0);
  const lastActive = useRef(activeStep);
  const keepPlayState = useHandler(() => {
    if (playState === 'running') running.current?.start();
    else running.current?.pause();
  });
  const restart = () => {
    running.current?.resetAnimation();
    keepPlayState();
  };

  const show = (step: number) => {
    if (step !== current) fill.current = 0;
    setCurrent(step);
  };
  const follow = useEffectEvent(() => {
    const isStepBack = activeStep < lastActive.current;
    lastActive.current = activeStep;
    if (numberOfSteps < 1) return;
    if (!(activeStep >= 0)) {
      restart();
      onChange?.(0);
    } else if (activeStep >= numberOfSteps) onChange?.(numberOfSteps - 1);
    else if (isStepBack && fill.current > thresholdValue) {
      restart();
      onChange?.(current);
    } else show(activeStep);
  });
  useEffect(() => follow(), [activeStep]);
  useEffect(() => keepPlayState(), [keepPlayState, playState, current]);
  useImperativeHandle(ref, () => ({
    reset: () => {
      if (current === 0) return restart();
      show(0);
      onChange?.(0);
    },
  }));

  const advance = () => {
    if (current === numberOfSteps - 1) onSegmentedProgressFinish?.();
    else onChange?.(current + 1);
  };
  const runningProps = {
    ref: running,
    animated: true,
    essential: true,
    animationProgressDuration,
    onChange: (progress: number) => {
      fill.current = progress;
    },
    onAnimationEnd: advance,
  };
  return (
    <Segments look={look} count={numberOfSteps} active={current}>
      {range(numberOfSteps).map((index) => {
        const role = roleOf(index, current);
        return (
          <Segment
            {...props}
            key={`${index} ${role}`}
            look={look}
            index={index}
            isLast={index === numberOfSteps - 1}
            isFilled={role !== 'after'}
            progress={role === 'after' ? 0 : 100}
            {...(role === 'running' && runningProps)}
          />
        );
      })}
    </Segments>
  );
};
