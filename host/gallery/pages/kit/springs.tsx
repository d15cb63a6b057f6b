/*
 * Demonstrates the kit's spring hooks and gestures in six sections that share no state. In each
 * demo a press or gesture changes React state or starts a spring value, and the animated views
 * read that value through their style or props. Ball, Mixed, Popup and Ring set a new target by
 * state; Sheet and Hold also write to the value directly while a finger moves.
 */
import {
  Gesture,
  springAnimated,
  Text,
  useCircularProgressBarController,
  useDrag,
  useGestures,
  useSpring,
  useSpringPopup,
  useSpringValue,
  useSpringValueReaction,
  useTap,
  View,
} from '@component-factory/base';
import { type ReactNode, useState } from 'react';
import { View as PlatformView } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

/**
 * Lets the SVG circle take a spring value as a prop. Made once at module level, since a component
 * type created during render would differ each time and make React remount the circle.
 */
const AnimatedCircle = springAnimated(Circle);
const TRACK = 240;

const Section = ({ title, hint, children }: { title: string; hint: string; children: ReactNode }) => (
  <View styles={{ flexDirection: 'column', gap: 8 }}>
    <Text appearance="headline-100-02" color="color_01.500">
      {title}
    </Text>
    <Text appearance="body-75-02" color="color_01.400">
      {hint}
    </Text>
    {children}
  </View>
);

const Ball = () => {
  const [isRight, setRight] = useState(false);
  // The target alternates between 0 and 240 - 48 = 192, so the ball's left edge stops 48 short of
  // the track's end. A press in mid-run only swaps the target; the same value carries on from
  // where it is.
  const x = useSpringValueReaction(isRight ? TRACK - 48 : 0, { config: { tension: 60, friction: 9 } });
  return (
    <View
      testID="track"
      sx={{ w: TRACK, h: 'large', radius: 'full', bg: 'color_02.80' }}
      onPress={() => setRight(!isRight)}
      native={{ attributes: { accessibilityLabel: 'Reverse' } }}
    >
      <View.Animated testID="ball" sx={{ size: 'large', radius: 'full', bg: 'color_02.100' }} style={{ transform: [{ translateX: x }] }} />
    </View>
  );
};

const Sheet = () => {
  // One value drives both movement and size, so they can't drift apart. Pulled down by 60, halfway
  // from 0 to 120, the sheet is scaled to 0.97; past 120 the clamp holds it at 0.94 while it still
  // moves.
  const y = useSpringValue(0, { config: { tension: 220, friction: 18 } });
  const [taps, setTaps] = useState(0);
  // During the drag the offset is applied at once, so the sheet stays under the finger. The last
  // event aims at 0 without immediate, which lets the spring carry the sheet back.
  const drag = useDrag('y', ({ offset, last }) => void y.start({ to: last ? 0 : offset, immediate: !last }));
  // Drag and tap are merged into one set of handlers, spread on the plain outer view. That view
  // stays still while the animated one inside it moves.
  const gestures = useGestures([drag, useTap(() => setTaps((count) => count + 1))]);
  return (
    <PlatformView {...gestures()} testID="sheet" style={{ width: TRACK }}>
      <View.Animated
        sx={{ h: 'big', radius: 'xxxSmall', bg: 'color_01.50', shadow: 'shadow_02' }}
        styles={{ alignItems: 'center', justifyContent: 'center' }}
        style={{ transform: [{ translateY: y }, { scale: y.to([-120, 0, 120], [1.06, 1, 0.94], 'clamp') }] }}
      >
        <Text appearance="body-100-02" color="color_01.400">{`Tapped ${taps} times`}</Text>
      </View.Animated>
    </PlatformView>
  );
};

const Mixed = () => {
  const [isOn, setOn] = useState(false);
  // Both targets name the same keys in the same units, percent, hex colour and degrees, so each
  // value has a matching start and end to run between.
  const { width, backgroundColor, rotate } = useSpring({
    to: isOn
      ? { width: '100%', backgroundColor: '#2E9E6B', rotate: '180deg' }
      : { width: '30%', backgroundColor: '#C2413A', rotate: '0deg' },
    config: { duration: 600 },
    // Called with each key: the angle starts 200 ms after width and colour and, at the same 600 ms
    // duration, ends about 800 ms after the press.
    delay: (key) => (key === 'rotate' ? 200 : 0),
  });
  return (
    <View sx={{ w: TRACK }} onPress={() => setOn(!isOn)} accessibilityLabel="Run">
      <View.Animated sx={{ h: 'small', radius: 'nano' }} styles={{ justifyContent: 'flex-end' }} style={{ width, backgroundColor }}>
        <View.Animated sx={{ w: 'nano', h: 'small', bg: 'color_01.50' }} style={{ transform: [{ rotate }] }} />
      </View.Animated>
    </View>
  );
};

