/*
 * Draws a header above a collapsible body and holds whether it is open. That state starts from
 * `expanded` and is replaced when `expanded` changes; in between, presses flip it. The same value
 * feeds the header's function, the accessibility state and `Collapsible`, so they agree in each
 * drawing.
 */
import { Box, useSyncedState, withTheme, type WithTheme } from '@component-factory/base';
import { RowDivider } from '#list/index.ts';
import { Collapsible } from './Collapsible.tsx';
import type { AccordionItemProps } from './types.ts';

const COLUMN = { flexDirection: 'column' } as const;

const Item = ({
  theme: { accordionItem },
  header: { startContent },
  body,
  expanded = false,
  disableOnPress = false,
  onPress,
  onChange,
  divider = false,
  containerProps,
  testID,
}: AccordionItemProps & { theme: WithTheme<'accordionItem'> }) => {
  const [isOpen, open] = useSyncedState(expanded);
  const press = () => {
    // Comes before the check, so the owner hears of a press even when the item leaves its state
    // alone.
    onPress?.();
    if (disableOnPress) return;
    open(!isOpen);
    onChange?.(!isOpen);
  };
  const { content, containerProps: headerStyles } = startContent;
  // With neither `onPress` nor opening by press the header gets no handler and no button role, so
  // it isn't announced as something to press.
  const isPressable = Boolean(onPress) || !disableOnPress;
  return (
    <Box testID={testID} styles={{ ...COLUMN, ...containerProps }}>
      <Box
        onPress={isPressable ? press : undefined}
        accessibility={isPressable ? { accessibilityRole: 'button', accessibilityState: { expanded: isOpen } } : undefined}
        styles={{ ...COLUMN, ...headerStyles }}
      >
        {typeof content === 'function' ? content(isOpen) : content}
      </Box>
      <Collapsible isOpen={isOpen} duration={accordionItem.contentAnimationDuration}>
        <Box styles={{ ...COLUMN, ...body.containerProps }}>{body.content}</Box>
      </Collapsible>
      {divider && <RowDivider divider={divider === true ? { inside: true } : divider} row={headerStyles ?? {}} />}
    </Box>
  );
};

/** A header that opens and closes what stands below it. */
export const AccordionItem = withTheme('accordionItem')(Item);
