import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { noop } from 'es-toolkit';
import { useSelector } from 'react-redux';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { getAction } from '#state/base/selectors.ts';

/** Back from the setup's first page leads to the host's accounts: until the setup is done, the dashboard below has nothing to show. */
export const useSetupExit = (): void => {
  const navigation = useNavigation();
  const isReady = useSelector(getAction) === GetDmmAction.DASHBOARD;
  usePreventRemove(!isReady, ({ data: { action } }) => {
    if (action.type === 'GO_BACK' || action.type === 'POP') NativeBridgeNavigation.goToAccountsTab().catch(noop);
    else navigation.dispatch(action);
  });
};
