import { Box, type ElementSizeKey, type IconForm, type TypographyAppearance, useColorToken } from '@component-factory/base';
import { ComposedElement, NavigationListItem, Typography } from '@component-factory/components';
import { NavRight } from '@component-factory/icons/aurelle';
import { ChevronRight } from '@component-factory/icons/solenne';
import { createLook, useDesignSystemTheme } from '@vantor/core/screen-kit';

interface FaqsNavigationButtonProps {
  title: string;
  description: string;
  onPress: () => void;
}

interface Look {
  title: TypographyAppearance;
  description: TypographyAppearance;
  icon: IconForm;
  iconSize: ElementSizeKey;
}

const useLook = createLook<Look>({
  tvq: { title: 'body-100-04', description: 'microcopy-100-02', icon: NavRight.Outline, iconSize: 'xSmall' },
  qx: { title: 'body-100-02', description: 'microcopy-100-01', icon: ChevronRight.Fill, iconSize: 'small' },
});

/** Leads to a tour. */
export const FaqsNavigationButton = ({ title, description, onPress }: FaqsNavigationButtonProps) => {
  const look = useLook();
  const { borderRadius, spacing } = useDesignSystemTheme();
  const border = `1px solid ${useColorToken()('color_01.80')}`;
  return (
    <NavigationListItem
      alignItems="center"
      border={border}
      borderRadius={borderRadius.micro}
      padding={spacing.s6}
      onPress={onPress}
      middleContent={{
        content: (
          <Box styles={{ flexDirection: 'column', flexShrink: 1 }} sx={{ gap: 's1' }}>
            <Typography appearance={look.title}>{title}</Typography>
            <Typography appearance={look.description} colorToken="secondary-light">
              {description}
            </Typography>
          </Box>
        ),
      }}
      endContent={{ content: <ComposedElement size={look.iconSize} fill="color_01.400" icon={{ source: look.icon }} /> }}
    />
  );
};
