import type { RequestState } from '#constants/RequestState.ts';
import type { CategoryDesign } from '#enums/CategoryDesign.ts';
import type { CategoryGroup } from '#enums/CategoryGroup.ts';
import type { DmmInitialContext } from '../base/types.ts';
import type { NormalizedCollection } from '../normalize.ts';

/** A category of the bank's. */
export interface CategoryDefinition {
  /** In digits, unlike that of a custom category. */
  id: string;
  name: string;
  categoryDesign: CategoryDesign;
  isCanBeUsedForReCategorization?: boolean;
  fullPathIcon?: string;
  relativePathIcon?: string;
}

/** A category of the customer's own. */
export interface PersonalizedCategory {
  /** Until the service confirms the category, the correlation id of the command that creates it. */
  id: string;
  name: string;
  categoryGroup: CategoryGroup;
  iconId: string;
  iconBase64: string;
  fullPathIcon?: string;
  relativePathIcon?: string;
  /** The service hasn't confirmed its creation or latest change yet. */
  isPending?: boolean;
  /** Nothing has confirmed that it exists. */
  isUnconfirmed?: boolean;
}

export interface CategoryDefinitionsReply {
  categoryDefinitions?: CategoryDefinition[];
  personalizedCategories?: PersonalizedCategory[];
  hasUsedPersonalizedCategories?: boolean;
  maxPersonalizedCategories?: number;
}

export interface GetCanonicalCategoriesResponse {
  categoryDefinitions?: CategoryDefinition[];
}

export interface GetPersonalizedCategoriesResponse {
  personalizedCategory?: PersonalizedCategory[];
  maxPersonalizedCategories?: number;
  hasUsedPersonalizedCategories?: boolean;
}

export interface DeleteCategoryRequest {
  id: string;
  resolve?: () => void;
  reject?: () => void;
}

/** Without an id, the service has no category of that name. */
export interface CategoryByNameSuccess {
  id?: string;
  name: string;
}

export type NewCustomCategory = Omit<PersonalizedCategory, 'isPending' | 'isUnconfirmed'>;
export type CustomCategoryUpdate = Pick<PersonalizedCategory, 'id' | 'name' | 'iconId' | 'iconBase64' | 'categoryGroup'>;

/** The initial context, with the customer's context as the host names it. */
export type AssignCategorySetup = DmmInitialContext & { contextId?: string };

export interface CategoriesState {
  categoriesDefinitions: NormalizedCollection<CategoryDefinition>;
  customCategories: NormalizedCollection<PersonalizedCategory>;
  /** Absent or 0 for no limit. */
  maxPersonalizedCategories?: number;
  hasUsedPersonalizedCategories: boolean;
  /** Custom categories are switched off for this customer. */
  isOffPersonalizedCategories: boolean;
  /** Ids. */
  categoriesWithExpenses: string[];
  statusGetCanonicalCategories: RequestState;
  statusGetPersonalizedCategories: RequestState;
  statusSetCategoryTransaction: RequestState;
}