const Popup = () => {
  const [visible, setVisible] = useState(false);
  // The layers below are mounted by visibilitySignal, not by visible. The press that closes the
  // popup turns visible false straight away, so tying them to it would remove them before a
  // closing movement could be seen. The backdrop's value is halved for its opacity: 0.5 gives
  // 0.25, and 1 gives 0.5.
  const { value, valueBackdrop, visibilitySignal, animate } = useSpringPopup({ visible, delayBackdrop: 150 });
  return (
    <View
      sx={{ w: TRACK, h: 120, radius: 'micro', bg: 'color_01.70' }}
      styles={{ overflow: 'hidden' }}
      onPress={() => setVisible(!visible)}
      accessibilityLabel="Popup"
    >
      {visibilitySignal && (
        <>
          <View.Animated
            sx={{ size: '100%', bg: 'color_01.500' }}
            styles={{ position: 'absolute' }}
            style={{ opacity: valueBackdrop.to([0, 1], [0, 0.5]) }}
          />
          <View.Animated
            sx={{ size: 'big', radius: 'micro', bg: 'color_01.50', m: 'auto' }}
            style={{ opacity: value, transform: [{ translateY: animate({ from: 40, to: 0 }) }, { scale: animate({ from: 0.8 }) }] }}
          />
        </>
      )}
    </View>
  );
};

/**
 * Feeds both the progress controller and the Svg's width and height, so the computed centre and
 * radius fit the drawing area.
 */
const SIZE = { size: 96, thickness: 8 };
const Ring = () => {
  // Runs 25, 50, 75, 100 and then back to 25. The test for exactly 100 holds because the start and
  // the step are both 25.
  const [end, setEnd] = useState(25);
  // The dash pattern is as long as the whole circumference, so the animated offset alone decides
  // how much of the green ring shows.
  const { StrokeDashoffset, circleProps } = useCircularProgressBarController({ duration: 800, progress: { end }, circleConfigs: SIZE });
  const { center, radius, circumference } = circleProps;
  // Shared by the grey track and the green ring so that one lies exactly over the other.
  const ring = { cx: center, cy: center, r: radius, strokeWidth: SIZE.thickness, fill: 'none' };
  return (
    <View onPress={() => setEnd(end === 100 ? 25 : end + 25)} native={{ attributes: { accessibilityLabel: 'More' } }}>
      <Svg width={SIZE.size} height={SIZE.size}>
        <Circle {...ring} stroke="#8884" />
        <AnimatedCircle {...ring} stroke="#2E9E6B" strokeDasharray={circumference} strokeDashoffset={StrokeDashoffset} />
      </Svg>
    </View>
  );
};

/**
 * The long press changes only the colour and text, by state; the pan changes only the position,
 * through y. While the pan lasts y is set at once, and its end springs back to 0.
 */
const Hold = () => {
  const [isHeld, setHeld] = useState(false);
  const y = useSpringValue(0);
  return (
    <Gesture
      longPress={{ onStart: () => setHeld(true), onEnd: () => setHeld(false) }}
      pan={{ onUpdate: ({ translationY }) => void y.start({ to: translationY, immediate: true }), onEnd: () => void y.start(0) }}
    >
      <PlatformView style={{ width: TRACK }}>
        <View.Animated
          sx={{ h: 'xLarge', radius: 'micro', bg: isHeld ? 'color_02.100' : 'color_02.70' }}
          styles={{ alignItems: 'center', justifyContent: 'center' }}
          style={{ transform: [{ translateY: y }] }}
        >
          <Text appearance="body-100-02" color={isHeld ? 'color_01.50' : 'color_01.400'}>
            {isHeld ? 'Held' : 'Hold or drag'}
          </Text>
        </View.Animated>
      </PlatformView>
    </Gesture>
  );
};

export const Page = () => (
  <View sx={{ bg: 'color_01.60', radius: 'xxxSmall' }} styles={{ flexDirection: 'column', gap: 32, padding: 24 }}>
    <Section title="Reverse" hint="Press while it moves: it turns round and keeps its speed.">
      <Ball />
    </Section>
    <Section title="Drag" hint="Drag it up or down and let go, or tap it.">
      <Sheet />
    </Section>
    <Section title="Hold" hint="The gesture wrapper tells a hold from a drag.">
      <Hold />
    </Section>
    <Section title="Shares, colours, angles" hint="Press to run; the angle follows later.">
      <Mixed />
    </Section>
    <Section title="Popup" hint="The backdrop comes later and goes at once.">
      <Popup />
    </Section>
    <Section title="Ring" hint="Press for a quarter more.">
      <Ring />
    </Section>
  </View>
);
