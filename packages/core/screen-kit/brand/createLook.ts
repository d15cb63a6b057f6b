import { useIsFirstBrand } from './useIsFirstBrand.ts';

/** For one component that looks different in each brand: `const useLook = createLook({ tvq: { size: 'small' }, qx: { size: 'large' } })`. */
export const createLook =
  <Look>({ tvq, qx }: { tvq: Look; qx: Look }) =>
  (): Look =>
    useIsFirstBrand() ? tvq : qx;
