import type { RequestState } from '#constants/RequestState.ts';
import type { NormalizedCollection } from '../normalize.ts';
import type { CategoryDefinition, ReceivedCategory } from '#service/replies/categories.ts';

export type {
  CategoryDefinition,
  CategoryDefinitionsReply,
  GetCanonicalCategoriesResponse,
  GetPersonalizedCategoriesResponse,
} from '#service/replies/categories.ts';

/** A category of the customer's own; until the service confirms it, under the correlation id of the command that creates it. */
export interface PersonalizedCategory extends ReceivedCategory {
  /** The service hasn't confirmed its creation or latest change yet. */
  isPending?: boolean;
  /** Nothing has confirmed that it exists. */
  isUnconfirmed?: boolean;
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
