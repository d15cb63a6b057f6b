import { Box, PropsInjector, View, withTheme, type WithTheme } from '@component-factory/base';
import type { ReactNode } from 'react';
import { Button } from '#button/index.ts';
import { CloseButton } from '#close-button/index.ts';
import { withAlertTheme } from './withAlertTheme.tsx';

type Themed = { theme: WithTheme<'alert'> };

export const AlertCloseButton = withAlertTheme('Alert.CloseButton', ({ theme, onPress }: Themed & { onPress?: () => void }) => {
  const { container, size, variant } = theme.alert.closeButton;
  return (
    <Box styles={{ ...container, top: 0, right: 0 }}>
      <CloseButton size={size} variant={variant} onPress={onPress} />
    </Box>
  );
});

const ButtonGroup = ({ theme, children }: Themed & { children?: ReactNode }) => {
  const { container, propsList, size } = theme.alert.buttons;
  return (
    <View sx={container}>
      <PropsInjector type={Button} props={propsList} defaultProps={{ size }}>
        {children}
      </PropsInjector>
    </View>
  );
};

/** Its buttons look as the theme says for their places. */
export const AlertButtonGroup = Object.assign(withTheme('alert')(ButtonGroup), { displayName: 'Alert.ButtonGroup' });
