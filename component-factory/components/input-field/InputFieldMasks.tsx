/*
 * Adds to the shared masks a CURRENCY whose result holds, besides the mask's own settings, an
 * endElement for the field.
 */
import { currencyMaskInitialOptions, INPUT_MASKS } from '@component-factory/base';
import { Action } from './elements/Action.tsx';
import { StaticText } from './elements/StaticText.tsx';

type SuffixProps = { suffix: string; onPress?: () => void };
type CurrencyOptions = Parameters<typeof INPUT_MASKS.CURRENCY>[0] & Partial<SuffixProps>;

const hidden = () => null;

const CurrencySuffix = ({ suffix, onPress }: SuffixProps) => {
  if (!suffix) return null;
  return onPress ? <Action text={suffix} selector={hidden} onPress={onPress} /> : <StaticText text={suffix} />;
};

/** The masks of input fields. The one for amounts ends its field with the currency. */
export const InputFieldMasks = {
  ...INPUT_MASKS,
  // An omitted suffix falls back to the mask's initial one, while an empty one draws nothing. With
  // onPress the suffix becomes a button.
  CURRENCY: ({ suffix = currencyMaskInitialOptions.suffix, onPress, ...options }: CurrencyOptions = {}) => ({
    ...INPUT_MASKS.CURRENCY(options),
    endElement: <CurrencySuffix suffix={suffix} onPress={onPress} />,
  }),
};
