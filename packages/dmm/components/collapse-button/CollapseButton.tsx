import { Box } from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { NavDown, NavUp } from '@component-factory/icons/aurelle';
import { ChevronDown, ChevronUp } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';

interface CollapseButtonProps {
  isCollapsed: boolean;
  collapsedText: string;
  expandedText: string;
  onPress: () => void;
}

const useLook = createLook({
  tvq: {
    collapsedIcon: NavDown.Outline,
    expandedIcon: NavUp.Outline,
    iconSize: 'xSmall',
    textFontWeight: 'semiStrong',
  },
  qx: {
    collapsedIcon: ChevronDown.Outline,
    expandedIcon: ChevronUp.Outline,
    iconSize: 'xxSmall',
  },
} as const);

/** Shows the whole of a list, or its beginning again. */
export const CollapseButton = ({ isCollapsed, collapsedText, expandedText, onPress }: CollapseButtonProps) => {
  const look = useLook();
  return (
    <Box styles={{ width: '100%', justifyContent: 'center' }}>
      <Box
        onPress={onPress}
        accessibility={{ accessibilityRole: 'button', accessibilityState: { expanded: !isCollapsed } }}
        styles={{ minHeight: 44, alignItems: 'center', gap: 4 }}
      >
        <Typography appearance="microcopy-100-02" fontWeight={look.textFontWeight} colorToken="link-default-light">
          {isCollapsed ? collapsedText : expandedText}
        </Typography>
        <ComposedElement mode="full" size={look.iconSize} icon={{ source: isCollapsed ? look.collapsedIcon : look.expandedIcon }} />
      </Box>
    </Box>
  );
};
