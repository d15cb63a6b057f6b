import { useNavigationState, useRoute } from '@react-navigation/native';
import { createLook, usePreventBack } from '@vantor/core/screen-kit';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';

const { NESTRA_MANAGE_GOAL } = NestraPaths;

/** In the second brand the page may stand above steps that are done with. */
const useIsOnSteps = createLook({ tvq: false, qx: true });

/** The way from the rules to what comes before them, by the page's own control and by the phone's. */
export const useWayBack = () => {
  const { key } = useRoute();
  const pageBelow = useNavigationState(({ routes }) => routes[routes.findIndex((route) => route.key === key) - 1]?.name);
  const { goBack, resetToVault } = useNestraNavigation();
  const isOnSteps = useIsOnSteps() && pageBelow !== NESTRA_MANAGE_GOAL;
  const leave = () => (isOnSteps ? resetToVault() : goBack());
  usePreventBack({ onBackAction: leave });
  return { leave, pageBelow };
};
