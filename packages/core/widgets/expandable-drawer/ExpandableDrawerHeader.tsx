import { Box } from '@component-factory/base';
import { ComposedElement, HeaderTitle, Typography, useActionLabels } from '@component-factory/components';
import { DrawerNeutral, NavClose } from '@component-factory/icons/aurelle';

type ExpandableDrawerHeaderProps = {
  /** An empty one leaves room for the mark by which drawers are known. */
  headerTitle?: string;
  isDrawerExpanded: boolean;
  onPressClose: () => void;
};

/** An expanded drawer has a cross; another is left by a press beside it. */
export const ExpandableDrawerHeader = ({ headerTitle, isDrawerExpanded, onPressClose }: ExpandableDrawerHeaderProps) => {
  const { close } = useActionLabels();
  const mark = headerTitle === '' && !isDrawerExpanded && (
    <ComposedElement size="medium" icon={{ source: DrawerNeutral.Fill, svgProps: { width: 40, height: 40 } }} fill="color_01.90" />
  );
  const cross = isDrawerExpanded && (
    <Box styles={{ flexGrow: 1, justifyContent: 'flex-end' }}>
      <ComposedElement
        size="xSmall"
        icon={{ source: NavClose.Outline }}
        fill="color_01.500"
        onPress={onPressClose}
        accessibility={{ accessibilityLabel: close }}
      />
    </Box>
  );
  return (
    <HeaderTitle
      disableBackground
      middleContent={{
        type: 'custom',
        content: headerTitle ? <Typography appearance="microcopy-100-07">{headerTitle}</Typography> : mark,
      }}
      endContent={{ type: 'custom', content: cross }}
    />
  );
};
