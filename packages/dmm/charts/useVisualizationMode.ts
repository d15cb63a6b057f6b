import { useSelector } from 'react-redux';
import type { VisualizationMode } from '#constants/VisualizationMode.ts';
import { getCategoryDetailVisualizationMode, getDetailsViewVisualizationMode } from '#state/base/selectors.ts';

/** The period that the charts show, on a category's page or in the details. */
export const useVisualizationMode = (categoryId?: string): VisualizationMode =>
  useSelector(categoryId ? getCategoryDetailVisualizationMode : getDetailsViewVisualizationMode);
