import { Box, type BoxHandle, type ColorValue, type TypographyAppearance, useScreenDimensions } from '@component-factory/base';
import { Typography, useActionLabels } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { memo, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { RoundIconWithLoading } from '#components/round-icon/RoundIconWithLoading.tsx';
import { selectCustomCategoryById } from '#state/categories/selectors.ts';
import type { CategoryDefinition } from '#state/categories/types.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { CustomCategoryCallout } from './CustomCategoryCallout.tsx';
import { CustomCategoryCalloutHighlight } from './CustomCategoryCalloutHighlight.tsx';
import { getCellWidth } from './getCellWidth.ts';
import { getCategoryName } from './getCategoryName.ts';
import { useCategoryPressStatus } from './useCategoryPressStatus.ts';

export interface CategoriesGridIconProps {
  categoryId: string;
  /** The bank's category; absent for one of the customer's own. */
  defaultCategory?: CategoryDefinition;
  isCustomCategory: boolean;
  isSelected: boolean;
  /** A long press on one of the customer's own offers to edit or delete it. */
  enableLongPress?: boolean;
  /** What a press does: it selects the category, or opens something. */
  role?: 'checkbox' | 'button';
  onPress?: (categoryId: string) => void;
}

interface Look {
  appearance: TypographyAppearance;
  color: ColorValue;
  circle: ColorValue;
  pressed: readonly [color: ColorValue, circle: ColorValue];
  selected: readonly [color: ColorValue, circle: ColorValue];
}

const useLook = createLook<Look>({
  tvq: {
    appearance: 'microcopy-100-02',
    color: 'color_01.400',
    circle: 'color_01.80',
    pressed: ['color_01.400', 'color_01.90'],
    selected: ['color_01.50', 'color_01.400'],
  },
  qx: {
    appearance: 'microcopy-75-01',
    color: 'color_01.500',
    circle: 'color_01.70',
    pressed: ['color_01.50', 'color_02.100'],
    selected: ['color_01.50', 'color_02.100'],
  },
});

const ICON_SIZE = 28;
const LOADING_CIRCLE = 'color_01.70';

/** A category in a grid of them. */
export const CategoriesGridIcon = memo(
  ({ categoryId, defaultCategory, isCustomCategory, isSelected, enableLongPress, role = 'button', onPress }: CategoriesGridIconProps) => {
    const look = useLook();
    const { width } = useScreenDimensions();
    const { language } = useTranslation().i18n;
    const ownCategory = useSelector((state: DmmRootState) => selectCustomCategoryById(state, categoryId));
    const { more } = useActionLabels();
    const { isPressed } = useCategoryPressStatus({ categoryId });
    const anchor = useRef<BoxHandle>(null);
    const [callout, setCallout] = useState<'closed' | 'open' | 'closing'>('closed');
    if (!ownCategory && !defaultCategory?.categoryDesign) return null;

    const isLoading = ownCategory?.isPending ?? false;
    const hasCallout = enableLongPress && isCustomCategory && !isLoading;
    const name = defaultCategory ? getCategoryName(defaultCategory, language) : ownCategory?.name;
    const open = () => setCallout('open');
    const colors = (): readonly [ColorValue, ColorValue] => {
      if (isSelected) return look.selected;
      if (isPressed) return look.pressed;
      return [look.color, isLoading ? LOADING_CIRCLE : look.circle];
    };
    const [color, circle] = colors();
    return (
      <Box styles={{ width: getCellWidth(width), flexDirection: 'column' }} sx={{ p: 's3', mb: 's8' }}>
        <Box
          ref={hasCallout ? anchor : undefined}
          disabled={isLoading}
          onPress={() => onPress?.(categoryId)}
          onLongPress={hasCallout ? open : undefined}
          accessibility={{
            accessibilityRole: role,
            accessibilityLabel: defaultCategory?.name ?? name,
            accessibilityState: { busy: isLoading, ...(role === 'checkbox' && { checked: isSelected }) },
            native: hasCallout ? { accessibilityActions: [{ name: 'menu', label: more }], onAccessibilityAction: open } : undefined,
          }}
          styles={{ flexDirection: 'column', alignItems: 'center' }}
          sx={{ gap: 's4' }}
        >
          <RoundIconWithLoading
            categoryId={categoryId}
            defaultIconColor={color}
            loadingIconColor={color}
            defaultBackgroundColor={circle}
            loadingBackgroundColor={circle}
            roundIconSize="large"
            iconSize={ICON_SIZE}
            loaderMargin={ICON_SIZE}
            isColoredLoader
            isLoading={isLoading}
          />
          <Typography appearance={look.appearance} lineHeight="mediumTight" textAlign="center" styles={{ maxWidth: '100%' }}>
            {name}
          </Typography>
        </Box>
        {ownCategory && callout !== 'closed' && (
          <CustomCategoryCallout
            category={ownCategory}
            boxRef={anchor}
            highlight={
              <CustomCategoryCalloutHighlight
                category={ownCategory}
                iconColor={color}
                roundIconSize="large"
                backgroundColor={circle}
                textAppearance={look.appearance}
              />
            }
            visible={callout === 'open'}
            close={() => setCallout('closing')}
            onClosed={() => setCallout('closed')}
          />
        )}
      </Box>
    );
  },
);
