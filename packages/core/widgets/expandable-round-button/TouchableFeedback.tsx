import { Box, type BoxProps, type InteractionStatus, type StyleRecord, useInteractiveHandlers } from '@component-factory/base';

type TouchableFeedbackProps = Pick<BoxProps, 'accessibility' | 'children' | 'onPress'> & {
  defaultStyles?: StyleRecord;
  /** Over the default ones, while it is pressed, selected and so on. */
  styles?: Partial<Record<InteractionStatus, StyleRecord>>;
  selected?: boolean;
};

/** Shows by its styles how it is touched; without a handler it can't be. */
export const TouchableFeedback = ({ accessibility, children, defaultStyles, styles, selected, onPress }: TouchableFeedbackProps) => {
  const { status, handlers } = useInteractiveHandlers({ selected }, onPress);
  return (
    <Box
      {...(onPress && handlers)}
      accessibility={{ accessibilityRole: onPress && 'button', accessibilityState: { selected }, ...accessibility }}
      styles={{ ...defaultStyles, ...styles?.[status] }}
    >
      {children}
    </Box>
  );
};
