/*
 * Shows checkboxes, radio buttons and toggle buttons in their states, on a default and on an
 * inverse background. The checkboxes get at most a starting value, whereas the radio buttons are
 * told on each render whether they are checked. Where a control reacts through this page, the
 * state sits in the small component around it, so two copies of that component don't affect each
 * other.
 */
import { type ControlSurface, type ElementSizeKey, type ToggleSize, View } from '@component-factory/base';
import { Checkbox, RadioButton, TextCheckbox, ToggleButton, Typography } from '@component-factory/components';
import { useState } from 'react';

const ROW = { gap: 16, alignItems: 'center', flexWrap: 'wrap' } as const;
const SIZES: readonly ElementSizeKey[] = ['xxSmall', 'xSmall', 'small', 'medium', 'large'];
const CYCLES = ['Weekly', 'Monthly', 'Yearly'];
/**
 * Builds the accessibility prop for controls that show no text, so that a screen reader has a name
 * to announce.
 */
const named = (accessibilityLabel: string) => ({ accessibilityLabel });

const Cycles = ({ surface }: { surface: ControlSurface }) => {
  // One string holds the choice, so choosing another cycle unchecks the former in the same update.
  // Pressing the chosen one sets the same value and changes nothing.
  const [chosen, choose] = useState('Monthly');
  // The array is returned without a wrapper, so these buttons become direct children of the
  // caller's row and share its gap with the fixed buttons after them.
  return CYCLES.map((cycle) => (
    <RadioButton
      key={cycle}
      size="xSmall"
      surface={surface}
      checked={cycle === chosen}
      onPress={() => choose(cycle)}
      accessibility={named(cycle)}
    />
  ));
};

/**
 * The surface goes to each control and also picks the background, so the two have to change
 * together. The last three radio buttons have empty handlers and fixed props, so a press doesn't
 * alter what this page passes them.
 */
const Surface = ({ surface }: { surface: ControlSurface }) => (
  <View sx={{ bg: surface === 'onInverse' ? 'color_01.400' : 'color_01.50', p: 's6' }} styles={{ flexDirection: 'column', gap: 12 }}>
    <View styles={ROW}>
      <Checkbox surface={surface} accessibility={named('Free')} />
      <Checkbox surface={surface} initialChecked accessibility={named('Ticked')} />
      <Checkbox surface={surface} partially accessibility={named('Some')} />
      <Checkbox surface={surface} error initialChecked accessibility={named('Wrong')} />
      <Checkbox surface={surface} error accessibility={named('Missing')} />
      <Checkbox surface={surface} disabled initialChecked accessibility={named('Ticked for good')} />
      <Checkbox surface={surface} disabled accessibility={named('Never ticked')} />
    </View>
    <View styles={ROW}>
      <Cycles surface={surface} />
      <RadioButton surface={surface} size="xSmall" checked error onPress={() => {}} accessibility={named('Wrong')} />
      <RadioButton surface={surface} size="xSmall" checked disabled onPress={() => {}} accessibility={named('Chosen for good')} />
      <RadioButton surface={surface} size="xSmall" disabled onPress={() => {}} accessibility={named('Never chosen')} />
    </View>
  </View>
);

const Switches = ({ variant }: { variant: 'light' | 'dark' }) => {
  // Shared by both sizes: pressing the medium switch turns the small one as well. The switch with
  // initialOn is given only a starting value, and the two disabled ones have their state fixed by
  // on.
  const [isOn, turn] = useState(false);
  return (
    <View sx={{ bg: variant === 'dark' ? 'color_01.400' : 'color_01.50', p: 's6' }} styles={ROW}>
      {(['medium', 'small'] satisfies ToggleSize[]).map((size) => (
        <View key={size} styles={ROW}>
          <ToggleButton size={size} variant={variant} on={isOn} onPress={() => turn(!isOn)} accessibility={named('Notifications')} />
          <ToggleButton size={size} variant={variant} initialOn onPress={() => {}} accessibility={named('Reports')} />
          <ToggleButton size={size} variant={variant} on disabled onPress={() => {}} accessibility={named('Always on')} />
          <ToggleButton size={size} variant={variant} on={false} disabled onPress={() => {}} accessibility={named('Always off')} />
        </View>
      ))}
    </View>
  );
};

/** The row is pressed, and its switch shows the state. */
const SwitchRow = () => {
  const [isOn, turn] = useState(false);
  // The role, the state and the press handler sit on the row, which makes all of it one control.
  // The toggle inside gets no handler and only mirrors isOn; the accessibility state has to come
  // from the same value, or what is announced would differ from what is drawn.
  return (
    <View
      styles={{ ...ROW, justifyContent: 'space-between' }}
      accessibilityRole="switch"
      accessibilityState={{ checked: isOn }}
      onPress={() => turn(!isOn)}
    >
      <Typography>Leave this payment out</Typography>
      <ToggleButton on={isOn} />
    </View>
  );
};

/**
 * In the second text checkbox the error is given twice: as the message, and as a flag for the box
 * itself.
 */
export const Page = () => (
  <View styles={{ flexDirection: 'column', gap: 16, maxWidth: 560 }}>
    <Surface surface="onDefault" />
    <Surface surface="onInverse" />
    <View styles={ROW}>
      {SIZES.map((size) => (
        <View key={size} styles={{ gap: 8 }}>
          <Checkbox size={size} initialChecked accessibility={named(size)} />
          <RadioButton size={size} checked onPress={() => {}} accessibility={named(size)} />
        </View>
      ))}
    </View>
    <TextCheckbox title={{ text: 'I have read the terms' }} description={{ text: 'They have changed in January.' }} />
    <TextCheckbox title={{ text: 'Send me offers' }} error={{ text: 'Please choose' }} checkBox={{ error: true }} />
    <TextCheckbox title={{ text: 'Always on' }} checkBox={{ initialChecked: true, disabled: true }} />
    <Switches variant="light" />
    <Switches variant="dark" />
    <SwitchRow />
  </View>
);
