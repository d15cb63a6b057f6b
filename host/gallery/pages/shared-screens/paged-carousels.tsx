/*
 * Puts paged carousels of two lengths next to chip carousels in several starting states. Each
 * paged example keeps a log of the page values its carousel reports and can be driven from outside
 * through a ref, while the chip examples hold the selected index in state and feed it back in.
 */
import { Box } from '@component-factory/base';
import { Button, Typography } from '@component-factory/components';
import { CarouselWithCustomPagination, ChipsCarousel, type PagedCarouselHandle } from '@vantor/core/screen-kit';
import { range } from 'es-toolkit';
import { useRef, useState } from 'react';

const GOALS = ['Férias', 'Casa nova', 'Carro', 'Estudos', 'Casamento', 'Presentes', 'Reforma', 'Obras'];
/**
 * range counts from 0, so a count of 3 gives Conta 1, Conta 2 and Conta 3.
 */
const accounts = (count: number) => range(count).map((index) => `Conta ${index + 1}`);

const Pages = ({ count }: { count: number }) => {
  const carousel = useRef<PagedCarouselHandle>(null);
  // Reports are appended through an updater, so two that arrive before a render are both kept,
  // repeats included.
  const [told, setTold] = useState<number[]>([]);
  return (
    <Box styles={{ flexDirection: 'column', width: '100vw', marginLeft: -16 }}>
      <CarouselWithCustomPagination
        ref={carousel}
        data={accounts(count)}
        renderItem={({ item }) => (
          <Box sx={{ bg: 'color_01.70', p: 's7', m: 's6', br: 'micro' }}>
            <Typography>{item}</Typography>
          </Box>
        )}
        onChange={(page) => setTold((pages) => [...pages, page])}
      />
      <Box styles={{ alignItems: 'center', justifyContent: 'center', gap: 12 }}>
        <Button size="small" onPress={() => carousel.current?.goTo({ index: count - 1 })}>
          {`Last of ${count}`}
        </Button>
        <Typography>{`told: ${told.join(' ')}`}</Typography>
      </Box>
    </Box>
  );
};

const Chips = ({ start }: { start?: number }) => {
  // The prop only seeds the state on mount; 6 points at 'Reforma', and leaving it out starts with
  // undefined.
  const [selected, setSelected] = useState(start);
  return <ChipsCarousel items={GOALS} indexSelected={selected} onPressChip={setSelected} />;
};

export const Page = () => (
  <Box styles={{ flexDirection: 'column', gap: 24 }}>
    <Pages count={3} />
    <Pages count={8} />
    <Chips />
    <Chips start={6} />
    <ChipsCarousel items={['Mensal', 'Semanal']} indexSelected={0} marginHorizontalCarousel={0} />
  </Box>
);
