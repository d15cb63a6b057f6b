/*
 * Draws the icon the theme holds for an open or a closed row.
 */
import type { SvgDrawingProps } from '@component-factory/base';
import { ComposedElement } from '#composed-element/index.ts';
import { useExpandableList } from './useExpandableList.ts';

export type ArrowProps = { status: 'expanded' | 'collapsed'; svgProps?: SvgDrawingProps };

/** Tells whether a row is open. */
export const Arrow = ({ status, svgProps }: ArrowProps) => {
  const { light, [status]: state } = useExpandableList();
  const { root, native } = light.arrow;
  const { icon } = state.arrow;
  // Later spreads win: the caller's svgProps override the state icon's, which override the native
  // and then the root ones.
  return (
    <ComposedElement
      {...state.arrow}
      icon={{ ...icon, svgProps: { ...root?.props.svgProps, ...native?.props.svgProps, ...icon?.svgProps, ...svgProps } }}
    />
  );
};
