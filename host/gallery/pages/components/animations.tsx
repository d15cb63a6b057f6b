/*
 * Shows moving things: markers that run along a track under different easings, a box that changes
 * several properties at once, loading bones with a passing shine, and a row of dots that marks a
 * position. Page holds the state, and a press changes only the target values; the animation
 * components do the moving. The bones need no state and start by themselves.
 */
import { Spacer, Text, View } from '@component-factory/base';
import { Animation, type AnimationEasing, Button, Keyframes, LinearGradient, toEasing } from '@component-factory/components';
import { range } from 'es-toolkit';
import { useState } from 'react';

const COLUMN = { flexDirection: 'column' } as const;
/**
 * Width of a runner in pixels. The marker's target is 260 - 24 = 236, which leaves 24 for the
 * marker itself.
 */
const TRACK = 260;
/**
 * Page uses easingType as the React key, so a second curve of the same type would need another
 * key.
 */
const CURVES: readonly AnimationEasing[] = [
  { easingType: 'linear' },
  { easingType: 'ease' },
  { easingType: 'poly', value: 4 },
  { easingType: 'back', value: 2 },
  { easingType: 'elastic', value: 2 },
  { easingType: 'bounce' },
  { easingType: 'bezier', value: { x1: 0.68, y1: -0.6, x2: 0.32, y2: 1.6 } },
];
/**
 * One colour that goes from clear to 80 and back to clear, so the band has no hard edge on either
 * side.
 */
const SHINE = [
  { value: 'color_01.50', opacity: 0 },
  { value: 'color_01.50', opacity: 80 },
  { value: 'color_01.50', opacity: 0 },
] as const;

/**
 * The caption calls the easing function at half time and writes the progress with two decimals, so
 * curves can be compared without watching them.
 */
const Runner = ({ isRight, easing, paused }: { isRight: boolean; easing: AnimationEasing; paused: boolean }) => (
  <View styles={{ ...COLUMN, width: TRACK, marginBottom: 4 }}>
    <Animation paused={paused} transform={{ translateX: { value: isRight ? TRACK - 24 : 0, duration: 1000, easing } }}>
      <View sx={{ size: 'xSmall', radius: 'full', bg: 'color_02.100' }} />
    </Animation>
    <Text appearance="microcopy-75-02" color="color_01.400">{`${easing.easingType}, half-way ${toEasing(easing)(0.5).toFixed(2)}`}</Text>
  </View>
);

/**
 * The band is 120 wide and starts at -120, just outside the left edge, then ends at the bone's
 * width, just outside the right. For a width of 300 it travels 420 pixels, for 140 only 260, in
 * the same 1400 ms, so it is slower on short bones. The hidden overflow clips it outside the bone.
 */
const Bone = ({ width }: { width: number }) => (
  <View sx={{ w: width, h: 'xSmall', radius: 'nano', bg: 'color_01.80' }} styles={{ overflow: 'hidden' }}>
    <Keyframes from={{ transform: 'translateX(-120px)' }} to={{ transform: `translateX(${width}px)` }} duration={1400} iterationDelay={200}>
      <View styles={{ width: 120, height: '100%' }}>
        <LinearGradient colors={SHINE} useAngle angle={90} />
      </View>
    </Keyframes>
  </View>
);

export const Page = () => {
  // Drives the runners and the box below them; paused reaches the runners alone.
  const [isRight, setRight] = useState(false);
  const [paused, setPaused] = useState(false);
  // Raised with an updater function, so calls that come before the next render still add one each.
  const [ends, setEnds] = useState(0);
  // Both the previous and the present dot are kept, since each animation needs a start and an end.
  // They begin equal, so nothing moves at first. A press turns { last: 1, now: 1 } into { last: 1,
  // now: 2 }, and after 4 comes 0.
  const [dot, setDot] = useState({ last: 1, now: 1 });
  return (
    <View sx={{ bg: 'color_01.50', radius: 'xxxSmall', w: '100%', maxWidth: 390 }} styles={{ ...COLUMN, padding: 24 }}>
      <View styles={{ gap: 12 }}>
        <Button size="small" onPress={() => setRight(!isRight)}>
          Run
        </Button>
        <Button size="small" appearance="outline" onPress={() => setPaused(!paused)}>
          {paused ? 'Go on' : 'Hold'}
        </Button>
      </View>
      <Spacer vertical="s6" />
      {CURVES.map((easing) => (
        <Runner key={easing.easingType} isRight={isRight} easing={easing} paused={paused} />
      ))}
      <Spacer vertical={32} />
      <Animation
        generic={{ opacity: { value: isRight ? 1 : 0.3, duration: 600 }, height: { value: isRight ? 96 : 48, duration: 600, delay: 200 } }}
        transform={{ rotate: { value: isRight ? 4 : 0, duration: 300 }, scale: { value: isRight ? 1 : 0.9, duration: 300 } }}
        onAnimationEnd={() => setEnds((count) => count + 1)}
      >
        <View sx={{ h: '100%', radius: 'micro', bg: 'color_02.80' }} styles={{ alignItems: 'center', justifyContent: 'center' }}>
          <Text appearance="body-100-02" color="color_01.400">{`${ends} runs have ended`}</Text>
        </View>
      </Animation>
      <Spacer vertical={32} />
      <View styles={{ ...COLUMN, gap: 8 }}>
        {[300, 220, 140].map((width) => (
          <Bone key={width} width={width} />
        ))}
      </View>
      <Spacer vertical={32} />
      <View
        accessibilityLabel="Next"
        styles={{ height: 20, alignItems: 'center' }}
        onPress={() => setDot({ last: dot.now, now: (dot.now + 1) % 5 })}
      >
        {range(5).map((index) => {
          // Going from 1 to 2, dot 1 shrinks from 24 to 8 and dot 2 grows from 8 to 24; the others
          // get the same pose at both ends.
          const pose = (chosen: number) => ({
            width: index === chosen ? 24 : 8,
            height: 8,
            opacity: index === chosen ? 1 : 0.4,
            margin: 4,
          });
          return (
            <Keyframes key={index} from={pose(dot.last)} to={pose(dot.now)} iterationCount={1} fillMode="forwards">
              <View sx={{ size: '100%', radius: 'full', bg: 'color_02.100' }} />
            </Keyframes>
          );
        })}
      </View>
    </View>
  );
};
