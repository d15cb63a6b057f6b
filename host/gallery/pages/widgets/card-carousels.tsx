/*
 * Brings together card and chip widgets with sample content: month chips, a bank card, a gallery
 * in its default and dark variants, an account with a checkbox, and a placeholder button.
 * Selections and presses are written out as text below the widget concerned, so the callbacks can
 * be seen to work.
 */
import { Box } from '@component-factory/base';
import { Checkbox, Typography } from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';
import { Images } from '@component-factory/theme-aurelle';
import { BankCard, BoxWithHitArea, ChipsCarouselV1, GalleryCardCarousel, PlaceholderButton } from '@vantor/core/widgets';
import { useState } from 'react';

/**
 * The chips take objects with a label, so each month name is wrapped in one.
 */
const MONTHS = ['Janeiro', 'Fevereiro', 'Março', 'Abril', 'Maio', 'Junho', 'Julho', 'Agosto'].map((label) => ({ label }));

/**
 * The three cards differ in what they carry: one has everything, one lacks a description, and one
 * has an empty description and no options.
 */
const Gallery = ({ variant }: { variant?: 'dark' }) => {
  const [pressed, setPressed] = useState('');
  // Each option records its own text when pressed, so the line below names the last one.
  const option = (text: string) => ({ text, onPress: () => setPressed(text) });
  const icon = { source: AurelleIconSet.ArrowRightUp.Outline, svgProps: { fill: 'black' } } as const;
  return (
    <>
      <GalleryCardCarousel
        variant={variant}
        items={[
          {
            image: { source: Images.ImgDisplay1 },
            title: { text: 'Crédito habitação' },
            description: { text: 'Simule a prestação da sua próxima casa em poucos passos.' },
            items: [{ ...option('Simular'), icon }, option('Falar connosco'), option('Mais tarde')],
          },
          { image: { source: Images.ImgDisplay2 }, title: { text: 'Poupança' }, items: [option('Começar')] },
          { image: { source: Images.ImgDisplay3 }, title: { text: 'Seguros' }, description: { text: '' }, items: [] },
        ]}
      />
      <Typography>{`Pressed: ${pressed}`}</Typography>
    </>
  );
};

const Account = () => {
  const [checked, setChecked] = useState(false);
  // Given to both the hit area and the checkbox. It works from the value of the current render, so
  // two calls before the next render set the same value instead of cancelling out.
  const toggle = () => setChecked(!checked);
  return (
    <Box styles={{ justifyContent: 'space-between', alignItems: 'center', paddingHorizontal: 16 }}>
      <Typography>Conta à ordem</Typography>
      <BoxWithHitArea onPress={toggle}>
        <Checkbox checked={checked} onPress={toggle} accessibility={{ accessibilityLabel: 'Conta à ordem' }} />
      </BoxWithHitArea>
    </Box>
  );
};

export const Page = () => {
  // Filled by onChange only, so the text reads undefined until then, although indexSelected
  // already points at 'Junho'.
  const [selected, setSelected] = useState<number>();
  return (
    <Box styles={{ flexDirection: 'column', gap: 24 }}>
      <ChipsCarouselV1 items={MONTHS} customSpacing={8} indexSelected={5} onChange={setSelected} />
      <Typography>{`Selected: ${selected}`}</Typography>
      <BankCard
        background={Images.CardMastercardFix}
        content={{
          name: 'Cartão Clássico',
          amount: { value: -1234.5, suffix: 'EUR', signed: true },
          date: '12/28',
          cardNumber: '**** 1234',
          customStyles: { paddingTop: 40 },
        }}
      />
      <Gallery />
      <Gallery variant="dark" />
      <Account />
      <PlaceholderButton description="Confirme com o seu código" confirmationButtonTextSecurity="Confirmar" />
    </Box>
  );
};
