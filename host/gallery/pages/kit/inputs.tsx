/*
 * Tries out the text input with different masks, line counts and ways of storing the value. Each
 * field reports below itself what its last change handed over. Whether a field is controlled
 * depends on what it is given: a starting value together with `store` goes round through state,
 * while a default value leaves the text to the input.
 */
import { Box, Input, INPUT_MASKS, type InputProps, useColorToken, useTypography } from '@component-factory/base';
import { type ReactNode, useState } from 'react';
import { Text } from 'react-native';

const Note = ({ children }: { children: ReactNode }) => (
  <Text style={useTypography({ appearance: 'microcopy-100-01', color: 'color_01.300' })}>{children}</Text>
);

type FieldProps = InputProps & {
  /**
   * Serves as the caption and also as the input's name on the web.
   */
  title: string;
  /** How an owner stores the value that it hands back. */
  store?: (value: string, masked?: string) => string | number | undefined;
};

/**
 * The order of the props on `Input` matters. Those before the spread are defaults that a caller
 * can replace; `value` and `onChange` come after it and stay in the hands of `Field`.
 */
const Field = ({ title, store, ...props }: FieldProps) => {
  const [report, setReport] = useState('');
  // Takes the starting value only once. If none is given it stays undefined until `store` returns
  // something, so the input keeps its own text.
  const [value, setValue] = useState(props.value);
  const toColor = useColorToken();
  return (
    <Box sx={{ flexDirection: 'column', gap: 's2', mb: 's6' }}>
      <Note>{title}</Note>
      <Box styles={{ padding: 12, minHeight: 48, borderWidth: 1, borderColor: toColor('color_01.100'), borderRadius: 8 }}>
        <Input
          appearance="body-100-01"
          placeholderTextColor="color_01.200"
          styles={{ color: toColor('color_01.400') }}
          web={{ name: title }}
          {...props}
          value={value}
          onChange={(next, masked, source) => {
            // Leaves out only the undefined parts; an empty text still counts as a part. While
            // there is no report, the note shows a space, which keeps its line from collapsing.
            setReport([next, masked, source].filter((part) => part !== undefined).join('  ·  '));
            // Without `store` the value never changes after the first render. `Number` turns
            // "1234.5" into 1234.5 and ignores its second argument, while the field "Kept as
            // shown" stores the masked text, the same form as its starting "1.234,5".
            if (store) setValue(store(next, masked));
          }}
        />
      </Box>
      <Note>{report || ' '}</Note>
    </Box>
  );
};

/**
 * The masks are created here, not in `Field`. Typing renders only the field concerned, so its mask
 * remains the same object meanwhile.
 */
export const Page = () => (
  <Box sx={{ flexDirection: 'column', bg: 'color_01.60', p: 's6', radius: 'xxxSmall' }}>
    <Field title="Text" placeholder="Name" />
    <Field title="Amount" mask={INPUT_MASKS.CURRENCY({ min: 0, max: 9_999_999 })} placeholder="0" inputMode="decimal" />
    <Field
      title="Amount with dots"
      mask={INPUT_MASKS.CURRENCY_BASE({ thousandsSeparator: '.' })}
      defaultValue={1234.5}
      inputMode="decimal"
    />
    <Field title="Kept as a number" mask={INPUT_MASKS.CURRENCY()} value={1234.5} store={Number} inputMode="decimal" />
    <Field
      title="Kept as shown"
      mask={INPUT_MASKS.CURRENCY_BASE({ thousandsSeparator: '.' })}
      value="1.234,5"
      store={(_value, masked) => masked}
      inputMode="decimal"
    />
    <Field title="Amount with cents" mask={INPUT_MASKS.CURRENCY({ padFractionalZeros: true })} defaultValue={50} inputMode="decimal" />
    <Field title="Whole amount" mask={INPUT_MASKS.CURRENCY_CUSTOM({ decimalScale: 0, max: 9999 })} placeholder="0" inputMode="numeric" />
    <Field title="Date" mask={INPUT_MASKS.DATE_CUSTOM({ pattern: 'DD/MM/YYYY' })} placeholder="DD/MM/AAAA" inputMode="numeric" />
    <Field title="Five characters" mask={INPUT_MASKS.MAX_LENGTH(5)} />
    <Field title="Three lines" numberOfLines={3} />
    <Field title="Up to four lines" maxNumberOfLines={4} />
    <Field title="Password" secureTextEntry />
    <Field title="Not editable" value="Orvalis" editable={false} />
  </Box>
);
