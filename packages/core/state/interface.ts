/*
 * Keeps what the interface shares across pages: the count behind the global loader and what is
 * known of the host's bottom bar. The loader is a count and not a flag, so that operations may
 * overlap. Each `showLoading` therefore needs one `hideLoading`.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { BusinessAppSliceName } from './BusinessAppSliceName.ts';

export interface InterfaceState {
  /** How many operations keep the global loader up. */
  loading: number;
  nativeBottomBarHeight?: number;
  /** Whether the host launched the module without its bottom bar. */
  isBottomBarHidden?: boolean;
}

export const interfaceInitialState: InterfaceState = { loading: 0 };

const interfaceSlice = createSlice({
  name: BusinessAppSliceName.INTERFACE,
  initialState: interfaceInitialState,
  reducers: {
    showLoading: (state) => {
      state.loading += 1;
    },
    hideLoading: (state) => {
      // A surplus call stops at 0. Were the count to reach -1, the next `showLoading` would bring
      // it only to 0 and the loader would stay down.
      state.loading = Math.max(0, state.loading - 1);
    },
    setNativeBottomBarHeight: (state, { payload }: PayloadAction<number>) => {
      state.nativeBottomBarHeight = payload;
    },
    setBottomBarHiddenState: (state, { payload }: PayloadAction<boolean | undefined>) => {
      state.isBottomBarHidden = payload;
    },
  },
});

export const InterfaceActions = interfaceSlice.actions;
export const InterfaceReducer = interfaceSlice.reducer;
