import { useSafeAreaInsets } from '@component-factory/base';

export const useStatusBarHeight = (): number => useSafeAreaInsets().top;
