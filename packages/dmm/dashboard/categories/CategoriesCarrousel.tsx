import { Box, type SxColor, type TypographyAppearance, useColorToken } from '@component-factory/base';
import { LinearGradient, Skeleton, Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CategoriesCarrouselType } from '#enums/CategoriesCarrouselType.ts';
import { PieChart } from '../pie-chart/PieChart.tsx';
import { selectAreFiguresLoading } from '../selectAreFiguresLoading.ts';
import { CategoriesPie } from './CategoriesPie.tsx';
import { CARD, CategoryCard } from './CategoryCard.tsx';
import { useCategoryColors } from './useCategoryColors.ts';
import { useChartCategories } from './useChartCategories.ts';

interface CategoriesCarrouselProps {
  type: CategoriesCarrouselType;
}

interface Look {
  /** Of the page: the cards fade into it before they pass under the chart. */
  pageColor: SxColor;
  gradientWidth: number;
  emptyStateTextAppearance: TypographyAppearance;
}

/** The first card begins beside the chart. */
const CARDS_START = { paddingLeft: 50 };

type FadeProps = Pick<Look, 'pageColor' | 'gradientWidth'>;

const Fade = ({ pageColor, gradientWidth }: FadeProps) => (
  <View pointerEvents="none" style={[styles.fade, { width: gradientWidth }]}>
    <LinearGradient
      colors={[
        { value: pageColor, opacity: 0 },
        { value: pageColor, opacity: 100 },
      ]}
      locations={[0, 0.25]}
      start={{ x: 1, y: 0 }}
      end={{ x: 0, y: 0 }}
    />
  </View>
);

/** A chart, and cards that scroll under it. */
const Arrangement = ({ chart, cards, ...fade }: FadeProps & { chart: ReactNode; cards: ReactNode }) => (
  <Box styles={{ alignItems: 'flex-start' }} sx={{ pl: 's3' }}>
    <View style={styles.chart}>{chart}</View>
    <Fade {...fade} />
    <View style={styles.cards}>{cards}</View>
  </Box>
);

const Loading = (fade: FadeProps) => (
  <Arrangement
    {...fade}
    chart={<Skeleton width={90} height={90} borderRadius={45} margin={27} />}
    cards={
      <Box styles={CARDS_START} sx={{ gap: 's5' }}>
        <Skeleton {...CARD} borderRadius={16} />
        <Skeleton {...CARD} borderRadius={16} />
      </Box>
    }
  />
);

const Empty = ({ type, emptyStateTextAppearance }: CategoriesCarrouselProps & Pick<Look, 'emptyStateTextAppearance'>) => {
  const { t } = useTranslation();
  const toColor = useColorToken();
  const [, , , , , color] = useCategoryColors().getColors(type);
  const isIncome = type === CategoriesCarrouselType.INCOME;
  return (
    <Box styles={{ alignItems: 'center' }} sx={{ pl: 's3' }}>
      <PieChart size={130} padding={24} cover={0.35} slices={[{ value: 1, color: toColor(color) }]} />
      <Box styles={{ maxWidth: '55%' }}>
        <Typography appearance={emptyStateTextAppearance} colorToken="secondary-light" textAlign="center">
          {t(isIncome ? 'DMM.dashboard.noIncomes' : 'DMM.dashboard.noExpenses')}
        </Typography>
      </Box>
    </Box>
  );
};

const CategoriesCarrouselCore = ({ type, emptyStateTextAppearance, ...fade }: CategoriesCarrouselProps & Look) => {
  const { t } = useTranslation();
  const isLoading = useSelector(selectAreFiguresLoading);
  const { gathered, all } = useChartCategories(type);
  const [isExpanded, setIsExpanded] = useState(false);
  const list = useRef<FlatList>(null);
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [type]);

  if (isLoading) return <Loading {...fade} />;
  if (all.length === 0) return <Empty type={type} emptyStateTextAppearance={emptyStateTextAppearance} />;
  return (
    <Arrangement
      {...fade}
      chart={
        <CategoriesPie
          categories={gathered}
          title={t(type === CategoriesCarrouselType.INCOME ? 'DMM.dashboard.topIncome' : 'DMM.dashboard.topExpenses')}
        />
      }
      cards={
        <FlatList
          ref={list}
          horizontal
          showsHorizontalScrollIndicator={false}
          data={isExpanded ? all : gathered}
          keyExtractor={({ id }) => id}
          contentContainerStyle={CARDS_START}
          renderItem={({ item }) => (
            <Box sx={{ mr: 's5' }}>
              <CategoryCard category={item} onExpandOthers={() => setIsExpanded(true)} />
            </Box>
          )}
        />
      }
    />
  );
};

const useLook = createLook({
  tvq: { pageColor: 'color_01.70', gradientWidth: 85, emptyStateTextAppearance: 'body-75-02' },
  qx: { pageColor: 'color_01.50', gradientWidth: 90, emptyStateTextAppearance: 'microcopy-100-06' },
} as const);

/** How the selected cycle's income or expenses are shared out over categories. */
export const CategoriesCarrousel = (props: CategoriesCarrouselProps) => <CategoriesCarrouselCore {...props} {...useLook()} />;

const styles = StyleSheet.create({
  chart: { zIndex: 2 },
  fade: { position: 'absolute', top: 0, bottom: 0, left: 70, zIndex: 1 },
  cards: { flexGrow: 1, flexShrink: 1, marginLeft: -38, overflow: 'hidden' },
});
