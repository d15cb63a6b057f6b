import { type SegmentedControlSize, type SurfaceVariant, View } from '@component-factory/base';
import {
  CarouselNavigationDots,
  SegmentedControl,
  type SegmentedControlProps,
  SegmentedInput,
  type SegmentedInputProps,
  Typography,
} from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';
import { useState } from 'react';

const SURFACES: Readonly<Record<SurfaceVariant, 'color_01.50' | 'color_01.400' | 'color_02.100'>> = {
  light: 'color_01.50',
  dark: 'color_01.400',
  brand: 'color_02.100',
};
const SIZES: readonly SegmentedControlSize[] = ['small', 'medium', 'large'];
const MONTHS = ['January', 'February', 'March', 'April'].map((text) => ({ text }));
const SWITCH = [{ text: 'Expenses' }, { text: 'Income', badgeLabel: '3' }];
const GLYPHS = [
  { icon: { source: AurelleIconSet.Calendar.Outline }, accessibility: { accessibilityLabel: 'Calendar' } },
  { icon: { source: AurelleIconSet.Check.Outline }, text: 'Done' },
];

const Told = (props: SegmentedControlProps) => {
  const [told, tell] = useState<number>();
  return (
    <View styles={{ gap: 12, alignItems: 'center' }}>
      <SegmentedControl {...props} onChange={tell} />
      <Typography>{told}</Typography>
    </View>
  );
};

const Code = (props: SegmentedInputProps) => {
  const [value, setValue] = useState('');
  return <SegmentedInput {...props} value={value} onChange={setValue} />;
};

const Pages = ({ count }: { count: number }) => {
  const [page, setPage] = useState(0);
  return (
    <View styles={{ flexDirection: 'column', alignItems: 'flex-start', gap: 8 }} onPress={() => setPage((page + 1) % count)}>
      <CarouselNavigationDots numberOfDots={count} selectedIndex={page} />
      <Typography appearance="microcopy-75-02">{`Page ${page + 1} of ${count}`}</Typography>
    </View>
  );
};

export const Page = () => (
  <View styles={{ flexDirection: 'column', gap: 16, maxWidth: 560 }}>
    {(['light', 'dark', 'brand'] as const).map((variant) => (
      <View key={variant} sx={{ bg: SURFACES[variant], p: 's6' }} styles={{ flexDirection: 'column', gap: 12 }}>
        <SegmentedControl variant={variant} items={SWITCH} />
        <SegmentedControl variant={variant} items={GLYPHS} controlsWidth="auto" />
      </View>
    ))}
    {SIZES.map((size) => (
      <SegmentedControl key={size} size={size} variant="light" items={MONTHS} controlsWidth="full" />
    ))}
    <Told variant="light" items={MONTHS} controlsWidth="auto" initialItemActiveIndex={2} />
    <Code length={7} size="xLarge" name="Code from the message" />
    <Code
      length={3}
      size="medium"
      gap="s7"
      renderLabel={(index) => 2 * index + 1}
      inputFieldProps={{ native: { size: 'xLarge' } }}
      secureTextEntry
    />
    <Pages count={10} />
    <Pages count={3} />
    <View sx={{ bg: 'color_01.400', p: 's6' }}>
      <CarouselNavigationDots
        numberOfDots={4}
        selectedIndex={1}
        variant="dark"
        customDots={[
          { index: 3, type: 'outline' },
          { index: 5, type: 'icon', source: AurelleIconSet.Check.Outline },
        ]}
      />
    </View>
  </View>
);
