import { Box, type ColorValue, type PlainColor, useColorToken, withTheme, type WithTheme } from '@component-factory/base';
import { toMerged } from 'es-toolkit';
import { Animation } from '#animation/index.ts';
import type { ComposedElementProps } from '#composed-element/index.ts';
import { MissingInTheme } from '#missing-in-theme/index.ts';
import { toLeftEdge } from './reveal.ts';
import { Tab, type TabProps } from './Tab.tsx';
import { useTabStrip } from './useTabStrip.ts';

export type TabsProps = Pick<TabProps, 'size' | 'variant'> & {
  items: readonly (Omit<TabProps, 'active' | 'onPress' | 'onLayoutChanged'> & { onPress?: (index: number) => void })[];
  /** No tab is active unless this is one of them. */
  indexSelected?: number;
  onPress?: (index: number) => void;
  /** Of the bar; what stands beside the labels is cut out in it. */
  backgroundColor?: ColorValue;
  /** Whether the tabs share the bar's width, or keep their own and scroll. */
  mode?: 'scroll' | 'fullWidth';
  underline?: boolean;
  indicator?: boolean;
};

const SLIDE = 200;
const FULL = { position: 'relative', width: '100%' } as const;
const NATURAL = { position: 'relative', flexShrink: 0 } as const;

const inColor = (element: ComposedElementProps, color?: PlainColor): ComposedElementProps =>
  color ? toMerged(element, { icon: { svgProps: { fill: color } }, text: { props: { styles: { color } } } }) : element;

const Bar = ({
  theme: { tabs },
  items,
  indexSelected = -1,
  onPress,
  size = 'medium',
  variant = 'light',
  backgroundColor,
  mode = 'scroll',
  underline = false,
  indicator = true,
}: TabsProps & { theme: WithTheme<'tabs'> }) => {
  const active = items[indexSelected] ? indexSelected : -1;
  const { tab, viewProps, stripProps, placeTab } = useTabStrip(active, toLeftEdge);
  const background = useColorToken()(backgroundColor);
  const measures = tabs.size[size];
  if (!measures) return <MissingInTheme component="Tabs" detail={`size: ${size}`} />;

  const colors = tabs.variant[variant];
  const strip = (
    <Box {...stripProps} styles={mode === 'scroll' ? NATURAL : FULL}>
      {items.map(({ onPress: onPressTab, composedElement, ...item }, index) => (
        <Tab
          // oxlint-disable-next-line react/no-array-index-key -- a tab is known by its place
          key={index}
          variant={variant}
          size={size}
          {...item}
          active={index === active}
          composedElement={composedElement && inColor(composedElement, background)}
          onPress={() => {
            onPressTab?.(index);
            onPress?.(index);
          }}
          onLayoutChanged={placeTab(index)}
        />
      ))}
      {underline && <Box styles={{ ...measures.underline, ...colors.underline }} />}
      {indicator && (
        <Animation
          transform={{ translateX: { value: tab?.x ?? 0, duration: SLIDE } }}
          styles={{ ...measures.indicator, ...colors.indicator, position: 'absolute', left: 0, width: tab?.width ?? 0 }}
        />
      )}
    </Box>
  );
  return (
    <Box
      accessibility={{ accessibilityRole: 'tablist' }}
      styles={{ flexDirection: 'column', ...measures.container, ...colors.container, ...(background && { backgroundColor: background }) }}
    >
      {mode === 'scroll' ? (
        <Box {...viewProps} scroll={{ direction: 'horizontal', showScrollBar: false }}>
          {strip}
        </Box>
      ) : (
        strip
      )}
    </Box>
  );
};

/** A row of tabs over an indicator that slides to the active one. */
export const Tabs = withTheme('tabs')(Bar);
