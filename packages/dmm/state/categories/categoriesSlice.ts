import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { compact, difference, omit, uniq } from 'es-toolkit';
import { RequestState } from '#constants/RequestState.ts';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { afterFailure } from '../afterFailure.ts';
import type { DmmInitialContext } from '../base/types.ts';
import {
  deletePersonalizedCategorySuccess,
  fetchTransactionsByIdSuccess,
  getCyclesAggregateSuccess,
  getDmmSuccess,
} from '../globalActions.ts';
import { normalizeCategoryDefinition, normalizeCustomCategories } from '../normalize.ts';
import { getTransactionCategoryId } from '../transactions/getTransactionCategoryId.ts';
import { unchanged } from '../unchanged.ts';
import type {
  CategoriesState,
  CategoryByNameSuccess,
  CustomCategoryUpdate,
  DeleteCategoryRequest,
  GetCanonicalCategoriesResponse,
  GetPersonalizedCategoriesResponse,
  NewCustomCategory,
  PersonalizedCategory,
} from './types.ts';

export const categoriesInitialState: CategoriesState = {
  categoriesDefinitions: { ids: [], data: {} },
  customCategories: { ids: [], data: {} },
  hasUsedPersonalizedCategories: false,
  isOffPersonalizedCategories: false,
  categoriesWithExpenses: [],
  statusGetCanonicalCategories: RequestState.IDLE,
  statusGetPersonalizedCategories: RequestState.IDLE,
  statusSetCategoryTransaction: RequestState.IDLE,
};

const findByName = ({ customCategories }: CategoriesState, name: string) =>
  Object.values(customCategories.data).find((category) => category.name === name);

/** The service doesn't list a category while the command that creates it runs. */
const storeCustomCategories = (state: CategoriesState, received: PersonalizedCategory[] = []) => {
  const names = new Set(received.map(({ name }) => name));
  const unconfirmed = Object.values(state.customCategories.data).filter(({ isUnconfirmed, name }) => isUnconfirmed && !names.has(name));
  state.customCategories = normalizeCustomCategories([...received, ...unconfirmed]);
};

const removeCustomCategory = ({ customCategories }: CategoriesState, removedId: string) => {
  delete customCategories.data[removedId];
  customCategories.ids = customCategories.ids.filter((id) => id !== removedId);
};

/** When the service knows nothing of it, a new category goes, and one that was only changed stays. */
const stopWaiting = (state: CategoriesState, name: string) => {
  const category = findByName(state, name);
  if (category?.isUnconfirmed) removeCustomCategory(state, category.id);
  else if (category) category.isPending = false;
};

export const categoriesSlice = createSlice({
  name: '@@business-app/dmm/categories',
  initialState: categoriesInitialState,
  reducers: {
    /** With the category's name. */
    fetchPersonalizedCategoryByNameRequest: unchanged<string>(),
    fetchPersonalizedCategoryByNameSuccess: (state, { payload: { id, name } }: PayloadAction<CategoryByNameSuccess>) => {
      if (!id) return stopWaiting(state, name);
      const pending = findByName(state, name);
      if (!pending) return;

      const { data, ids } = state.customCategories;
      delete data[pending.id];
      data[id] = { ...omit(pending, ['isUnconfirmed']), id, isPending: false };
      state.customCategories.ids = ids.map((storedId) => (storedId === pending.id ? id : storedId));
    },
    fetchPersonalizedCategoryByNameFailure: unchanged<{ name: string }>(),
    deletePersonalizedCategoryRequest: unchanged<DeleteCategoryRequest>(),
    deletePersonalizedCategoryFailure: unchanged(),
    createPendingCustomCategory: (state, { payload }: PayloadAction<NewCustomCategory>) => {
      if (findByName(state, payload.name)) return; // the service has told it before its command ended
      state.customCategories.ids.push(payload.id);
      state.customCategories.data[payload.id] = { ...payload, isPending: true, isUnconfirmed: true };
    },
    updateCustomCategory: ({ customCategories }, { payload }: PayloadAction<CustomCategoryUpdate>) => {
      customCategories.data[payload.id] = { ...customCategories.data[payload.id], ...payload, isPending: true };
    },
    setHasUsedPersonalizedCategoriesRequest: unchanged(),
    setHasUsedPersonalizedCategoriesSuccess: (state) => {
      state.hasUsedPersonalizedCategories = true;
    },
    setHasUsedPersonalizedCategoriesFailure: unchanged(),
    setupAssignCategoryRequest: unchanged<DmmInitialContext>(),
    setupAssignCategorySuccess: unchanged(),
    setupAssignCategoryFailure: unchanged(),
    fetchPersonalizedCategoriesRequest: (state) => {
      state.statusGetPersonalizedCategories = RequestState.LOADING;
    },
    fetchPersonalizedCategoriesSuccess: (state, { payload }: PayloadAction<GetPersonalizedCategoriesResponse>) => {
      storeCustomCategories(state, payload.personalizedCategory);
      state.maxPersonalizedCategories = payload.maxPersonalizedCategories;
      state.hasUsedPersonalizedCategories = payload.hasUsedPersonalizedCategories ?? false;
      state.statusGetPersonalizedCategories = RequestState.SUCCESS;
    },
    fetchPersonalizedCategoriesFailure: (state) => {
      state.statusGetPersonalizedCategories = afterFailure(state.statusGetPersonalizedCategories === RequestState.SUCCESS);
    },
    fetchCanonicalCategoriesRequest: (state) => {
      state.statusGetCanonicalCategories = RequestState.LOADING;
    },
    fetchCanonicalCategoriesSuccess: (state, { payload }: PayloadAction<GetCanonicalCategoriesResponse>) => {
      state.categoriesDefinitions = normalizeCategoryDefinition(payload.categoryDefinitions ?? []);
      state.statusGetCanonicalCategories = RequestState.SUCCESS;
    },
    fetchCanonicalCategoriesFailure: (state) => {
      state.statusGetCanonicalCategories = RequestState.ERROR;
    },
    setCategoryTransactionStatus: (state, { payload }: PayloadAction<{ status: RequestState }>) => {
      state.statusSetCategoryTransaction = payload.status;
    },
    resetCategoryStatus: (state) => {
      state.statusSetCategoryTransaction = RequestState.IDLE;
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(getDmmSuccess, (state, { payload: { payload } }) => {
        if (payload.action !== GetDmmAction.DASHBOARD) return;
        const definitions = payload.categoryDefinitions;
        state.categoriesDefinitions = normalizeCategoryDefinition(definitions?.categoryDefinitions ?? []);
        storeCustomCategories(state, definitions?.personalizedCategories);
        state.hasUsedPersonalizedCategories = definitions?.hasUsedPersonalizedCategories ?? false;
        state.maxPersonalizedCategories = definitions?.maxPersonalizedCategories;
        state.isOffPersonalizedCategories = payload.isOffPersonalizedCategories ?? false;
        state.categoriesWithExpenses = payload.cyclesAggregates?.categoriesWithExpenses ?? [];
      })
      .addCase(fetchTransactionsByIdSuccess, (state, { payload }) => {
        const categoryIds = uniq(compact(payload.map(getTransactionCategoryId)));
        state.categoriesWithExpenses.push(...difference(categoryIds, state.categoriesWithExpenses));
      })
      .addCase(getCyclesAggregateSuccess, (state, { payload }) => {
        state.categoriesWithExpenses = payload.categoriesWithExpenses;
      })
      .addCase(deletePersonalizedCategorySuccess, (state, { payload }) => removeCustomCategory(state, payload));
  },
});
