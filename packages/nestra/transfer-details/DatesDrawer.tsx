import { Box } from '@component-factory/base';
import { ComposableTypography, ComposedElement, Typography } from '@component-factory/components';
import { Question } from '@component-factory/icons/aurelle';
import { Drawer, type DrawerHandle } from '@vantor/core/screen-kit';
import type { RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';

/** On phones, a line with a height of its own doesn't grow with the icon in it: letters or icon would be cut off. */
export const ICON_LINE = { lineHeight: 'inherit' } as const;

export const QUESTION = {
  icon: (
    <ComposedElement
      mode="inner"
      size="xxSmall"
      icon={{ source: Question.Fill }}
      fill="color_01.400"
      sx={{ border: '1px solid', borderColor: 'color_01.400' }}
    />
  ),
};

const DATES = ['movementDate', 'releaseDate', 'valueDate'] as const;

/** Explains the dates of a movement. */
export const DatesDrawer = ({ ref }: { ref: RefObject<DrawerHandle | null> }) => {
  const { t } = useTranslation();
  return (
    <Drawer ref={ref} bottomSafeArea={16}>
      <ScrollView>
        <ComposableTypography
          text={t('nestra.manageGoal.transferDetails.questionDateDrawer')}
          tags={QUESTION}
          baseProps={{ appearance: 'body-100-03', alternativeStyleProperties: ICON_LINE, sx: { ph: 's7', pb: 's6' } }}
        />
        {DATES.map((date) => (
          <Box key={date} styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pb: 's6' }}>
            <Typography appearance="body-100-03">{t(`nestra.manageGoal.transferDetails.${date}`)}</Typography>
            <Typography appearance="body-100-01">{t(`nestra.manageGoal.transferDetails.${date}Text`)}</Typography>
          </Box>
        ))}
      </ScrollView>
    </Drawer>
  );
};
