import { Box, type SxRecord, type TypographyAppearance, type TypographyColorToken } from '@component-factory/base';
import { Button, type ButtonProps } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { CategoryTypeModal } from '#categories/CategoryTypeModal.tsx';
import { useCreateCustomCategory } from '#categories/useCreateCustomCategory.ts';
import { EmptyStateBase } from '#components/empty-state/EmptyStateBase.tsx';

interface Look {
  animation?: { width: number };
  text: { appearance: TypographyAppearance; colorToken: TypographyColorToken };
  bold: TypographyAppearance;
  width: number;
  buttonSize: ButtonProps['size'];
  gap: SxRecord['gap'];
}

const useLook = createLook<Look>({
  tvq: {
    animation: { width: 80 },
    text: { appearance: 'body-75-02', colorToken: 'interaction-03-100' },
    bold: 'body-75-03',
    width: 223,
    buttonSize: 'large',
    gap: 40,
  },
  qx: {
    text: { appearance: 'microcopy-100-01', colorToken: 'secondary-light' },
    bold: 'microcopy-100-02',
    width: 216,
    buttonSize: 'medium',
    gap: 's7',
  },
});

/** Offers the first category of the customer's own. */
export const CustomCategoriesEmptyState = () => {
  const { t } = useTranslation();
  const look = useLook();
  const { handleCreate, showCategoryTypeModal, setShowCategoryTypeModal } = useCreateCustomCategory();
  return (
    <Box styles={{ flexDirection: 'column', flex: 1, alignItems: 'center', justifyContent: 'center' }} sx={{ gap: look.gap }}>
      <Box styles={{ flexDirection: 'column', maxWidth: look.width }}>
        <EmptyStateBase
          animation={look.animation}
          textBlock={{
            text: t('DMM.categorization.customCategorization.edit.emptyState.title'),
            baseProps: look.text,
            boldProps: { appearance: look.bold },
          }}
        />
      </Box>
      <Button size={look.buttonSize} onPress={handleCreate}>
        {t('DMM.categorization.customCategorization.edit.emptyState.button')}
      </Button>
      <CategoryTypeModal showCategoryTypeModal={showCategoryTypeModal} onShowCategoryTypeModal={setShowCategoryTypeModal} />
    </Box>
  );
};
