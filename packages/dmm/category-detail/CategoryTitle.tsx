import { Box } from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { NavDown } from '@component-factory/icons/aurelle';
import { ChevronDown } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';

interface CategoryTitleProps {
  categoryName: string;
  handleOpenDrawer: () => void;
}

const useLook = createLook({ tvq: { icon: NavDown.Fill }, qx: { icon: ChevronDown.Fill } });

/** The name of the page's category; a press offers all the others. Screen readers and keyboards press the arrow: a heading is no button. */
export const CategoryTitle = ({ categoryName, handleOpenDrawer }: CategoryTitleProps) => {
  const { t } = useTranslation();
  const { icon } = useLook();
  return (
    <Box
      styles={{ alignItems: 'center', justifyContent: 'center' }}
      sx={{ gap: 's2', pv: 's4', ph: 's7' }}
      accessibility={{ native: { accessible: false, tabIndex: -1 } }}
      onPress={handleOpenDrawer}
    >
      <Typography
        accessibilityRole="header"
        appearance="subtitle-100-03"
        colorToken="primary-light"
        textAlign="center"
        styles={{ flexShrink: 1 }}
      >
        {categoryName}
      </Typography>
      <ComposedElement
        size="xSmall"
        icon={{ source: icon, svgProps: { fill: 'color_01.400' } }}
        accessibility={{ accessibilityLabel: t('DMM.filter.category.title') }}
        onPress={handleOpenDrawer}
      />
    </Box>
  );
};
