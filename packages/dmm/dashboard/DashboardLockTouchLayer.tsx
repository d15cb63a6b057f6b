import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { getAction } from '#state/base/selectors.ts';

/** Takes all touches of what it lies over until the dashboard is ready. */
export const DashboardLockTouchLayer = () => {
  const action = useSelector(getAction);
  const isUnlocked = action === GetDmmAction.DASHBOARD || action === GetDmmAction.DASHBOARD_LOCKED;
  return isUnlocked ? null : <View style={styles.layer} />;
};

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, zIndex: 1 } });
