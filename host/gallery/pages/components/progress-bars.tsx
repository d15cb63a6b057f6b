/*
 * Shows progress bars in three uses: plain bars that follow a number, a story bar that advances by
 * itself, and a bar whose steps are divided into parts. The parent component holds the position in
 * each case and passes it down; the segmented bars report changes back through `onChange`, so
 * buttons and bars write to the same state.
 */
import { View } from '@component-factory/base';
import { Button, ProgressBar, SegmentedProgressBar, type SegmentedProgressBarHandle, Typography } from '@component-factory/components';
import { useRef, useState } from 'react';

/**
 * `as const` keeps `'column'` as a literal type; otherwise it would widen to `string` and no
 * longer fit a style that accepts fixed words.
 */
const COLUMN = { flexDirection: 'column', gap: 12 } as const;
const STEPS = [3, 2, 4];
const GREEN = [{ value: 'color_06.100' }, { value: 'color_02.100' }] as const;

/**
 * One number feeds four bars, so a press lets the immediate and the animated ones be compared. The
 * choice of 150 goes past a full bar on purpose of comparison, and the heading prints it
 * unchanged.
 */
const Bars = () => {
  const [progress, setProgress] = useState(40);
  return (
    <View styles={COLUMN}>
      <Typography>{`At ${progress} per cent, at once and on a spring`}</Typography>
      <ProgressBar progress={progress} />
      <ProgressBar progress={progress} animated size="micro" />
      <ProgressBar progress={progress} animated size="mini" gradient={{ colors: GREEN, useAngle: true, angle: 90 }} />
      <ProgressBar progress={progress} contentProps={{ bg: 'color_03.100' }} containerProps={{ bg: 'color_03.50' }} size="micro" />
      <View styles={{ gap: 12, flexWrap: 'wrap' }}>
        {[0, 40, 100, 150].map((next) => (
          <Button key={next} size="small" appearance="outline" onPress={() => setProgress(next)}>
            {String(next)}
          </Button>
        ))}
      </View>
    </View>
  );
};

/**
 * Playback runs in a loop with the bar: it calls `setStep` as it advances, and the new step
 * returns as `activeStep`. When the bar finishes, the state becomes paused, so the button then
 * offers "Play".
 */
const Story = () => {
  const [step, setStep] = useState(0);
  const [isPaused, setPaused] = useState(false);
  // Needed for `reset`, which is called on the bar directly and is not expressed through props.
  const bar = useRef<SegmentedProgressBarHandle>(null);
  return (
    <View styles={COLUMN}>
      <Typography>{`Step ${step + 1}, each lasts 3 seconds`}</Typography>
      <SegmentedProgressBar
        mode="play"
        ref={bar}
        numberOfSteps={4}
        activeStep={step}
        playState={isPaused ? 'paused' : 'running'}
        animationProgressDuration={3000}
        thresholdValue={30}
        onChange={setStep}
        onSegmentedProgressFinish={() => setPaused(true)}
      />
      <View styles={{ gap: 12, flexWrap: 'wrap' }}>
        <Button size="small" appearance="outline" onPress={() => setPaused(!isPaused)}>
          {isPaused ? 'Play' : 'Pause'}
        </Button>
        <Button size="small" appearance="outline" onPress={() => setStep(step - 1)}>
          Back
        </Button>
        <Button size="small" appearance="outline" onPress={() => setStep(step + 1)}>
          Next
        </Button>
        <Button size="small" appearance="outline" onPress={() => bar.current?.reset()}>
          Reset
        </Button>
      </View>
    </View>
  );
};

/**
 * `part` is a single zero-based index although the parts are spread over three steps of 3, 2 and
 * 4, nine in total. It starts at 1, shown as "Part 2".
 */
const Parts = () => {
  const [part, setPart] = useState(1);
  return (
    <View styles={COLUMN}>
      <Typography>{`Part ${part + 1} of steps with ${STEPS.join(', ')} parts`}</Typography>
      <SegmentedProgressBar steps={STEPS} activeSubStep={part} onChange={setPart} />
      <View styles={{ gap: 12 }}>
        <Button size="small" appearance="outline" onPress={() => setPart(part - 1)}>
          Back
        </Button>
        <Button size="small" appearance="outline" onPress={() => setPart(part + 1)}>
          Next
        </Button>
      </View>
    </View>
  );
};

/**
 * The spread comes first, so the gap of 40 replaces the 12 from `COLUMN` between the three
 * sections.
 */
export const Page = () => (
  <View sx={{ bg: 'color_01.50', radius: 'xxxSmall', w: '100%', maxWidth: 400 }} styles={{ ...COLUMN, gap: 40, padding: 24 }}>
    <Bars />
    <Story />
    <Parts />
  </View>
);
