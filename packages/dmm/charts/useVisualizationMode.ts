import { useSelector } from 'react-redux';
import type { VisualizationMode } from '#constants/VisualizationMode.ts';
import { selectVisualizationMode } from '#state/base/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';

/** The period that the charts show, on a category's page or in the details. */
export const useVisualizationMode = (categoryId?: string): VisualizationMode =>
  useSelector((state: DmmRootState) => selectVisualizationMode(state, categoryId));
