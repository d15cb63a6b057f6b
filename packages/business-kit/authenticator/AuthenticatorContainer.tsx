import { Box, Platform } from '@component-factory/base';
import { ComposedElement, Drawer, useActionLabels } from '@component-factory/components';
import { I18nextProvider, useTranslation } from 'react-i18next';
import { useAuthenticatorBlockTheme } from '#theme/BusinessUIProvider.tsx';
import { AuthenticatorCard, type AuthenticatorCardProps } from './AuthenticatorCard.tsx';

type AuthenticatorContainerProps = AuthenticatorCardProps & {
  visible?: boolean;
  onDrawerClose?: () => void;
  drawerZIndex?: number;
};

const BottomDrawer = ({ visible = false, onDrawerClose, drawerZIndex, ...card }: AuthenticatorContainerProps) => {
  const { drawer, drawerIcon } = useAuthenticatorBlockTheme();
  const { i18n } = useTranslation();
  const { close } = useActionLabels();
  return (
    <Drawer
      position="bottom"
      appearance="primary"
      spacing="none"
      baseline={0}
      safeArea={Platform.select({ ios: 48, default: 25 })}
      visible={visible}
      zIndex={drawerZIndex}
      onStatusChange={(status) => status === 'closed' && onDrawerClose?.()}
      onCloseRequest={onDrawerClose}
      {...drawer}
    >
      <I18nextProvider i18n={i18n}>
        {drawerIcon && <ComposedElement {...drawerIcon} accessibility={{ accessibilityLabel: close }} onPress={onDrawerClose} />}
        <Drawer.Content scroll>
          <Box styles={{ width: '100%', justifyContent: 'center' }}>
            <AuthenticatorCard {...card} />
          </Box>
        </Drawer.Content>
      </I18nextProvider>
    </Drawer>
  );
};

/** Puts the card into a drawer, or where it is. */
export const AuthenticatorContainer = ({ visible, onDrawerClose, drawerZIndex, ...card }: AuthenticatorContainerProps) =>
  card.mode === 'drawer' ? (
    <BottomDrawer {...card} visible={visible} onDrawerClose={onDrawerClose} drawerZIndex={drawerZIndex} />
  ) : (
    <AuthenticatorCard {...card} />
  );
