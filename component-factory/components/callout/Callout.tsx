import { Box, type CalloutAppearance, withTheme, type WithTheme } from '@component-factory/base';
import { CalloutItem, type CalloutItemData } from './CalloutItem.tsx';
import { CalloutLayer, type CalloutLayerProps } from './CalloutLayer.tsx';

export type CalloutProps = Omit<CalloutLayerProps, 'children'> & {
  items: readonly CalloutItemData[];
  appearance?: CalloutAppearance;
  /** A callout has no arrow, whatever this says. */
  showArrow?: boolean;
};

const Menu = ({
  theme: { callout },
  items,
  appearance = 'primary',
  showArrow: _showArrow,
  ...layer
}: CalloutProps & { theme: WithTheme<'callout'> }) => (
  <CalloutLayer {...layer}>
    <Box styles={{ ...callout.size.contentArea, flexDirection: 'column', overflow: 'hidden' }}>
      {items.map((item, index) => (
        <CalloutItem
          {...item}
          // oxlint-disable-next-line react/no-array-index-key -- actions have no name of their own
          key={`callout-item-${index}`}
          appearance={appearance}
          isLastItem={index === items.length - 1}
        />
      ))}
    </Box>
  </CalloutLayer>
);

/** A short menu of actions for one element of the screen. Its owner closes it. */
export const Callout = withTheme('callout')(Menu);
