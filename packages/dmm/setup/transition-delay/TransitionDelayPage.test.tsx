import { act, screen } from '@testing-library/react-native';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { OpenBankingAccountsStatus } from '#enums/OpenBankingAccountsStatus.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { getDmmSuccess } from '#state/globalActions.ts';
import { openPage } from '#testing/openPage.tsx';
import { TransitionDelayPage } from './TransitionDelayPage.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));

const { SETUP_ACCOUNT, SETUP_ONGOING, SETUP_ONGOING_NOTIFICATION_PENDING } = GetDmmAction;
const answer = (action: Exclude<GetDmmAction, 'DASHBOARD'>) =>
  getDmmSuccess({ payload: { action, accounts: { openBankingAccountsStatus: OpenBankingAccountsStatus.NoStatus } } });

test('it waits, and promises a notification to who asked for one; a setup that has failed doesn’t hold the customer', async () => {
  const { store, navigate } = await openPage({
    route: DMMPaths.DMM_SETUP_TRANSITION_DELAY,
    component: TransitionDelayPage,
    actions: [answer(SETUP_ONGOING)],
  });
  expect(screen.queryByText('DMM.setupTransitionDelay.subtitle')).toBeNull();
  await act(async () => store.dispatch(answer(SETUP_ONGOING_NOTIFICATION_PENDING)));
  screen.getByText('DMM.setupTransitionDelay.subtitle');
  expect(navigate).not.toHaveBeenCalled();
  await act(async () => store.dispatch(answer(SETUP_ACCOUNT)));
  expect(navigate).toHaveBeenCalledWith(DMMPaths.DMM_DASHBOARD);
});
