import { useFocusEffect } from '@react-navigation/native';
import { usePreventBack } from '@vantor/core/screen-kit';
import { useCallback } from 'react';
import { DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';

/** What both brands' pages do. */
export const useInterstitial = (): void => {
  usePreventBack();
  useFocusEffect(useCallback(() => DmmFirebaseScreenEventsCreators.start(), []));
};
