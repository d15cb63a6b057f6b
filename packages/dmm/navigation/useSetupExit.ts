import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { goToAccounts } from '#setup/leaving/goToAccounts.ts';
import { getAction } from '#state/base/selectors.ts';

/** Back from the setup's first page leads to the host's accounts: until the setup is done, the dashboard below has nothing to show. */
export const useSetupExit = (): void => {
  const navigation = useNavigation();
  const isReady = useSelector(getAction) === GetDmmAction.DASHBOARD;
  usePreventRemove(!isReady, ({ data: { action } }) => {
    if (action.type === 'GO_BACK' || action.type === 'POP') goToAccounts();
    else navigation.dispatch(action);
  });
};
