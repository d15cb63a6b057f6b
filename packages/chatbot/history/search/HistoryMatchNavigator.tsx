import { Box, type IconForm, useAnnouncement } from '@component-factory/base';
import { ComposedElement, Typography, useActionLabels } from '@component-factory/components';
import { NavDown, NavUp } from '@component-factory/icons/aurelle';
import { Keyboard } from 'react-native';
import type { HistoryMatch } from './getMatches.ts';

interface HistoryMatchNavigatorProps {
  matchedList: readonly HistoryMatch[];
  currentIndex: number;
  onPressNavUp: () => void;
  onPressNavDown: () => void;
}

/** Which of the matches is shown, and the way to the older and the newer ones. */
export const HistoryMatchNavigator = ({ matchedList, currentIndex, onPressNavUp, onPressNavDown }: HistoryMatchNavigatorProps) => {
  const { nextMatch, prevMatch } = useActionLabels();
  const total = matchedList.length;
  const place = `${total ? currentIndex + 1 : 0} / ${total}`;
  useAnnouncement(place);
  const arrow = (accessibilityLabel: string, source: IconForm, disabled: boolean, onPress: () => void) => (
    <ComposedElement
      size="small"
      icon={{ source }}
      fill={disabled ? 'color_01.90' : 'color_01.400'}
      disabled={disabled}
      accessibility={{ accessibilityLabel }}
      onPress={() => {
        Keyboard.dismiss();
        onPress();
      }}
    />
  );
  return (
    <Box sx={{ bg: 'color_01.50', pl: 's4', gap: 's2' }} styles={{ alignItems: 'center' }}>
      <Box native={{ accessibilityLiveRegion: 'polite' }}>
        <Typography appearance="microcopy-100-02" sx={{ color: 'color_09.300' }}>
          {place}
        </Typography>
      </Box>
      {arrow(nextMatch, NavUp.Fill, currentIndex >= total - 1, onPressNavUp)}
      {arrow(prevMatch, NavDown.Fill, total === 0 || currentIndex === 0, onPressNavDown)}
    </Box>
  );
};
