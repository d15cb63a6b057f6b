import { Box } from '@component-factory/base';
import { ComposedElement, Typography, TypographyRow } from '@component-factory/components';
import { Question } from '@component-factory/icons/aurelle';
import { Drawer, type DrawerHandle } from '@vantor/core/screen-kit';
import type { RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';

export const QUESTION_MARK = (
  <ComposedElement
    mode="inner"
    size="xxSmall"
    icon={{ source: Question.Fill }}
    fill="color_01.400"
    sx={{ border: '1px solid', borderColor: 'color_01.400' }}
  />
);

const DATES = ['movementDate', 'releaseDate', 'valueDate'] as const;

/** Explains the dates of a movement. */
export const DatesDrawer = ({ ref }: { ref: RefObject<DrawerHandle | null> }) => {
  const { t } = useTranslation();
  return (
    <Drawer ref={ref} bottomSafeArea={16}>
      <ScrollView>
        <TypographyRow
          text={t('nestra.manageGoal.transferDetails.questionDateDrawer')}
          look={{ appearance: 'body-100-03' }}
          sx={{ ph: 's7', pb: 's6' }}
        >
          {QUESTION_MARK}
        </TypographyRow>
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
