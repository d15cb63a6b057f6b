import { Chip, type ChipProps } from '@component-factory/components';
import { useEffect, useEffectEvent, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { ConvertPxToNumber, useDesignSystemTheme, withMultiApp } from '#screen-kit/brand/index.ts';

type ChipLook = Extract<ChipProps, { mode?: 'default' }>;

export type ChipsCarouselProps = {
  items: readonly string[];
  /** Its owner keeps it. */
  indexSelected?: number;
  onChangeValueSelected?: (text: string) => void;
  onPressChip?: (index: number) => void;
  /** Each chip's test id begins with it. */
  testIdAll?: string;
  chipsStyles?: ChipLook;
  /** Laid over the selected chip's. */
  chipsStylesPressed?: ChipLook;
  /** At both ends of the row. */
  marginHorizontalCarousel?: number;
  /** On each side of a chip that faces another. */
  marginBetweenChip?: number;
};

/** Milliseconds until a chip that wasn't drawn yet is looked for again. */
const RETRY_DELAY = 500;

const ChipsRow = ({
  items,
  indexSelected = -1,
  onChangeValueSelected,
  onPressChip,
  testIdAll,
  chipsStyles,
  chipsStylesPressed,
  marginHorizontalCarousel = 0,
  marginBetweenChip = 0,
}: ChipsCarouselProps) => {
  const list = useRef<FlatList<string>>(null);
  const retry = useRef<ReturnType<typeof setTimeout>>(undefined);
  const centre = (index: number) => {
    clearTimeout(retry.current);
    if (index in items) list.current?.scrollToIndex({ index, viewPosition: 0.5 });
  };
  const centreSelected = useEffectEvent(() => centre(indexSelected));
  useEffect(() => {
    centreSelected();
    return () => clearTimeout(retry.current);
  }, []);

  const { spacing } = useDesignSystemTheme();
  const content = { paddingVertical: ConvertPxToNumber(spacing.s5), paddingHorizontal: marginHorizontalCarousel };
  return (
    <FlatList
      ref={list}
      data={items}
      extraData={[indexSelected, chipsStyles, chipsStylesPressed]}
      keyExtractor={(_, index) => String(index)}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.content, content]}
      onScrollToIndexFailed={({ index }) => {
        retry.current = setTimeout(() => centre(index), RETRY_DELAY);
      }}
      renderItem={({ item, index }) => (
        <View style={{ marginLeft: index > 0 ? marginBetweenChip : 0, marginRight: index < items.length - 1 ? marginBetweenChip : 0 }}>
          <Chip
            size="large"
            appearance="primary"
            selected={index === indexSelected}
            label={item}
            testID={testIdAll && `${testIdAll}${index}`}
            {...chipsStyles}
            {...(index === indexSelected && chipsStylesPressed)}
            onPress={() => {
              centre(index);
              onChangeValueSelected?.(item);
              onPressChip?.(index);
            }}
          />
        </View>
      )}
    />
  );
};

/** Other chips begin anew. */
const ChipsCarouselCore = (props: ChipsCarouselProps) => <ChipsRow key={props.items[0]} {...props} />;

const ChipsCarouselTvq = (props: ChipsCarouselProps) => {
  const { s2, s4, s6 } = useDesignSystemTheme().spacing;
  const ends = ConvertPxToNumber(s6) + ConvertPxToNumber(s4);
  return <ChipsCarouselCore marginBetweenChip={ConvertPxToNumber(s2)} marginHorizontalCarousel={ends} {...props} />;
};
const ChipsCarouselQx = ({ chipsStyles, ...props }: ChipsCarouselProps) => {
  const { s4, s6 } = useDesignSystemTheme().spacing;
  return (
    <ChipsCarouselCore
      chipsStyles={{ size: 'small', ...chipsStyles }}
      marginBetweenChip={ConvertPxToNumber(s4)}
      marginHorizontalCarousel={ConvertPxToNumber(s6)}
      {...props}
    />
  );
};

/** A row of chips, one of which is selected. The pressed one moves to the middle. */
export const ChipsCarousel = withMultiApp({ tvq: ChipsCarouselTvq, qx: ChipsCarouselQx });

const styles = StyleSheet.create({ content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' } });
