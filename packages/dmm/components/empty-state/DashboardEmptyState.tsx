import type { TypographyAppearance } from '@component-factory/base';
import { createLook } from '@vantor/core/screen-kit';
import { Animations } from '../animations/Animations.ts';
import { EmptyStateBase, type EmptyStateBaseProps } from './EmptyStateBase.tsx';

interface Look {
  appearance: TypographyAppearance;
  /** Of the brand's animation, where it isn't the usual size. */
  animation?: () => EmptyStateBaseProps['animation'];
}

const useLook = createLook<Look>({
  tvq: { appearance: 'body-75-02', animation: () => ({ animationData: Animations.getEmptyStateIconTvq(), width: 80, height: 100 }) },
  qx: { appearance: 'microcopy-100-01' },
});

/** Stands in the place of a list that is empty. */
export const DashboardEmptyState = ({ text }: { text: string }) => {
  const { appearance, animation } = useLook();
  return <EmptyStateBase animation={animation?.()} textBlock={{ text, baseProps: { appearance } }} />;
};
