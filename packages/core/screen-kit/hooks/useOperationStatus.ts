import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { ConfirmationOperation } from '#screen-kit/buttons/index.ts';

/** How far a screen's operation is; a screen that is returned to starts anew. */
export const useOperationStatus = () => {
  const [operationStatus, setOperationStatus] = useState<ConfirmationOperation>();
  useFocusEffect(useCallback(() => setOperationStatus(undefined), []));
  return { operationStatus, setOperationStatus };
};
