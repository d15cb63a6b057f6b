import { Box, type BoxHandle } from '@component-factory/base';
import { Button, Typography } from '@component-factory/components';
import { MultiLayerProvider } from '@vantor/core/screen-kit';
import { useWalkthroughAlternative, type WalkthroughStep } from '@vantor/core/widgets';
import { type ReactNode, useRef } from 'react';

const Tile = ({ children }: { children: ReactNode }) => (
  <Box sx={{ bg: 'color_01.50', p: 's7', br: 'micro' }} styles={{ width: '100%', border: '1px solid #BDC3CD' }}>
    <Typography>{children}</Typography>
  </Box>
);
const BALANCE = <Tile>Saldo: 1 234,50 EUR</Tile>;
const BUDGET = <Tile>Orçamento do mês</Tile>;

const Screen = () => {
  const balance = useRef<BoxHandle>(null);
  const budget = useRef<BoxHandle>(null);
  const { showWalkthrough, hideWalkthrough, setCurrentStep } = useWalkthroughAlternative();

  const stepTo = (label: string, index: number) => ({ label, onPress: () => void setCurrentStep(index) });
  const steps: WalkthroughStep[] = [
    {
      title: 'Bem-vindo',
      description: 'Uma volta pelas suas contas.',
      rightButton: stepTo('Começar', 1),
      coachMarkProps: { hideArrow: true },
    },
    {
      title: 'O seu saldo',
      description: 'De todas as contas.',
      boxRef: balance,
      element: BALANCE,
      placement: 'top',
      leftButton: stepTo('Anterior', 0),
      rightButton: stepTo('Seguinte', 2),
      coachMarkProps: { indexLabel: '1/2' },
    },
    {
      title: 'O seu orçamento',
      description: 'Sempre à mão.',
      boxRef: budget,
      element: BUDGET,
      placement: 'top-end',
      leftButton: stepTo('Anterior', 1),
      rightButton: stepTo('Terminar', 3),
      coachMarkProps: { indexLabel: '2/2', hideArrow: true },
    },
  ];
  const start = () => showWalkthrough({ steps, closeButton: { onPress: hideWalkthrough }, overlayProps: { blur: true } });
  return (
    <Box styles={{ flexDirection: 'column', justifyContent: 'space-between', height: '90vh' }}>
      <Box styles={{ flexDirection: 'column', gap: 24 }}>
        <Button size="medium" onPress={start}>
          Start the tour
        </Button>
        <Box ref={balance} styles={{ width: '100%' }}>
          {BALANCE}
        </Box>
      </Box>
      <Box ref={budget} styles={{ width: '100%' }}>
        {BUDGET}
      </Box>
    </Box>
  );
};

export const Page = () => (
  <MultiLayerProvider>
    <Screen />
  </MultiLayerProvider>
);
