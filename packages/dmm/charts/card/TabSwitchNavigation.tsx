import { Box, type ElementSizeKey } from '@component-factory/base';
import { Chip } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';

interface TabSwitchNavigationProps {
  tabs: readonly { label: string; /** In words. */ name: string }[];
  /** Its place among the tabs. */
  selected: number;
  onPressTab: (index: number) => void;
}

const useSize = createLook<ElementSizeKey>({ tvq: 'medium', qx: 'small' });

/** Chips, of which one is chosen. */
export const TabSwitchNavigation = ({ tabs, selected, onPressTab }: TabSwitchNavigationProps) => {
  const size = useSize();
  return (
    <Box styles={{ justifyContent: 'space-around' }} accessibility={{ accessibilityRole: 'tablist' }}>
      {tabs.map(({ label, name }, index) => (
        <Box key={label} sx={{ pr: 's6' }}>
          <Chip
            size={size}
            label={label}
            selected={index === selected}
            accessibility={{ accessibilityRole: 'tab', accessibilityLabel: `${label}, ${name}` }}
            onPress={() => index !== selected && onPressTab(index)}
          />
        </Box>
      ))}
    </Box>
  );
};
