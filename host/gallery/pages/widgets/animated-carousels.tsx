/*
 * Runs one carousel widget through several set-ups: selected from outside, stepped by pressing an
 * item, looping, and advancing by itself. A shared wrapper supplies the coloured slides and a line
 * of text that tells the last page or press, and each example passes only the props in which it
 * differs.
 */
import { Box } from '@component-factory/base';
import { Button, Link, Typography } from '@component-factory/components';
import { type CarouselHandle, ReanimatedCarousel, type ReanimatedCarouselProps } from '@vantor/core/widgets';
import { useRef, useState } from 'react';

const COLORS = ['#F6C5AF', '#BBDDF5', '#C9E7C1', '#F7E2A5', '#E3C9F2'] as const;

/**
 * The props are spread after the defaults, so an example's itemDimensions or onChange replaces the
 * one set here. In the example chosen from outside the text thus reports opened slides but no page
 * changes. Without a width in itemDimensions a slide fills 100%.
 */
const Slides = ({ title, data = COLORS, ...props }: Partial<ReanimatedCarouselProps<`#${string}`>> & { title: string }) => {
  const [said, say] = useState('');
  return (
    <Box styles={{ flexDirection: 'column', gap: 8 }}>
      <Typography appearance="body-75-02">{`${title}: ${said}`}</Typography>
      <ReanimatedCarousel
        data={data}
        itemDimensions={{ height: 120 }}
        carouselWidth={358}
        onChange={(index) => say(`page ${index + 1}`)}
        {...props}
      >
        {(backgroundColor, index) => (
          <Box
            styles={{
              width: props.itemDimensions?.width ?? '100%',
              height: '100%',
              padding: 16,
              borderRadius: 16,
              justifyContent: 'space-between',
              backgroundColor,
            }}
          >
            <Typography>{`Slide ${index + 1}`}</Typography>
            <Link middleContent="Open" onPress={() => say(`opened ${index + 1}`)} />
          </Box>
        )}
      </ReanimatedCarousel>
    </Box>
  );
};

const Chosen = () => {
  // Both the carousel's onChange and the numbered buttons write this index, which keeps them in
  // step; it starts at 2, the third colour.
  const [selectedIndex, select] = useState(2);
  return (
    <>
      <Slides title="Chosen from outside" selectedIndex={selectedIndex} onChange={select} showNavigationDots />
      <Box styles={{ gap: 8 }}>
        {COLORS.map((color, index) => (
          <Button key={color} size="small" appearance="outline" onPress={() => select(index)}>{`${index + 1}`}</Button>
        ))}
      </Box>
    </>
  );
};

const Stepping = () => {
  const carousel = useRef<CarouselHandle>(null);
  // Decides by where on the page the press landed, not by which item was hit: 194 goes back, 195
  // goes forward.
  const step = (x: number) => (x < 195 ? carousel.current?.prev() : carousel.current?.next());
  return (
    <Slides
      ref={carousel}
      title="A press on a neighbour"
      itemDimensions={{ width: 200, height: 100 }}
      spaceBetweenItems={16}
      windowSize={11}
      interpolators={{ inputRange: [-0.75, 0, 0.75], scale: [0.6, 1, 0.6], opacity: [0.8, 1, 0.8] }}
      onItemPress={({ nativeEvent }) => step(nativeEvent.pageX)}
    />
  );
};

export const Page = () => (
  <Box styles={{ flexDirection: 'column', gap: 24 }}>
    <Chosen />
    <Stepping />
    <Slides
      title="Round and round"
      loop
      initialItem={3}
      itemDimensions={{ width: 250, height: 100 }}
      interpolators={{ scale: [0.85, 1, 0.85], opacity: [0.3, 1, 0.3] }}
    />
    <Slides title="By itself" loop autoPlay autoPlayInterval={3000} spaceBetweenItems={16} data={COLORS.slice(0, 2)} />
  </Box>
);
