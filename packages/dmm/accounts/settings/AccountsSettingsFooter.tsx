import { Drawer, type DrawerHandle, useThrottleCallback } from '@vantor/core/screen-kit';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { ButtonApp } from '#components/button-app/ButtonApp.tsx';
import { FadeGradientContainer } from '#components/fade-gradient/FadeGradientContainer.tsx';
import { AccountsCycleModal } from './AccountsCycleModal.tsx';

interface AccountsSettingsFooterProps {
  isDisabled: boolean;
  /** With whether the accounts are to be analysed in the whole history, too. */
  onSave: (isPreviousCycle: boolean) => void;
}

const events = DmmFirebaseActionEventsCreators.settingsSelectAccounts;
const AT_BOTTOM = { position: 'absolute', bottom: 0, left: 0, right: 0, flexDirection: 'row' } as const;

/** Saves the chosen accounts, once it is clear from when on they count. */
export const AccountsSettingsFooter = ({ isDisabled, onSave }: AccountsSettingsFooterProps) => {
  const { t } = useTranslation();
  const drawer = useRef<DrawerHandle>(null);
  const { callback: save } = useThrottleCallback((isPreviousCycle: boolean) => {
    if (isPreviousCycle) events.changeThroughoutHistory();
    else events.changeFromThisCycle();
    drawer.current?.hide();
    events.continue();
    onSave(isPreviousCycle);
  });
  return (
    <>
      <FadeGradientContainer style={AT_BOTTOM}>
        <ButtonApp fixedWidth disabled={isDisabled} onPress={() => drawer.current?.show()}>
          {t('DMM.settingsAccounts.button.title1')}
        </ButtonApp>
      </FadeGradientContainer>
      <Drawer ref={drawer} dialog={{ label: t('DMM.setupAccountsCycleModal.title') }}>
        <AccountsCycleModal onCurrentCycle={() => save(false)} onPreviousCycles={() => save(true)} />
      </Drawer>
    </>
  );
};
