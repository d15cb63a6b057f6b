import { Box } from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { Exclamation } from '@component-factory/icons/aurelle';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { ContainerWhiteGrow, Header } from '@vantor/core/screen-kit';
import { ScrollView } from 'react-native';
import { InfoScreenButtonBlock } from './InfoScreenButtonBlock.tsx';

interface InfoScreenProps {
  title: string;
  subtitle: string;
  buttonText: string;
  /** There is no page to go back to. */
  isBackDisabled?: boolean;
  onPressLinkBlock: () => void;
}

const RING = { borderWidth: 3, borderStyle: 'solid', borderColor: 'color_02.100' } as const;

/** Tells a customer why they can't use the flow. */
export const InfoScreen = ({ title, subtitle, buttonText, isBackDisabled, onPressLinkBlock }: InfoScreenProps) => (
  <ContainerWhiteGrow>
    <Header noBack={isBackDisabled} onPressClose={() => NativeBridgeNavigation.dismiss()} />
    <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
      <Box styles={{ flexDirection: 'column', alignItems: 'center', marginTop: 150 }} sx={{ ph: 's7', gap: 's6' }}>
        <ComposedElement size="huge" icon={{ source: Exclamation.Outline }} fill="color_02.100" sx={RING} />
        <Typography accessibilityRole="header" appearance="headline-100-02" textAlign="center">
          {title}
        </Typography>
        <Typography appearance="body-100-02" textAlign="center">
          {subtitle}
        </Typography>
      </Box>
      <InfoScreenButtonBlock text={buttonText} onPress={onPressLinkBlock} />
    </ScrollView>
  </ContainerWhiteGrow>
);
