import { useCurrencyFormatter } from '@component-factory/base';
import { composableTypography, ComposableTypography, type ComposableTypographyProps } from '@component-factory/components';
import { mapValues } from 'es-toolkit';
import type { ReactElement } from 'react';
import { useTranslation } from 'react-i18next';

interface TextWithAmountsProps extends ComposableTypographyProps {
  /** With "<name/>" where the amount of that name stands. */
  text: string;
  amounts: Readonly<Record<string, number>>;
  /** Draws an amount, which is never negative. */
  toElement: (amount: number) => ReactElement;
}

const AMOUNT = /<(\w+)(?:\/>|><\/\1>)/g;

/** A text with amounts in it: what they come to, whatever their signs. They are read aloud in their places. */
export const TextWithAmounts = ({ text, amounts, toElement, baseProps, tags, ...props }: TextWithAmountsProps) => {
  const { t } = useTranslation();
  const toCurrency = useCurrencyFormatter();
  const sizes = mapValues(amounts, Math.abs);
  const spokenText = text.replaceAll(AMOUNT, (tag, name: string) => {
    const size = sizes[name];
    return size === undefined ? tag : `${toCurrency(size)} ${t('DMM.suffixValue')}`;
  });
  const { accessibleText } = composableTypography({ text: spokenText });
  return (
    <ComposableTypography
      {...props}
      text={text}
      baseProps={{ ...baseProps, native: { accessibilityLabel: accessibleText } }}
      tags={{ ...tags, ...mapValues(sizes, toElement) }}
    />
  );
};
