import type { IconForm } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { Delete, Edit, Faqs } from '@component-factory/icons/aurelle';
import { MenuCallout, createLook } from '@vantor/core/screen-kit';
import { compact } from 'es-toolkit';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import { useAfterClosing } from '#components/useAfterClosing.ts';
import { VaultType } from '#enums/VaultType.ts';
import { EMERGENCY_FUND_ID, MONEY_BOX_ID } from '#records/createTopicsFaqs.ts';
import type { Vault } from '#records/types.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { useCloseGoalModals } from '#vault/closing/useCloseGoalModals.ts';

const { NESTRA_GOALS_EDIT_GOAL, NESTRA_EMERGENCY_FUND_EDIT, NESTRA_FAQS } = NestraPaths;
const events = NestraFirebaseActionEventsCreators.timeline;

type EditPage = typeof NESTRA_GOALS_EDIT_GOAL | typeof NESTRA_EMERGENCY_FUND_EDIT;
const editPages: Partial<Record<VaultType, EditPage>> = {
  [VaultType.GenericVault]: NESTRA_GOALS_EDIT_GOAL,
  [VaultType.EmergencyFund]: NESTRA_EMERGENCY_FUND_EDIT,
};
/** Vaults that aren't closed have a topic among the questions. */
const topics: Partial<Record<VaultType, string>> = {
  [VaultType.EmergencyFund]: EMERGENCY_FUND_ID,
  [VaultType.MoneyBox]: MONEY_BOX_ID,
};

const useHasText = createLook({ tvq: false, qx: true });

/** What can be done with the vault itself. It happens once the menu has gone. */
export const GoalMenu = ({ vault: { type } }: { vault: Vault }) => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { navigate, canOpen } = useNestraNavigation();
  const hasText = useHasText();
  const openCloseModal = useCloseGoalModals();
  const [visible, setVisible] = useState(false);
  const { choose, onCloseEnd } = useAfterClosing(50);

  const entry = (title: string, iconSource: IconForm, report: () => void, act: () => void) => ({
    title,
    iconSource,
    onPress: () => {
      report();
      choose(act);
      setVisible(false);
    },
  });
  const editPage = editPages[type];
  const topic = topics[type];
  const edit = (route: EditPage) => () => {
    dispatch(NestraActions.setCurrentEditVaultCustomImage({}));
    navigate(route);
  };
  const ask = () => navigate(NESTRA_FAQS, { selectedFaqCategory: topic });
  const items = compact([
    editPage && canOpen(editPage) && entry(t('nestra.manageGoal.edit'), Edit.Outline, events.edit, edit(editPage)),
    topic
      ? entry(t('nestra.dashboard.callout.faqs'), Faqs.Outline, events.faqs, ask)
      : entry(t('nestra.manageGoal.close'), Delete.Outline, events.close, openCloseModal),
  ]);
  return (
    <MenuCallout
      variant="dark"
      itemsCallout={items}
      visible={visible}
      onShowCallout={() => setVisible(true)}
      onHideCallout={() => setVisible(false)}
      onAnimationEnd={onCloseEnd}
      textCalloutComponent={
        hasText && (
          <Typography appearance="body-100-02" colorToken="primary-dark">
            {t('nestra.manageGoal.headerCalloutText')}
          </Typography>
        )
      }
    />
  );
};
