/*
 * Shows input fields by size, state, mask and kind of text, followed by selects and close buttons,
 * in titled columns. Three wrappers connect a field to state: Owned passes the text back as the
 * value, Reported prints what both change callbacks deliver, and Checked derives an error from the
 * text. The other input fields get no value from the page, at most a default to start from.
 */
import { type ElementSizeKey, View } from '@component-factory/base';
import { CloseButton, InputField, type InputFieldProps, InputFieldSelect, Typography } from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';
import { type ReactNode, useState } from 'react';

const SIZES: readonly ElementSizeKey[] = ['small', 'medium', 'large', 'xLarge', 'xxLarge', 'xxxLarge'];
const MONTHS = [
  'Janeiro',
  'Fevereiro',
  'Março',
  'Abril',
  'Maio',
  'Junho',
  'Julho',
  'Agosto',
  'Setembro',
  'Outubro',
  'Novembro',
  'Dezembro',
];
/**
 * The middle reason is far longer than its neighbours, so the select also has to lay out a long
 * option.
 */
const REASONS = ['Another bank', 'I no longer need this vault, because what I was saving for has been paid in another way', 'No answer'];
const { Calendar, Search } = AurelleIconSet;
const { masks, elements } = InputField;

const Column = ({ title, children }: { title: string; children: ReactNode }) => (
  <View styles={{ flexDirection: 'column', gap: 12 }}>
    <Typography appearance="body-75-02">{title}</Typography>
    {children}
  </View>
);

/** A field whose owner keeps its text, or refuses it. */
const Owned = ({ accepts, ...props }: InputFieldProps & { accepts?: (text: string) => boolean }) => {
  // The value prop is read only on the first render, so later changes to it have no effect. The ??
  // keeps a starting value of 0, which the amount field uses and || would turn into an empty
  // string.
  const [value, setValue] = useState(props.value ?? '');
  // A refused text is simply not stored, so the value passed down stays as it was: with small
  // letters only, "ab" remains when "abC" is typed. Without accepts, the ?? true lets every text
  // through.
  return <InputField {...props} value={value} onChange={(text) => (accepts?.(text) ?? true) && setValue(text)} />;
};

const Reported = (props: InputFieldProps) => {
  // The first place holds the latest text from onChange, the second the latest from onChangeValue.
  // Each handler replaces its own place and takes the other from the previous state. With the
  // reports captured at render instead, two callbacks in one event would overwrite each other.
  const [reports, setReports] = useState(['', '']);
  return (
    <InputField
      {...props}
      infoMessage={[reports.join('  ·  ')]}
      onChange={(text) => setReports(([, later = '']) => [text, later])}
      onChangeValue={(text) => setReports(([now = '']) => [now, text])}
    />
  );
};

/** An error that comes and goes while a text is typed. */
const Checked = (props: InputFieldProps) => {
  const [text, setText] = useState('');
  // The text is reported on, not blocked: "abcde" passes, "abcdef" brings the message, and
  // deleting a letter removes it, since the error is worked out again on each render.
  return <InputField {...props} errorMessage={text.length > 5 ? ['At most five characters, please'] : []} onChange={setText} />;
};

/**
 * The day field isn't editable, so its only action is the icon at its end. That icon is given as a
 * function, which lets the element around it decide size and fill. The month select starts from a
 * selection written exactly as in its options.
 */
export const Page = () => (
  <View styles={{ flexDirection: 'column', gap: 32, maxWidth: 420 }}>
    <Column title="Sizes">
      {SIZES.map((size) => (
        <InputField key={size} size={size} label={size} />
      ))}
    </Column>
    <Column title="States">
      <InputField label="Filled" defaultValue="Rainy days" />
      <InputField label="Placeholder" placeholder="Name of the vault" required />
      <InputField label="Disabled" defaultValue="Rainy days" disabled />
      <InputField label="Read only" defaultValue="Rainy days" readOnly />
      <InputField label="Error" defaultValue="Rainy days" errorMessage={['There is a vault of this name already']} />
      <InputField label="Note" infoMessage={['You can change it later']} />
      <InputField size="medium" label="Small, with an error" errorMessage={['Too short']} spaceBetween />
      <Checked label="Checked" />
    </Column>
    <Column title="Amounts and dates">
      <Reported label="Amount" mask={masks.CURRENCY({ suffix: '€', thousandsSeparator: '.', max: 9_999_999 })} inputMode="decimal" />
      <Owned label="Amount of an owner" value={0} mask={masks.CURRENCY()} inputMode="decimal" />
      <Reported label="Date" mask={masks.DATE_CUSTOM({ pattern: 'DD/MM/YYYY' })} inputMode="numeric" />
      <InputField
        label="Day"
        placeholder="DD/MM/AAAA"
        editable={false}
        endElement={<elements.Action icon={({ size, fill }) => <Calendar.Outline size={size} fill={fill} />} onPress={() => {}} />}
      />
    </Column>
    <Column title="Text">
      <Owned label="Small letters only" accepts={(text) => text === text.toLowerCase()} />
      <Owned label="Completion" value="Rai" suggestionText="Rainy days" />
      <InputField label="Three lines" numberOfLines={3} defaultValue={'One\ntwo'} />
      <InputField label="Up to four lines" maxNumberOfLines={4} />
      <InputField label="Password" secureTextEntry defaultValue="secret" />
      <InputField size="large" label="Search" startElement={<Search.Outline size="xSmall" />} forceClearWhenHasValue />
    </Column>
    <Column title="Selections">
      <InputFieldSelect label="Month" options={MONTHS} selection="Março" />
      <InputFieldSelect label="Reason" options={REASONS} />
      <InputFieldSelect label="Months" options={MONTHS} multiSelectMode="growVertically" toggleSelection clearButton />
    </Column>
    <Column title="Close buttons">
      {(['light', 'dark'] as const).map((variant) => (
        <View key={variant} sx={{ p: 's4', gap: 's4', bg: variant === 'dark' ? 'color_01.400' : 'color_01.50' }}>
          {(['primary', 'secondary', 'tertiary'] as const).map((appearance) => (
            <CloseButton key={appearance} appearance={appearance} variant={variant} onPress={() => {}} />
          ))}
        </View>
      ))}
    </Column>
  </View>
);
