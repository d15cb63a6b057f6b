/*
 * Writes a tag's text on one unselectable line, with a text appearance that depends on whether the
 * tag is rounded. These are defaults, as the caller's props are spread after them.
 */
import { Text, withTheme, type WithTheme } from '@component-factory/base';
import type { ComponentProps } from 'react';
import { useTagLook } from './TagContext.ts';

export type TagLabelProps = ComponentProps<typeof Text>;

const Label = ({ theme, ...props }: TagLabelProps & { theme: WithTheme<'tag'> }) => {
  const { rounded, measures, colors } = useTagLook(theme);
  return (
    <Text
      appearance={measures?.textAppearance[rounded ? 'round' : 'square']}
      color={colors.contentColor}
      numberOfLines={1}
      selectable={false}
      {...props}
    />
  );
};

export const TagLabel = withTheme('tag')(Label);
