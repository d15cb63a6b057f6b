import { useTranslation } from 'react-i18next';
import { ScopeChooser } from '#components/recalculation/ScopeChooser.tsx';

interface AccountsCycleModalProps {
  onCurrentCycle: () => void;
  onPreviousCycles: () => void;
}

/** Asks from when on the chosen accounts count. */
export const AccountsCycleModal = (choices: AccountsCycleModalProps) => {
  const { t } = useTranslation();
  return (
    <ScopeChooser
      {...choices}
      title={t('DMM.setupAccountsCycleModal.title')}
      paragraphs={[t('DMM.setupAccountsCycleModal.subTitle1'), t('DMM.setupAccountsCycleModal.subTitle2')]}
      currentCycleLabel={t('DMM.setupAccountsCycleModal.buttonCurrentCycle')}
      allHistoryLabel={t('DMM.setupAccountsCycleModal.buttonAllHistory')}
    />
  );
};
