import { Box, type StyleRecord, withTheme, type WithTheme } from '@component-factory/base';
import { Animation } from '#animation/index.ts';
import { overlay } from '#list/index.ts';
import { toNearestEdge, useTabStrip } from '#tabs/index.ts';
import { TabNavigationSwitchItem, type TabNavigationSwitchTab, type TabNavigationSwitchVariant } from './TabNavigationSwitchItem.tsx';
import { useSelectedIndex } from './useSelectedIndex.ts';

export type TabNavigationSwitchProps = {
  tabs: readonly TabNavigationSwitchTab[];
  /** Leaves the selection to the caller. */
  indexSelected?: number;
  indexInitialSelected?: number;
  onPressTab?: (index: number) => void;
  variant?: TabNavigationSwitchVariant;
  customItemStyle?: (tab: TabNavigationSwitchTab, index: number) => StyleRecord;
  /** Stands in the middle and doesn't scroll. */
  centerContent?: boolean;
};

const Switch = ({
  theme: { tabNavigationSwitch: theme },
  tabs,
  indexSelected,
  indexInitialSelected = 0,
  onPressTab,
  variant = 'light',
  customItemStyle,
  centerContent = false,
}: TabNavigationSwitchProps & { theme: WithTheme<'tabNavigationSwitch'> }) => {
  const { duration } = theme.animation;
  const { selected, choose } = useSelectedIndex({ count: tabs.length, indexSelected, indexInitialSelected });
  const { tab, viewProps, stripProps, placeTab } = useTabStrip(selected, toNearestEdge, duration);
  const strip = (
    <Box {...stripProps} styles={{ position: 'relative', flexShrink: 0 }}>
      {tabs.map((item, index) => (
        <TabNavigationSwitchItem
          // oxlint-disable-next-line react/no-array-index-key -- a tab is known by its place
          key={index}
          tab={item}
          isSelected={index === selected}
          variant={variant}
          styles={customItemStyle?.(item, index)}
          onPress={() => {
            choose(index);
            onPressTab?.(index);
          }}
          onLayoutChanged={placeTab(index)}
        />
      ))}
      {tab && (
        <Animation
          generic={{ width: { value: tab.width, duration } }}
          transform={{ translateX: { value: tab.x, duration } }}
          styles={overlay<StyleRecord>(theme.size.item.box, theme[variant].item.selected.box, {
            position: 'absolute',
            left: 0,
            top: 0,
            padding: 0,
            zIndex: 1,
            height: tab.height,
          })}
        />
      )}
    </Box>
  );
  return (
    <Box accessibility={{ accessibilityRole: 'tablist' }} styles={{ ...theme.size.container, justifyContent: 'center' }}>
      {centerContent ? (
        strip
      ) : (
        <Box {...viewProps} scroll={{ direction: 'horizontal', showScrollBar: false }}>
          {strip}
        </Box>
      )}
    </Box>
  );
};

/** Text tabs over a pill that slides under the selected one. */
export const TabNavigationSwitch = withTheme('tabNavigationSwitch')(Switch);
