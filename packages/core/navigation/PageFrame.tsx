import { DOUBLE_TAP, holdFocus } from '@component-factory/base';
import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { BackHandler, StyleSheet, View } from 'react-native';

/** Whether the page is in front and at rest. While another one leaves it, the phone's back button closes nothing more. */
const useIsSettled = () => {
  const [isSettled, setIsSettled] = useState(false);
  const isReturn = useRef(false);
  useFocusEffect(
    useCallback(() => {
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => isReturn.current);
      const timer = setTimeout(() => {
        subscription.remove();
        setIsSettled(true);
      }, DOUBLE_TAP);
      return () => {
        clearTimeout(timer);
        subscription.remove();
        setIsSettled(false);
        isReturn.current = true;
      };
    }, []),
  );
  return isSettled;
};

const useFocusReturn = (isSettled: boolean) => {
  const giveBack = useRef<ReturnType<typeof holdFocus>>(undefined);
  useEffect(() => {
    if (!isSettled) return undefined;
    giveBack.current?.();
    return () => {
      giveBack.current = holdFocus();
    };
  }, [isSettled]);
};

/** Around a page: takes the second press of two that were meant for the page before. */
export const PageFrame = ({ children }: { children: ReactNode }) => {
  const isSettled = useIsSettled();
  useFocusReturn(isSettled);
  return (
    <View style={styles.page} pointerEvents={isSettled ? 'auto' : 'none'}>
      {children}
      {/* In a browser, parts of the page could take presses all the same. */}
      {!isSettled && <View style={styles.shield} />}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  shield: { ...StyleSheet.absoluteFill, pointerEvents: 'auto' },
});
