import { Box, type ColorValue, type TypographyAppearance, useColorToken } from '@component-factory/base';
import { DividerLine, Link, Typography } from '@component-factory/components';
import { ContainerWhiteGrow, createLook } from '@vantor/core/screen-kit';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { categoryTypes } from '#categories/categoryTypes.ts';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import { RoundIcon } from '#components/round-icon/RoundIcon.tsx';
import type { CategoryGroup } from '#enums/CategoryGroup.ts';
import { CategoryNameField } from './CategoryNameField.tsx';
import type { useCategoryName } from './useCategoryName.ts';

/** The two pages that ask for a category's name, by the keys of their texts. */
export type FormTexts = 'newCategoryName' | 'editCategory';

interface CategoryFormProps {
  form: FormTexts;
  iconBase64: string;
  iconColor: ColorValue;
  onChangeIcon: () => void;
  categoryName: ReturnType<typeof useCategoryName>;
  /** The customer begins with the name. */
  autoFocus?: boolean;
  categoryGroup?: CategoryGroup;
  /** Beside the label of the group. */
  groupLink?: ReactNode;
  /** Above the group. */
  groupSpacing: 's6' | 's8';
  /** Without it, the back button leads to the page before. */
  onPressBack?: () => void;
  /** The buttons; like the group, they are there while the customer isn't typing. */
  children: ReactNode;
}

interface Look {
  circle: ColorValue;
  iconSize: number;
  label: TypographyAppearance;
  group: TypographyAppearance;
  hasDivider: boolean;
}

const useLook = createLook<Look>({
  tvq: { circle: 'color_01.80', iconSize: 48, label: 'body-75-02', group: 'body-100-03', hasDivider: true },
  qx: { circle: 'color_01.70', iconSize: 28, label: 'microcopy-100-01', group: 'body-100-06', hasDivider: false },
});

/** Between the name and the keyboard, for what is wrong with it. */
const GAP = 48;
const MIDDLE = { alignItems: 'center', justifyContent: 'center' } as const;

/** A category of the customer's own: its icon, name and group. */
export const CategoryForm = ({ form, categoryName, autoFocus = false, categoryGroup, children, ...props }: CategoryFormProps) => {
  const { t } = useTranslation();
  const look = useLook();
  const toColor = useColorToken();
  const [isTyping, setIsTyping] = useState(autoFocus);
  return (
    <ContainerWhiteGrow>
      <HeaderBase iconLeft title={t(`DMM.customCategories.${form}.title`)} onPressLeft={props.onPressBack} />
      <KeyboardAwareScrollView
        bottomOffset={GAP}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="interactive"
        contentContainerStyle={styles.content}
      >
        <Box styles={{ flexDirection: 'column', flexGrow: 1 }} sx={{ ph: 's7', pv: 's7' }}>
          <Box styles={{ flexDirection: 'column', alignItems: 'center' }} sx={{ gap: 's5', mb: 's7' }}>
            <RoundIcon
              size="huge"
              color={look.circle}
              borderColor={toColor(props.iconColor)}
              borderWidth={2}
              icon={{
                source: props.iconBase64,
                styles: MIDDLE,
                svgProps: { fill: props.iconColor, width: look.iconSize, height: look.iconSize },
              }}
            />
            <Link size="medium" middleContent={t(`DMM.customCategories.${form}.edit`)} onPress={props.onChangeIcon} />
          </Box>
          <CategoryNameField form={form} categoryName={categoryName} autoFocus={autoFocus} onFocusChange={setIsTyping} />
          {!isTyping && (
            <>
              <Box styles={{ flexDirection: 'column' }} sx={{ mt: props.groupSpacing, gap: 's4' }}>
                {look.hasDivider && <DividerLine />}
                <Box styles={{ justifyContent: 'space-between', alignItems: 'center' }}>
                  <Typography appearance={look.label} colorToken="secondary-light">
                    {t(`DMM.customCategories.${form}.type`)}
                  </Typography>
                  {props.groupLink}
                </Box>
                {categoryGroup && <Typography appearance={look.group}>{t(categoryTypes[categoryGroup])}</Typography>}
              </Box>
              <Box styles={{ flexDirection: 'column', gap: 16, marginTop: 'auto' }} sx={{ pt: 's8' }}>
                {children}
              </Box>
            </>
          )}
        </Box>
      </KeyboardAwareScrollView>
    </ContainerWhiteGrow>
  );
};

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
