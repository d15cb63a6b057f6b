import { Box } from '@component-factory/base';
import { Drawer, type DrawerHandle } from '@vantor/core/screen-kit';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { ButtonApp } from '#components/button-app/ButtonApp.tsx';
import { MonthlyCycleModal } from './MonthlyCycleModal.tsx';

interface MonthlyCycleSettingsFooterProps {
  isDisable: boolean;
  paymentDay: number;
  /** With whether the day holds for the whole history, too. */
  onDefine: (isToAlterPreviousCycles: boolean) => void;
}

const events = DmmFirebaseActionEventsCreators.settingsSelectDay;

/** Defines the chosen day, once it is clear from when on it holds. */
export const MonthlyCycleSettingsFooter = ({ isDisable, paymentDay, onDefine }: MonthlyCycleSettingsFooterProps) => {
  const { t } = useTranslation();
  const drawer = useRef<DrawerHandle>(null);
  const choice = useRef<boolean>(undefined);

  const open = () => {
    choice.current = undefined;
    drawer.current?.show();
    events.define();
  };
  const choose = (isToAlterPreviousCycles: boolean) => {
    choice.current = isToAlterPreviousCycles;
    drawer.current?.hide();
  };
  return (
    <Box sx={{ pv: 's7', ph: 's7' }}>
      <ButtonApp fixedWidth disabled={isDisable} onPress={open}>
        {t('DMM.settingsMonthlyCycle.animatedButton.text')}
      </ButtonApp>
      <Drawer
        ref={drawer}
        dialog={{ label: t('DMM.settingsMonthlyCycle.animatedButton.text') }}
        onCloseEnd={() => choice.current !== undefined && onDefine(choice.current)}
      >
        <MonthlyCycleModal
          paymentDay={paymentDay}
          onCurrentCycle={() => {
            events.changeFromThisCycle();
            choose(false);
          }}
          onPreviousCycles={() => {
            events.changeThroughoutHistory();
            choose(true);
          }}
        />
      </Drawer>
    </Box>
  );
};
