/*
 * Draws an icon in the measures and content colour of the tag around it; the caller's props come
 * last and can replace either.
 */
import { withTheme, type WithTheme } from '@component-factory/base';
import { ComposedElement, type ComposedElementProps } from '#composed-element/index.ts';
import { useTagLook } from './TagContext.ts';

const Icon = ({ theme, ...props }: ComposedElementProps & { theme: WithTheme<'tag'> }) => {
  const { measures, colors } = useTagLook(theme);
  return <ComposedElement {...measures?.icon} fill={colors.contentColor} {...props} />;
};

/** The icon before the label. */
export const TagIcon = withTheme('tag')(Icon);
