/*
 * Draws the suggested text half transparent and out of the layout, in the input's own text styles,
 * so that its letters lie under the typed ones.
 */
import { Text } from '@component-factory/base';
import { useInputFieldContext } from '../state/InputFieldContext.ts';
import { useInputElementAlignment } from '../state/useInputElementAlignment.ts';

/** A completion that shows behind the typed text. */
export const Suggestion = () => {
  const { props, flags, styles } = useInputFieldContext();
  const align = useInputElementAlignment({ align: flags.shouldRenderLabel ? 'flex-end' : 'center' });
  // Stands after the hooks, which React needs in the same order on each render.
  if (!props.suggestionText || !flags.isActive) return null;
  return (
    <Text
      numberOfLines={1}
      styles={{ ...styles.input, ...props._inputStyles, ...align(), position: 'absolute', opacity: 0.5 }}
      native={{ attributes: { 'aria-hidden': true } }}
    >
      {props.suggestionText}
    </Text>
  );
};
