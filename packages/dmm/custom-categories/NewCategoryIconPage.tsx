import { Box, type ColorValue, type TypographyAppearance } from '@component-factory/base';
import { ComposableTypography, DividerLine } from '@component-factory/components';
import { useFetch } from '@vantor/core/loading';
import { ContainerWhiteGrow, createLook, TryAgain } from '@vantor/core/screen-kit';
import { chunk, groupBy } from 'es-toolkit';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { FadingHeader } from '#components/header/FadingHeader.tsx';
import { LoaderLottie } from '#components/light/LoaderLottie.tsx';
import { RoundIcon } from '#components/round-icon/RoundIcon.tsx';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';
import { DMMService } from '#service/DMMService.ts';
import type { PersonalizedCategoryIcon } from '#service/replies/categories.ts';

interface Look {
  title: TypographyAppearance;
  bold: TypographyAppearance;
  color: ColorValue;
  circle: ColorValue;
}

const useLook = createLook<Look>({
  tvq: { title: 'subtitle-200-03', bold: 'subtitle-200-04', color: 'color_01.400', circle: 'color_01.80' },
  qx: { title: 'subtitle-200-01', bold: 'subtitle-200-01', color: 'color_01.500', circle: 'color_01.70' },
});

const ICONS_IN_ROW = 4;
const LOADER = { width: 60, height: 60 };
/** How far the page is scrolled when its name begins to show in the header, and when it does so fully. */
const FADE_IN = [20, 80] as const;
const RISE = 30;

interface LibraryIconProps {
  icon: PersonalizedCategoryIcon;
  /** Its place in the library, from 1. */
  number: number;
  isSelected: boolean;
  onPress: () => void;
}

const LibraryIcon = ({ icon, number, isSelected, onPress }: LibraryIconProps) => {
  const { t } = useTranslation();
  const { color, circle } = useLook();
  const name = t(`DMM.customCategories.newCategoryIcon.icons.${icon.iconId}`, {
    defaultValue: t('DMM.customCategories.newCategoryIcon.icon', { number }),
  });
  return (
    <Box
      onPress={onPress}
      accessibility={{ accessibilityRole: 'radio', accessibilityLabel: name, accessibilityState: { checked: isSelected } }}
      styles={{ width: `${100 / ICONS_IN_ROW}%`, justifyContent: 'center' }}
      sx={{ pt: 's5', pb: 's4' }}
    >
      <RoundIcon
        size="xLarge"
        color={isSelected ? color : circle}
        icon={{ source: icon.iconBase64, svgProps: { fill: isSelected ? circle : color } }}
      />
    </Box>
  );
};

/** The icons that a category of the customer's own can have. */
export const NewCategoryIconPage = () => {
  const { t } = useTranslation();
  const { navigate } = useDmmNavigation();
  const { isFromEdit, category, categoryType, categoryName } = useRouteDMM<typeof DMMPaths.DMM_NEW_CATEGORY_ICON>().params;
  const { data, error, isLoading, refetch } = useFetch(DMMService.getPersonalizedCategoriesLibrary);
  const library = data?.icons ?? [];
  const [picked, setPicked] = useState(category?.iconBase64);
  const look = useLook();
  const scrollY = useSharedValue(0);
  const follow = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));
  useEffect(() => DmmFirebaseScreenEventsCreators.chooseIconCategory(), []);

  const pick = (icon: PersonalizedCategoryIcon) => {
    const { iconId, iconBase64 } = icon;
    setPicked(iconBase64);
    if (isFromEdit && category) navigate(DMMPaths.DMM_EDIT_CATEGORY, { category: { ...category, iconId, iconBase64 } });
    else navigate(DMMPaths.DMM_NEW_CATEGORY_NAME, { categoryItem: icon, categoryType, categoryName });
  };
  return (
    <ContainerWhiteGrow>
      <FadingHeader title={t('DMM.customCategories.newCategoryIcon.title')} scrollY={scrollY} fadeIn={FADE_IN} rise={RISE} />
      <Animated.ScrollView scrollEventThrottle={16} onScroll={follow}>
        <Box styles={{ flexDirection: 'column' }} sx={{ m: 's7' }}>
          <ComposableTypography
            text={t('DMM.customCategories.newCategoryIcon.subtitle')}
            baseProps={{ accessibilityRole: 'header', appearance: look.title }}
            tags={{ b: { appearance: look.bold } }}
          />
        </Box>
        {Object.entries(groupBy(library, ({ groupId = '' }) => groupId)).map(([groupId, icons]) => (
          <Box key={groupId} styles={{ flexDirection: 'column', paddingHorizontal: 16 }}>
            <Box styles={{ flexDirection: 'column' }} sx={{ pv: 's7' }}>
              {chunk(icons, ICONS_IN_ROW).map((row) => (
                <Box key={row[0]?.iconId} testID={`main-group-${row[0]?.iconId}`}>
                  {row.map((icon) => (
                    <LibraryIcon
                      key={icon.iconId}
                      icon={icon}
                      number={library.indexOf(icon) + 1}
                      isSelected={icon.iconBase64 === picked}
                      onPress={() => pick(icon)}
                    />
                  ))}
                </Box>
              ))}
            </Box>
            <DividerLine />
          </Box>
        ))}
        {isLoading && !data && <LoaderLottie containerStyles={{ position: 'relative', justifyContent: 'center' }} lottieStyles={LOADER} />}
        {error !== undefined && (
          <TryAgain
            text={t('DMM.customCategories.newCategoryIcon.failure')}
            label={t('DMM.customCategories.newCategoryIcon.retry')}
            onPress={refetch}
          />
        )}
      </Animated.ScrollView>
    </ContainerWhiteGrow>
  );
};
