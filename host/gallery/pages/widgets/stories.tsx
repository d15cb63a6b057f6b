import { Box } from '@component-factory/base';
import { Button, Typography } from '@component-factory/components';
import { Onboarding, useOnboardingContext } from '@vantor/core/widgets';
import { useState } from 'react';

const Slide = ({ text }: { text: string }) => {
  const [presses, setPresses] = useState(0);
  return (
    <Box styles={{ flexDirection: 'column', alignItems: 'center', gap: 24, padding: 24 }}>
      <Typography appearance="headline-75-02" textAlign="center">
        {text}
      </Typography>
      <Button size="small" appearance="outline" onPress={() => setPresses(presses + 1)}>
        {`Pressed ${presses} times`}
      </Button>
    </Box>
  );
};

const Footer = () => {
  const { currentSlideIndex = 0, numberOfSlides, goNextScreen, goToLastScreen } = useOnboardingContext();
  return (
    <Box styles={{ justifyContent: 'space-between', alignItems: 'center', padding: 24 }}>
      <Button size="small" appearance="ghost" onPress={goToLastScreen}>
        Skip
      </Button>
      <Typography>{`${currentSlideIndex + 1} of ${numberOfSlides}`}</Typography>
      <Button size="small" onPress={goNextScreen}>
        Next
      </Button>
    </Box>
  );
};

const SLIDES = ['Veja para onde vai o seu dinheiro', 'Crie um orçamento', 'Poupe para o que gosta'].map((text, index) => ({
  title: `História ${index + 1}`,
  component: <Slide text={text} />,
}));

export const Page = () => {
  const [told, setTold] = useState('');
  return (
    <Box styles={{ flexDirection: 'column', height: '80vh' }}>
      <Onboarding
        slides={SLIDES}
        slideAnimation="right"
        showBackButton="hideOnFirst"
        onClose={(index) => setTold(`closed at ${index}`)}
        onSegmentedProgressFinish={() => setTold('finished')}
        onLastSlideRightPress={() => setTold('led on')}
        fixedFooter={<Footer />}
      />
      <Typography textAlign="center">{told}</Typography>
    </Box>
  );
};
