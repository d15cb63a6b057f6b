import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

/** A category that the customer deletes takes its page along, also from below the page on which they do so. */
export const useCloseWithCategory = (categoryId: string, isKnown: boolean) => {
  const navigation = useNavigation();
  const { key } = useRoute();
  const knownId = useRef<string>(undefined);
  useEffect(() => {
    if (isKnown) knownId.current = categoryId;
    else if (knownId.current === categoryId) {
      navigation.dispatch((stack) => {
        const routes = stack.routes.filter((route) => route.key !== key);
        return CommonActions.reset({ ...stack, index: routes.length - 1, routes });
      });
    }
  }, [navigation, key, categoryId, isKnown]);
};
