/*
 * Exercises the box primitives in titled samples: styling, spacing, pressing, scrolling and
 * measuring. Each sample that reacts keeps its own state, so pressing or scrolling in one doesn't
 * render the others again. `Page` itself holds no state and only arranges them.
 */
import { Box, type BoxHandle, Spacer, Touchable, useBoxMeasurements, useScrollTo, useSpringValue } from '@component-factory/base';
import { type ReactNode, useRef, useState } from 'react';
import { Text } from 'react-native';
import { ThemeText } from '../../ThemeText.tsx';

/**
 * The space belongs below each sample, so the last one has it too.
 */
const Sample = ({ title, children }: { title: string; children: ReactNode }) => (
  <Box sx={{ flexDirection: 'column', gap: 's3', mb: 's7' }}>
    <ThemeText>{title}</ThemeText>
    {children}
  </Box>
);

/**
 * Contrasts two ways to style a box: `sx` takes design tokens, `styles` takes style-sheet values,
 * either as numbers or as texts such as "80px". In "12px 0px" the first value rounds the top left
 * and bottom right corners and the second leaves the other two square, much like the tokens `btlr`
 * and `bbrr` in the box before it.
 */
const Styles = () => (
  <Box sx={{ flexWrap: 'wrap', gap: 's5' }}>
    <Box sx={{ size: 'big', bg: 'color_02.100', br: 'micro' }} />
    <Box sx={{ size: 'big', bg: 'color_01.50', br: 'full', shadow: 'shadow_05' }} />
    <Box sx={{ w: 'big', h: 'big', bg: (withAlpha) => withAlpha('color_02.100', 0.3), btlr: 'large', bbrr: 'large' }} />
    <Box styles={{ width: '80px', height: '80px', border: '2px dashed #808A99', borderRadius: '12px 0px', padding: '8px 16px' }}>
      <Box sx={{ w: '100%', h: '100%', bg: 'color_02.80' }} />
    </Box>
    <Box styles={{ width: 80, height: 80, backgroundImage: 'linear-gradient(135deg, #5B2BE0, #E0457B)', borderRadius: 16 }} />
    <Box
      styles={{ width: '80px', height: '80px', borderWidth: '4px', borderColor: '#5B2BE0', borderRadius: 8 }}
      native={{ outerBorder: true }}
    />
  </Box>
);

const Pressing = () => {
  const [presses, setPresses] = useState(0);
  const [isHeld, setHeld] = useState(false);
  const scale = useSpringValue(1);
  // Touch start and end drive two things together: the state changes the background through a
  // render, and the spring moves the scale between 1 and 0.92. `void` marks the result of `start`
  // as deliberately unused. Counting is left to `onPress`, since a touch can end without having
  // been a press.
  const press = (isDown: boolean) => {
    setHeld(isDown);
    void scale.start(isDown ? 0.92 : 1);
  };
  return (
    <Box sx={{ gap: 's5', alignItems: 'center' }}>
      <Box.Animated style={{ transform: [{ scale }] }}>
        <Touchable
          testID="pressable"
          accessibility={{ accessibilityRole: 'button', accessibilityLabel: 'Press me' }}
          sx={{ ph: 's6', pv: 's5', br: 'full', bg: isHeld ? 'color_02.300' : 'color_02.100' }}
          onPress={() => setPresses((count) => count + 1)}
          onTouchStart={() => press(true)}
          onTouchEnd={() => press(false)}
        >
          <Text style={{ color: 'white' }}>Press me</Text>
        </Touchable>
      </Box.Animated>
      <ThemeText>{`pressed ${presses} times`}</ThemeText>
    </Box>
  );
};

/**
 * The numbers 1 to 30, which serve as label, key and the value compared with `chosen`.
 */
const CHIPS = Array.from({ length: 30 }, (_, index) => index + 1);

const Scrolling = () => {
  const [chosen, setChosen] = useState(18);
  // The hook needs both refs: one on the scrolling box, the other on the chosen chip. Just one
  // chip matches `chosen`, so the item ref has a single holder, and it moves to another chip when
  // a press changes the state. Starting at 18 puts the chosen chip well into the row, which gives
  // the hook something to scroll to.
  const { scrollViewRef, activeItemRef } = useScrollTo({ align: 'smart' });
  return (
    <Box
      ref={scrollViewRef}
      testID="chips"
      scroll={{ direction: 'horizontal', showScrollBar: false, native: { containerProps: { gap: '8px' } } }}
    >
      {CHIPS.map((chip) => (
        <Box
          key={chip}
          ref={chip === chosen ? activeItemRef : undefined}
          accessibility={{ accessibilityRole: 'button', accessibilityState: { selected: chip === chosen } }}
          sx={{
            size: 'large',
            br: 'full',
            bg: chip === chosen ? 'color_02.100' : 'color_01.70',
            alignItems: 'center',
            justifyContent: 'center',
          }}
          onPress={() => setChosen(chip)}
        >
          <Text style={{ color: chip === chosen ? 'white' : 'black' }}>{chip}</Text>
        </Box>
      ))}
    </Box>
  );
};

const Measured = () => {
  const ref = useRef<BoxHandle>(null);
  // `dimensions` is empty until the box has been measured, and the text says so until then. Both
  // sides are rounded: 215.6 by 52.3 reads "216 × 52". The text sits within the box that it
  // describes, while the width is set as 60% and doesn't follow the text.
  const { dimensions } = useBoxMeasurements({ ref });
  return (
    <Box ref={ref} sx={{ w: '60%', p: 's5', br: 'micro', bg: 'color_01.70' }}>
      <ThemeText color="black">
        {dimensions ? `${Math.round(dimensions.width)} × ${Math.round(dimensions.height)}` : 'not measured'}
      </ThemeText>
    </Box>
  );
};

export const Page = () => (
  <Box sx={{ flexDirection: 'column' }}>
    <Sample title="Tokens, style-sheet texts, borders, shadows, gradients">
      <Styles />
    </Sample>
    <Sample title="Space between: s4, xxxSmall, 40">
      <Box>
        <Box sx={{ size: 'small', bg: 'color_02.100' }} />
        <Spacer horizontal="s4" />
        <Box sx={{ size: 'small', bg: 'color_02.100' }} />
        <Spacer horizontal="xxxSmall" />
        <Box sx={{ size: 'small', bg: 'color_02.100' }} />
        <Spacer horizontal={40} />
        <Box sx={{ size: 'small', bg: 'color_02.100' }} />
      </Box>
    </Sample>
    <Sample title="Pressing">
      <Pressing />
    </Sample>
    <Sample title="Scrolling to the chosen one">
      <Scrolling />
    </Sample>
    <Sample title="Measuring">
      <Measured />
    </Sample>
  </Box>
);
