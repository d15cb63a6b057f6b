import { type AlertType, Box, type TypographyAppearance } from '@component-factory/base';
import { Alert, Typography } from '@component-factory/components';
import { NavRight } from '@component-factory/icons/aurelle';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { createLook, useModalContext } from '@vantor/core/screen-kit';
import { noop } from 'es-toolkit';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { useAfterClosing } from '#components/useAfterClosing.ts';
import { PersonalDataValidationStatus as Status } from '#enums/PersonalDataValidationStatus.ts';
import type { NestraAccount } from '#records/types.ts';

const MODAL_LEAVES = 750;

interface NoticeProps {
  type?: AlertType;
  appearance?: TypographyAppearance;
  text: string;
  children?: ReactNode;
}

const Notice = ({ type = 'warning', appearance = 'microcopy-100-02', text, children }: NoticeProps) => (
  <Box styles={{ flexDirection: 'column' }} sx={{ mt: 's6', mh: 's6' }}>
    <Alert type={type} words={text}>
      <Typography appearance={appearance}>{text}</Typography>
      {children}
    </Alert>
  </Box>
);

const useLook = createLook<Pick<NoticeProps, 'type' | 'appearance'>>({
  tvq: { type: 'success', appearance: 'microcopy-100-02' },
  qx: { type: 'info', appearance: 'microcopy-100-01' },
});

const AlertHasNestra = () => {
  const { t } = useTranslation();
  return <Notice {...useLook()} text={t('nestra.onboarding.accounts.validate.alreadySubscribed')} />;
};

const OtherAccountHolderAlert = () => {
  const { t } = useTranslation();
  return <Notice text={t('nestra.onboarding.accounts.validate.otherUsersData')} />;
};

const openProfile = () => {
  NativeBridgeNavigation.goToClientProfile().catch(noop); // told on the console already
};

const SessionHolderAlert = () => {
  const { t } = useTranslation();
  const { openInfoModal } = useModalContext();
  const { choose, onCloseEnd } = useAfterClosing(MODAL_LEAVES);
  const update = () => {
    choose(openProfile);
    onCloseEnd();
  };
  const explain = () =>
    openInfoModal({
      title: t('nestra.onboarding.accounts.updateModal.title'),
      description: t('nestra.onboarding.accounts.updateModal.description'),
      primaryButton: { label: t('nestra.onboarding.accounts.updateModal.mainButton'), onPress: update },
      secondaryButton: { label: t('nestra.onboarding.accounts.updateModal.secondaryButton') },
    });
  return (
    <Notice text={t('nestra.onboarding.accounts.validate.userData')}>
      <Alert.Link middleContent={t('nestra.onboarding.accounts.validate.userDataLink')} endContent={NavRight.Fill} onPress={explain} />
    </Notice>
  );
};

const needsHolder: ReadonlySet<Status | undefined> = new Set([Status.SessionHolder, Status.SessionHolderAndOthers]);
const needsOthers: ReadonlySet<Status | undefined> = new Set([Status.OtherAccountHolders, Status.SessionHolderAndOthers]);

/** What keeps an account from having vaults, if anything does. */
export const ValidateAccountsAlerts = ({ account }: { account: NestraAccount }) => {
  if (account.hasNestra) return <AlertHasNestra />;
  const status = account.personDataValidationStatus;
  return (
    <>
      {needsHolder.has(status) && <SessionHolderAlert />}
      {needsOthers.has(status) && <OtherAccountHolderAlert />}
    </>
  );
};
