/*
 * Shows amounts, percentages and dates in the sizes, weights and variants of the theme. The sizes
 * are read from the theme's component tables, so the rows follow the theme in use and a table that
 * is absent gives no rows. Two small wrappers add the state for hiding: one owns the flag
 * outright, the other also listens to what the component reports back.
 */
import {
  type CurrencyTextBlockSize,
  type CurrencyTextBlockVariant,
  ElementSizeKeys,
  type FontWeightKey,
  useThemeComponents,
  View,
} from '@component-factory/base';
import { Button, TextBlock, TextBlockPrivacy, type TextBlockPrivacyProps, Typography } from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';
import { type ComponentProps, useState } from 'react';

const WEIGHTS: readonly FontWeightKey[] = ['slim', 'base', 'semiStrong', 'strong', 'extraStrong'];
/**
 * 'dark' is drawn on 'color_01.400' and the rest on 'color_01.50', so a further variant meant for
 * a dark ground needs its own case in Page.
 */
const VARIANTS: readonly CurrencyTextBlockVariant[] = ['light', 'dark', 'success', 'neutral'];
const ROW = { gap: 16, alignItems: 'center', flexWrap: 'wrap' } as const;
/**
 * Spread before the other props, so that a later prop wins: with size="xLarge" after it, 'medium'
 * is dropped and the value, currency and sign stay.
 */
const AMOUNT = { floatValue: -1250.5, currency: '€', signed: true, size: 'medium' } as const;

/**
 * The props are spread first, so a caller's own hidden or privacyLabel gives way to the ones set
 * here. The least height of 64 keeps the row from shrinking below that when a small amount changes
 * to the label.
 */
const Hiding = (props: ComponentProps<typeof TextBlock.Currency>) => {
  const [hidden, setHidden] = useState(false);
  return (
    <View styles={{ ...ROW, justifyContent: 'space-between', minHeight: 64 }}>
      <TextBlock.Currency {...props} hidden={hidden} privacyLabel="Balance hidden" />
      <Button size="small" appearance="outline" onPress={() => setHidden(!hidden)}>
        {hidden ? 'Show' : 'Hide'}
      </Button>
    </View>
  );
};

const Masked = (props: TextBlockPrivacyProps) => {
  const [privacyOn, setPrivacyOn] = useState(true);
  // Takes privacyOn as its first value and ignores it on later renders. From then on it changes
  // through onPrivacyChange alone, so the word beside the block tells what the component reports,
  // not what the button asked for.
  const [isMasked, tell] = useState(privacyOn);
  return (
    <View styles={{ ...ROW, justifyContent: 'space-between' }}>
      <TextBlockPrivacy {...props} privacyOn={privacyOn} label="Show balance" previewDuration={3} onPrivacyChange={tell} />
      <Typography>{isMasked ? 'Masked' : 'Shown'}</Typography>
      <Button size="small" appearance="outline" onPress={() => setPrivacyOn(!privacyOn)}>
        {privacyOn ? 'Privacy off' : 'Privacy on'}
      </Button>
    </View>
  );
};

export const Page = () => {
  const { currencyTextBlock, textBlock } = useThemeComponents();
  // Walks ElementSizeKeys rather than the table, so the order doesn't depend on how the theme
  // lists its sizes. If the keys ran small, medium, large and the table held large and small, the
  // result would be large, small. An undefined table becomes {} and yields an empty list.
  const inOrder = <K extends string>(table: Partial<Record<K, unknown>> = {}) => ElementSizeKeys.filter((key) => key in table).toReversed();
  const sizes = inOrder<CurrencyTextBlockSize>(currencyTextBlock?.sizes);
  return (
    <View styles={{ flexDirection: 'column', gap: 16, maxWidth: 720 }}>
      <Hiding {...AMOUNT} size="xLarge" />
      <Hiding {...AMOUNT} size="xxSmall" />
      <Masked content={{ type: 'values', size: 'large', floatValue: 1250.5, suffix: '€' }} />
      <Masked content={{ type: 'custom', size: 'small' }} customContent={<Typography>Content of its own</Typography>} />
      {sizes.map((size) => (
        <View key={size} styles={ROW}>
          <Typography appearance="microcopy-75-02">{size}</Typography>
          {WEIGHTS.map((fontWeight) => (
            <TextBlock.Currency key={fontWeight} {...AMOUNT} size={size} fontWeight={fontWeight} />
          ))}
        </View>
      ))}
      <View styles={ROW}>
        {VARIANTS.map((variant) => (
          <View key={variant} sx={{ bg: variant === 'dark' ? 'color_01.400' : 'color_01.50', p: 's4' }}>
            <TextBlock.Currency {...AMOUNT} variant={variant} icon={AurelleIconSet.Calendar.Outline} strikeThrough />
          </View>
        ))}
      </View>
      <View styles={ROW}>
        <TextBlock.Currency {...AMOUNT} size="xxxLarge" strikeThrough />
        <TextBlock.Currency {...AMOUNT} hideCents timeCourse="/month" />
        <TextBlock.Currency floatValue={3.25} decimalScale={3} size="medium" currency="%" removeSuffixSpacing />
        <TextBlock.Currency {...AMOUNT} size="small" hidden privacyLabel="Balance hidden" />
      </View>
      <View styles={ROW}>
        <TextBlock.Percentage floatValue={12.5} size="xLarge" />
        <TextBlock.Percentage floatValue={3} size="medium" fontWeight="strong" hideDecimals />
        <TextBlock.Percentage floatValue={3} size="small" strikeThrough />
      </View>
      {inOrder(textBlock?.sizes.values).map((size) => (
        <TextBlock
          key={size}
          content={{ type: 'values', size, floatValue: 1250.5, suffix: 'EUR', additionalSuffix: ' / month', signed: true }}
        />
      ))}
      <TextBlock content={{ type: 'values', size: 'large', floatValue: 1250.5, suffix: '€', hideDecimal: true }} appearance="disabled" />
      <TextBlock content={{ type: 'dateTime', size: 'xxxSmall', text: '1 April 2026' }} />
    </View>
  );
};
