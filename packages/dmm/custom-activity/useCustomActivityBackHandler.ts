import { useHandler } from '@component-factory/base';
import { useLifecycleListener, usePreventBack } from '@vantor/core/screen-kit';
import { useDispatch, useStore } from 'react-redux';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectWidgetsEntireState } from '#state/widgets/selectors.ts';

/** Leaves the page. What the customer changed is sent then, all at once; also when the host takes the module away. */
export const useCustomActivityBackHandler = () => {
  const dispatch = useDispatch();
  const store = useStore<DmmRootState>();
  const { goBack } = useDmmNavigation();

  const save = () => {
    const { userWidgets, availableWidgets, isChanged } = selectWidgetsEntireState(store.getState());
    if (!isChanged) return;
    dispatch(DMMActions.widgets.updateUserWidgetsRequest({ selectedWidgetIds: userWidgets, availableWidgetIds: availableWidgets }));
  };
  const handlePressLeft = useHandler(() => {
    save();
    goBack();
  });
  usePreventBack({ onBackAction: handlePressLeft });
  useLifecycleListener({ id: 'CustomActivity', RNWillDisappear: save });
  return { handlePressLeft };
};
