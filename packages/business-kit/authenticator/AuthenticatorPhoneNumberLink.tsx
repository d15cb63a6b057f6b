import { Box, type BoxHandle, type ImageSource } from '@component-factory/base';
import { ComposableTypography, ComposedElement, Drawer, Link, Typography } from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';
import { type ReactNode, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import type { LabelledAction } from './types.ts';

type AuthenticatorPhoneNumberLinkProps = {
  link: LabelledAction;
  phoneNumber?: string;
  onTalkToUsPress?: () => void;
  drawerZIndex?: number;
};

const COLUMN = { flexDirection: 'column' } as const;
const DESCRIPTION = { appearance: 'body-75-02', colorToken: 'secondary-light' } as const;
const LONG_DESCRIPTION = {
  baseProps: { ...DESCRIPTION, lineHeight: 'distant' },
  tags: { b: { appearance: 'body-75-04', colorToken: 'primary-light', lineHeight: 'distant' } },
} as const;

const Way = ({ source, title, children }: { source: ImageSource; title: string; children: ReactNode }) => (
  <Box>
    <ComposedElement size="xSmall" fill="color_01.400" icon={{ source }} />
    <Box styles={{ ...COLUMN, flex: 1 }} sx={{ ml: 'micro', mb: 'xSmall' }}>
      <Typography appearance="body-100-04" sx={{ mb: 'nano' }}>
        {title}
      </Typography>
      {children}
    </Box>
  </Box>
);

/** For a customer whose codes go to somebody else's phone. */
export const AuthenticatorPhoneNumberLink = ({
  link,
  phoneNumber = '',
  onTalkToUsPress,
  drawerZIndex,
}: AuthenticatorPhoneNumberLinkProps) => {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const opener = useRef<BoxHandle>(null);
  const close = () => setOpen(false);
  const open = () => {
    Keyboard.dismiss(); // it would cover what to do
    setOpen(true);
    link.onPress?.();
  };
  const title = t('authenticatorBlock.sms.drawer.title', { phoneNumber });
  return (
    <Box styles={{ justifyContent: 'center' }} sx={{ mb: 'small' }}>
      <Link ref={opener} middleContent={link.label} onPress={open} />
      <Drawer
        visible={isOpen}
        handle="down"
        zIndex={drawerZIndex}
        overlay={{ onPress: close }}
        dialog={{ label: title, opener }}
        onPress={close}
        onCloseRequest={close}
      >
        <Drawer.Content scroll>
          <Box styles={{ ...COLUMN, width: '100%' }} sx={{ ph: 'small' }}>
            <Typography appearance="subtitle-100-04" textAlign="center">
              {title}
            </Typography>
            <Typography appearance="body-100-02" textAlign="center" sx={{ mt: 'xxxSmall', mb: 'small' }}>
              {t('authenticatorBlock.sms.drawer.subtitle')}
            </Typography>
            <Way source={AurelleIconSet.Call.Outline} title={t('authenticatorBlock.sms.drawer.supportLine.title')}>
              <Typography {...DESCRIPTION} sx={{ mb: 'nano' }}>
                {t('authenticatorBlock.sms.drawer.supportLine.description')}
              </Typography>
              {onTalkToUsPress && (
                <Link size="small" middleContent={t('authenticatorBlock.sms.drawer.supportLine.link')} onPress={onTalkToUsPress} />
              )}
            </Way>
            <Way source={AurelleIconSet.Card.Outline} title={t('authenticatorBlock.sms.drawer.accessCode.title')}>
              <ComposableTypography text={t('authenticatorBlock.sms.drawer.accessCode.description')} {...LONG_DESCRIPTION} />
            </Way>
          </Box>
        </Drawer.Content>
      </Drawer>
    </Box>
  );
};
