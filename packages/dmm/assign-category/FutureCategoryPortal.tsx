import { Box, type ElementSizeKey, type SxRecord, type TypographyAppearance } from '@component-factory/base';
import { Button, type ButtonProps, Typography, type TypographyProps } from '@component-factory/components';
import { createLook, Drawer, type DrawerHandle } from '@vantor/core/screen-kit';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { selectCategoryName } from '#state/categories/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { useAssignCategoryContext } from './AssignCategoryContext.ts';

interface Look {
  textAlign: TypographyProps['textAlign'];
  title: TypographyAppearance;
  titleSx?: SxRecord;
  description: TypographyAppearance;
  descriptionSx: SxRecord;
  size: ElementSizeKey;
  secondary: Pick<ButtonProps, 'appearance' | 'variant'>;
  /** Unless it is the button's own. */
  label?: Pick<TypographyProps, 'appearance' | 'sx'>;
}

const useLook = createLook<Look>({
  tvq: {
    textAlign: 'left',
    title: 'subtitle-100-04',
    description: 'body-100-02',
    descriptionSx: { mt: 's5', mb: 40 },
    size: 'xLarge',
    secondary: { appearance: 'ghost' },
    label: { appearance: 'body-100-04', sx: { color: 'color_02.100' } },
  },
  qx: {
    textAlign: 'center',
    title: 'subtitle-200-01',
    titleSx: { mt: 's7' },
    description: 'body-100-01',
    descriptionSx: { mt: 's4', mb: 's7' },
    size: 'large',
    secondary: { appearance: 'outline', variant: 'light' },
  },
});

const NOT_BLURRED = { blur: false };

/** Asks whether the pressed category is also for what comes from the same place later. */
export const FutureCategoryPortal = () => {
  const { t } = useTranslation();
  const look = useLook();
  const drawer = useRef<DrawerHandle>(null);
  const categoryId = useAssignCategoryContext((value) => value.pressedCategoryId);
  const setPressedCategoryId = useAssignCategoryContext((value) => value.setPressedCategoryId);
  const setTransactionCategory = useAssignCategoryContext((value) => value.setTransactionCategory);
  const areSeveral = useAssignCategoryContext((value) => value.isMulticard && (value.transactionsIds?.length ?? 0) > 1);
  const categoryName = useSelector((state: DmmRootState) => selectCategoryName(state, categoryId));
  const title = t('DMM.categorization.modal.title', { categoryName });
  const secondaryLabel = t('DMM.categorization.modal.secondaryButton');

  const choose = (isAlsoForFutureTransactions: boolean) => {
    if (!categoryId || !drawer.current?.isVisible()) return; // chosen already
    drawer.current.hide();
    setTransactionCategory?.(categoryId, isAlsoForFutureTransactions);
  };
  return (
    <Drawer
      ref={drawer}
      visible={categoryId !== undefined}
      overlayProps={NOT_BLURRED}
      dialog={{ label: title }}
      onCloseEnd={() => setPressedCategoryId?.(undefined)}
    >
      <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7' }}>
        <Typography appearance={look.title} textAlign={look.textAlign} sx={look.titleSx}>
          {title}
        </Typography>
        <Typography appearance={look.description} textAlign={look.textAlign} sx={look.descriptionSx}>
          {t('DMM.categorization.modal.description')}
        </Typography>
        <Box styles={{ flexDirection: 'column', alignItems: 'center' }} sx={{ gap: 's5' }}>
          <Button fixedWidth appearance="primary" size={look.size} onPress={() => choose(false)}>
            {t(`DMM.categorization.modal.button.oneTime.${areSeveral ? 'plural' : 'singular'}`)}
          </Button>
          <Button fixedWidth {...look.secondary} size={look.size} onPress={() => choose(true)}>
            {look.label ? <Typography {...look.label}>{secondaryLabel}</Typography> : secondaryLabel}
          </Button>
        </Box>
      </Box>
    </Drawer>
  );
};
