import { Box, type ElementSizeKey, type StyleRecord } from '@component-factory/base';
import { ComposedElement } from '#composed-element/index.ts';
import { useCalendarTexts } from './useCalendarTexts.ts';
import { useCalendarTheme } from './useCalendarTheme.ts';

export type CalendarNavigationProps = {
  /** A hidden one keeps its place. */
  type?: 'prev' | 'next' | 'hidden';
  isVisible?: boolean;
  /** The theme's without it. */
  size?: ElementSizeKey;
  isDisabled?: boolean;
  onPress?: () => void;
  testID?: string;
  styles?: StyleRecord;
};

/** The arrow to the month before or after. */
export const CalendarNavigation = ({
  type = 'hidden',
  isVisible = true,
  isDisabled = false,
  size: ownSize,
  onPress,
  testID,
  styles,
}: CalendarNavigationProps) => {
  const { size: themeSize, icons, fill } = useCalendarTheme().header.navigation;
  const size = ownSize ?? themeSize;
  const texts = useCalendarTexts();
  return (
    <Box styles={styles}>
      {type === 'hidden' || !isVisible ? (
        <Box sx={{ size }} />
      ) : (
        <ComposedElement
          icon={{ source: icons[type] }}
          fill={isDisabled ? fill.disabled : fill.default}
          size={size}
          disabled={isDisabled}
          onPress={onPress}
          accessibility={{ accessibilityLabel: texts[type] }}
          testID={testID}
        />
      )}
    </Box>
  );
};
