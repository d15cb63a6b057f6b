/*
 * Turns one count of parts, running over all steps, into a fill and a width for each segment. The
 * count is clamped first and then placed in a step, and drawing and announcement both use the
 * clamped value. The caller owns the count, so a correction or a reset is asked for through
 * `onChange`.
 */
import type { SegmentedProgressBarRecord } from '@component-factory/base';
import { sum } from 'es-toolkit';
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { Segment, Segments } from './Segments.tsx';
import { clampSubStep, fillOfSubStep, findSubStep } from './subSteps.ts';
import type { ProgressBarHandle, SubStepsProps } from './types.ts';

/** Steps made of parts: those before the current one are full, and that one is wider. */
export const SubStepSegments = ({
  look,
  steps,
  activeSubStep = 0,
  activeProgressBarFlex = look.defaultActiveProgressBarFlex,
  layout,
  onChange,
  ref,
  ...props
}: SubStepsProps & { look: SegmentedProgressBarRecord }) => {
  const current = useRef<ProgressBarHandle>(null);
  const subStep = clampSubStep(activeSubStep, steps);
  const { step, reached } = findSubStep(subStep, steps);

  // With steps [3, 2] and a count of 9, the caller is told 4. The effect event reads the latest
  // steps and handler, while the effect itself runs again only when the count changes.
  const correct = useEffectEvent(() => {
    if (subStep !== activeSubStep && sum(steps) > 0) onChange?.(subStep);
  });
  useEffect(() => correct(), [activeSubStep]);
  // At part 0 there is no other count to ask for, so the current bar is refilled directly through
  // its own handle.
  useImperativeHandle(ref, () => ({
    reset: () => {
      if (activeSubStep === 0) current.current?.resetAnimation();
      else onChange?.(0);
    },
  }));

  const fillOf = (index: number, parts: number) => {
    if (index === step) return fillOfSubStep(reached, parts, look.subStepModeConfig);
    return index < step ? 100 : 0;
  };
  return (
    <Segments look={look} count={sum(steps)} active={subStep} layout={layout}>
      {steps.map((parts, index) => (
        <Segment
          {...props}
          // oxlint-disable-next-line react/no-array-index-key -- a step is its place
          key={index}
          look={look}
          index={index}
          isLast={index === steps.length - 1}
          isFilled={index <= step}
          progress={fillOf(index, parts)}
          animated
          flex={index === step ? activeProgressBarFlex : 1}
          ref={index === step ? current : undefined}
        />
      ))}
    </Segments>
  );
};
