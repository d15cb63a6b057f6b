/*
 * Shows an accounts carousel above several set-ups of the general one. Row wraps a carousel with a
 * title line that repeats the last index reported by onChange and, when steps is set, with links
 * that drive it through its ref. The coloured slides read the position from the carousel's
 * context, so Current has to be rendered inside a Carousel.
 */
import { Box } from '@component-factory/base';
import {
  type AccountListItemProps,
  AccountsCarousel,
  Carousel,
  CarouselContext,
  type CarouselHandle,
  type CarouselProps,
  Link,
  Typography,
} from '@component-factory/components';
import { useRef, useState } from 'react';
import { picture } from '../../picture.ts';

const COLORS = ['#F6C5AF', '#BBDDF5', '#C9E7C1', '#F7E2A5', '#E3C9F2'] as const;
type Color = (typeof COLORS)[number];

/**
 * The index tells the entries apart: the account numbers end in 5670, 5671 and 5672, and the
 * balances are 1234.56 times 1, 2 and 3.
 */
const ACCOUNTS = ['Conta à ordem', 'Conta poupança', 'Conta conjunta'].map((text, index): AccountListItemProps => ({
  profile: { image: { source: picture } },
  middleContent: { title: { text }, accountNumber: { text: `0007 0000 1234 567${index}` } },
  balance: { amount: 1234.56 * (index + 1), currency: 'EUR' },
  radius: true,
  shadow: true,
}));

const Current = () => {
  // The index counts from zero, so index 0 in a carousel of 5 reads "1 / 5".
  const { currentIndex, dataLength } = CarouselContext.useDataContext().state;
  return <Typography appearance="body-75-02">{`${currentIndex + 1} / ${dataLength}`}</Typography>;
};

const renderColor = ({ item, index }: { item: Color; index: number }) => (
  <Box styles={{ flexDirection: 'column', margin: 4, padding: 12, borderRadius: 16, gap: 8, backgroundColor: item }}>
    <Typography>{`Slide ${index + 1}`}</Typography>
    <Current />
  </Box>
);
/**
 * Text and colour are both looked up by index, so the list of notes has to stay as long as COLORS.
 */
const renderNote = ({ index }: { index: number }) => (
  <Box styles={{ margin: 4, padding: 12, borderRadius: 16, backgroundColor: COLORS[index] }}>
    <Typography>{['A note', 'Another one', 'One that is longer', 'A short one', 'The last'][index]}</Typography>
  </Box>
);

/**
 * The remaining props are spread last, so a caller can replace the defaults, as "Of any width"
 * does with renderItem. A caller's own onChange would likewise replace the one that updates the
 * title.
 */
const Row = ({ title, steps = false, ...props }: Partial<CarouselProps<Color>> & { title: string; steps?: boolean }) => {
  // Empty until the carousel has mounted, hence the optional calls in the links. Indexes passed
  // through it count from zero: goTo with 3 reaches the fourth slide.
  const carousel = useRef<CarouselHandle>(null);
  const [said, say] = useState('');
  return (
    <Box styles={{ flexDirection: 'column', gap: 8 }}>
      <Typography appearance="body-75-02">{`${title}: ${said}`}</Typography>
      <Carousel ref={carousel} data={COLORS} renderItem={renderColor} onChange={(index) => say(`slide ${index + 1}`)} {...props} />
      {steps && (
        <Box styles={{ justifyContent: 'space-between' }}>
          <Link middleContent="Back" onPress={() => carousel.current?.previous()} />
          <Link middleContent="To the fourth" onPress={() => carousel.current?.goTo({ index: 3 })} />
          <Link middleContent="On" onPress={() => carousel.current?.next()} />
        </Box>
      )}
    </Box>
  );
};

export const Page = () => (
  <Box styles={{ flexDirection: 'column', gap: 24, maxWidth: 420 }}>
    <AccountsCarousel data={ACCOUNTS} itemWidth={300} />
    <Row title="In the middle" snap centered pressToSlide itemWidth={200} interpolators={{ scale: 0.85, opacity: 0.5 }} steps />
    <Row title="A ring" snap centered infinite pressToSlide itemWidth={200} steps />
    <Row title="Gliding" itemWidth={140} pressToSlide />
    <Row title="Of any width" snap renderItem={renderNote} pressToSlide />
    <Row title="Full width, from the third" snap fullWidthItem initialIndex={2} dots="none" />
  </Box>
);
