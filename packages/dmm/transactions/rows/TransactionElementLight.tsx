import {
  absoluteFillStyle,
  Box,
  type BoxHandle,
  type BoxProps,
  cssToNativeStyle,
  type ElementSizeKey,
  pxToNumber,
  type StyleRecord,
  type SxColor,
  type TypographyAppearance,
  useSxColors,
} from '@component-factory/base';
import { useDesignSystemTheme, withMultiApp } from '@vantor/core/screen-kit';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { MarkedText } from '../highlights/MarkedText.tsx';
import { selectIsSelecting } from '../selection/selectIsSelecting.ts';
import { TransactionTags } from '../tags/TransactionTags.tsx';
import { HighlightedAmount } from './HighlightedAmount.tsx';
import { TransactionIcon } from './TransactionIcon.tsx';
import type { TransactionItem } from './TransactionItem.ts';
import { useRowHeight } from './useRowHeight.ts';
import { useRowSpacing } from './useRowSpacing.ts';

interface TransactionElementLightProps {
  item: TransactionItem;
  /** With a search text, what was found is marked. */
  middleContent: { title?: string; description?: string; searchText?: string };
  endContent?: {
    /** The amount. */
    title: number;
    searchText?: string;
    /** Has a touch area of its own. */
    content?: ReactNode;
  };
  handlePress?: (transaction: DmmTransaction) => void;
  handleLongPress?: (transaction: DmmTransaction) => void;
  iconSize?: ElementSizeKey;
  /** Of the part that is read as one. */
  accessibility?: BoxProps['accessibility'];
  calloutRef?: Ref<BoxHandle>;
}

interface BrandProps {
  middleContentAppearance: TypographyAppearance;
  /** Behind what was found. */
  highlightColor: SxColor;
  /** Lies under the row's content. */
  renderBackground?: (corners: StyleRecord) => ReactNode;
}

const hasTags = ({ tagIds }: DmmTransaction) => Boolean(tagIds?.length);

const Texts = ({ item, middleContent, ...look }: Pick<TransactionElementLightProps, 'item' | 'middleContent'> & BrandProps) => {
  const { title, description, searchText } = middleContent;
  const match = { colorToken: 'primary-light', sx: { bg: look.highlightColor } } as const;
  return (
    <View style={styles.texts}>
      {title && (
        <MarkedText
          text={title}
          searchText={searchText}
          match={match}
          appearance="microcopy-100-03"
          textCase="upper"
          colorToken={item.data.excludedFromAnalysis ? 'secondary-light' : 'primary-light'}
          numberOfLines={2}
        />
      )}
      {description && (
        <MarkedText
          text={description}
          searchText={searchText}
          match={match}
          appearance={look.middleContentAppearance}
          colorToken="secondary-light"
          numberOfLines={2}
        />
      )}
    </View>
  );
};

const TransactionElementLightCore = ({ calloutRef, ...props }: TransactionElementLightProps & BrandProps) => {
  const { item, endContent, handlePress, handleLongPress, iconSize } = props;
  const { data: transaction, isFirst, isLast } = item;
  const { spacing } = useDesignSystemTheme();
  const { margin, gap } = useRowSpacing();
  const minHeight = useRowHeight(transaction);
  const [top, bottom] = [isFirst, isLast].map((isAtEdge) => (isAtEdge ? spacing.s4 : 0));
  const corners = {
    borderTopLeftRadius: top,
    borderTopRightRadius: top,
    borderBottomLeftRadius: bottom,
    borderBottomRightRadius: bottom,
  };
  const isTagged = hasTags(transaction);
  const row = (
    <>
      <Box
        sx={{ pl: margin }}
        styles={{ flex: 1, alignSelf: 'stretch', alignItems: 'center', gap, paddingVertical: 8 }}
        accessibility={props.accessibility ?? { native: { accessible: true } }}
        onPress={handlePress && (() => handlePress(transaction))}
        onLongPress={handleLongPress && (() => handleLongPress(transaction))}
      >
        <View style={[styles.icon, { width: pxToNumber(spacing.s10) }, isTagged && styles.atTop]}>
          <TransactionIcon item={transaction} iconSize={iconSize} />
        </View>
        <Texts {...props} />
        {endContent && (
          <HighlightedAmount
            amount={endContent.title}
            searchText={endContent.searchText}
            excludedFromAnalysis={transaction.excludedFromAnalysis}
          />
        )}
      </Box>
      {endContent?.content}
    </>
  );
  const rowStyles = { alignItems: 'center', paddingRight: spacing[margin] } as const;
  return (
    <Box
      ref={calloutRef}
      sx={{ bg: 'color_01.50' }}
      styles={{
        width: '100%',
        minHeight,
        ...(isTagged ? { flexDirection: 'column', paddingBottom: 8 } : rowStyles),
        ...corners,
      }}
    >
      {props.renderBackground?.(corners)}
      {isTagged ? (
        <>
          <Box styles={{ ...rowStyles, flexGrow: 1 }}>{row}</Box>
          <TransactionTags item={transaction} />
        </>
      ) : (
        row
      )}
    </Box>
  );
};

const TransactionElementLightTvq = (props: TransactionElementLightProps) => (
  <TransactionElementLightCore
    {...props}
    iconSize="large"
    middleContentAppearance="microcopy-50-01"
    highlightColor="rgba(46, 54, 65, 0.3)"
  />
);

/** Darker while transactions are being selected. */
const SelectionBackground = ({ corners }: { corners: StyleRecord }) => {
  const isSelecting = useSelector(selectIsSelecting);
  const [backgroundColor] = useSxColors([isSelecting ? 'color_01.60' : 'color_01.50']);
  return (
    <Animated.View
      style={[
        cssToNativeStyle({ ...absoluteFillStyle, ...corners }),
        { backgroundColor, transitionProperty: 'backgroundColor', transitionDuration: 300 },
      ]}
    />
  );
};

const TransactionElementLightQx = (props: TransactionElementLightProps) => (
  <TransactionElementLightCore
    {...props}
    middleContentAppearance="microcopy-100-01"
    highlightColor="color_01.90"
    renderBackground={(corners) => <SelectionBackground corners={corners} />}
  />
);

/** What a transaction was, for what and how much. */
export const TransactionElementLight = withMultiApp({
  tvq: TransactionElementLightTvq,
  qx: TransactionElementLightQx,
  displayName: 'TransactionElementLight',
});

const styles = StyleSheet.create({
  icon: { alignItems: 'center' },
  atTop: { alignSelf: 'flex-start' },
  texts: { flex: 1 },
});
