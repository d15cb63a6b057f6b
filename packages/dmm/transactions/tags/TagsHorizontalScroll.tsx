import { type ColorValue, loseSecondTap, pxToNumber, type TypographyAppearance } from '@component-factory/base';
import { LinearGradient, Tag } from '@component-factory/components';
import { NavClose } from '@component-factory/icons/aurelle';
import { createLook, normalizeTextToSearch, useDesignSystemTheme } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import type { DmmTag } from '#state/tags/types.ts';
import { getSearchTransactions } from '#state/transactions/selectors.ts';
import { useRowSpacing } from '../rows/useRowSpacing.ts';
import { selectIsSelecting } from '../selection/selectIsSelecting.ts';
import { useRemoveTag } from './useRemoveTag.ts';

interface TagsHorizontalScrollProps {
  transactionId: string;
  /** At least one. */
  transactionTags: readonly DmmTag[];
}

interface Look {
  textAppearance: TypographyAppearance;
  textColor: ColorValue;
  backgroundColor: ColorValue;
  /** Of a tag that the customer searches for. */
  highlightBackgroundColor: ColorValue;
  highlightTextColor?: ColorValue;
  /** Of the row while transactions are being selected. */
  selectingColor?: ColorValue;
  /** Below the strip, in points. */
  spacing?: number;
}

const FADED = 0.4;

const selectSearchText = (state: DmmRootState) =>
  normalizeTextToSearch(getSearchTransactions(state)[TransactionsSearchIds.TransactionsListFull]?.filters.searchText ?? '');

const useLook = createLook<Look>({
  tvq: {
    textAppearance: 'microcopy-75-03',
    textColor: 'color_01.400',
    backgroundColor: 'color_01.80',
    highlightBackgroundColor: 'color_01.90',
  },
  qx: {
    textAppearance: 'microcopy-75-06',
    textColor: 'color_01.500',
    backgroundColor: 'color_01.70',
    highlightBackgroundColor: 'color_01.100',
    highlightTextColor: 'color_01.50',
    selectingColor: 'color_01.60',
    spacing: 5,
  },
});

/** The tags of a transaction, in a strip that can be moved. A press takes a tag off. */
export const TagsHorizontalScroll = ({ transactionId, transactionTags }: TagsHorizontalScrollProps) => {
  const { spacing, ...look } = useLook();
  const { t } = useTranslation();
  const { spacing: steps } = useDesignSystemTheme();
  const { margin, gap } = useRowSpacing();
  const paddingLeft = pxToNumber(steps[margin]) + pxToNumber(steps.s10) + gap;
  const searchText = useSelector(selectSearchText);
  const rowColor = (useSelector(selectIsSelecting) && look.selectingColor) || 'color_01.50';
  const fade = [100, 0].map((opacity) => ({ value: rowColor, opacity }));
  const { removeTag, leavingTagIds } = useRemoveTag(transactionId);
  return (
    <View style={{ marginBottom: spacing }}>
      <ScrollView horizontal bounces={false} showsHorizontalScrollIndicator={false} contentContainerStyle={[styles.tags, { paddingLeft }]}>
        {transactionTags.map(({ id, name }) => {
          const isSearched = searchText !== '' && normalizeTextToSearch(name).includes(searchText);
          const isLeaving = leavingTagIds.includes(id);
          return (
            <View key={id} style={isLeaving && styles.leaving}>
              <Tag
                size="xSmall"
                backgroundColor={isSearched ? look.highlightBackgroundColor : look.backgroundColor}
                accessibility={{ accessibilityLabel: `${t('DMM.tags.removeTags')}: ${name}`, accessibilityState: { busy: isLeaving } }}
                onPress={() => {
                  loseSecondTap();
                  removeTag(id);
                }}
              >
                <Tag.Label appearance={look.textAppearance} color={isSearched ? look.highlightTextColor : look.textColor}>
                  {name}
                </Tag.Label>
                <Tag.EndIcon icon={{ source: NavClose.Outline }} />
              </Tag>
            </View>
          );
        })}
      </ScrollView>
      <View style={[styles.fade, styles.start]}>
        <LinearGradient colors={fade} start={{ x: 0, y: 0 }} end={{ x: 0.5, y: 0.5 }} />
      </View>
      <View style={[styles.fade, styles.end]}>
        <LinearGradient colors={fade} start={{ x: 1, y: 0 }} end={{ x: 0, y: 0 }} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  tags: { minWidth: '100%', alignItems: 'flex-start', gap: 6, paddingRight: 24 },
  leaving: { opacity: FADED },
  fade: { position: 'absolute', top: 0, bottom: 0, pointerEvents: 'none' },
  start: { left: 0, width: '20%' },
  end: { right: 0, width: '10%' },
});
