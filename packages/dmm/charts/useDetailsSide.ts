import type { DetailsViewMode } from '#enums/DetailsViewMode.ts';
import type { DMMPaths } from '#navigation/DMMPaths.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';

/** The side that the details stand on; other pages have none. */
export const useDetailsSide = (): DetailsViewMode | undefined => {
  const params: { detailsViewMode?: DetailsViewMode } | undefined = useRouteDMM<typeof DMMPaths.DMM_DETAILS_VIEW>().params;
  return params?.detailsViewMode;
};
