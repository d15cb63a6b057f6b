import type { KeyboardEvent } from 'react';
import { FLOWS } from '../flows.ts';
import type { Launch } from '../launch.ts';
import { exampleCustomers } from './exampleCustomers.ts';
import { exampleProps } from './exampleProps.ts';

type Choice = readonly [value: string, label: string];
const CHOICES: Readonly<Partial<Record<keyof Launch, readonly Choice[]>>> = {
  flow: Object.entries(FLOWS),
  company: [
    ['TVQ', 'Orvalis'],
    ['QX', 'ZevurOziz'],
  ],
  language: [
    ['PT', 'Português'],
    ['EN', 'English'],
  ],
  private: [
    ['false', 'Amounts shown'],
    ['true', 'Amounts hidden'],
  ],
  auth: [
    ['faceId', 'Face'],
    ['touchId', 'Finger'],
    ['generic_bio', 'Either'],
    ['none', 'None'],
  ],
  notifications: [
    ['on', 'On'],
    ['off', 'Off'],
    ['none', 'Not supported'],
  ],
  excluded: [
    ['', 'Nothing'],
    ['3071', 'Forecasts'],
    ['3074', 'Budgets'],
    ['3131', 'Future categories'],
    ['3400', 'Choice of accounts'],
    ['3401', 'Choice of a period'],
  ],
  permissions: [
    ['denied', 'To be asked for'],
    ['granted', 'Granted'],
    ['limited', 'Limited'],
    ['blocked', 'Blocked'],
    ['unavailable', 'Not on this phone'],
  ],
  keyboard: [
    ['off', 'The computer’s'],
    ['on', 'On the screen'],
  ],
  session: [
    ['open', 'Open'],
    ['none', 'None'],
  ],
  user: [
    ['signed-in', 'Signed in'],
    ['none', 'None'],
  ],
};
const LABELS: Record<keyof Launch, string> = {
  flow: 'Flow',
  company: 'Brand',
  language: 'Language',
  private: 'Privacy',
  auth: 'Biometrics',
  notifications: 'Notifications',
  excluded: 'Profile excludes',
  permissions: 'Permissions',
  keyboard: 'Keyboard',
  alias: 'Customer',
  session: 'Session',
  user: 'User',
  props: 'Additional properties',
};

const isJson = (text: string) => {
  try {
    return typeof JSON.parse(text) === 'object';
  } catch {
    return false;
  }
};

type FieldProps = { name: keyof Launch; value: string; onChange: (value: string) => void };

const Select = ({ choices, value, onChange }: FieldProps & { choices: readonly Choice[] }) => (
  <select value={value} onChange={(event) => onChange(event.target.value)}>
    {choices.some(([known]) => known === value) ? null : <option>{value}</option>}
    {choices.map(([known, label]) => (
      <option key={known} value={known}>
        {label}
      </option>
    ))}
  </select>
);

/** Taken when it is left, or with the enter key. */
const Input = ({ name, value, onChange }: FieldProps) => {
  const take = (input: HTMLInputElement) => {
    const text = input.value.trim();
    input.setCustomValidity(name === 'props' && text && !isJson(text) ? 'This is no JSON text' : '');
    if (input.reportValidity()) onChange(text);
  };
  const onKeyDown = ({ key, currentTarget }: KeyboardEvent<HTMLInputElement>) => key === 'Enter' && take(currentTarget);
  const placeholder = name === 'props' ? 'The usual ones, or {"dmm": …}' : undefined;
  return <input defaultValue={value} placeholder={placeholder} list={name} onBlur={(event) => take(event.target)} onKeyDown={onKeyDown} />;
};

/** How the module is opened; each change opens it again. */
export const LaunchForm = ({ launch, onChange }: { launch: Launch; onChange: (launch: Launch) => void }) => (
  <section aria-label="Launch" className="launch">
    <datalist id="alias">
      {exampleCustomers.map((alias) => (
        <option key={alias} value={alias} />
      ))}
    </datalist>
    <datalist id="props">
      {Object.entries(exampleProps).map(([label, value]) => (
        <option key={label} value={value} label={label} />
      ))}
    </datalist>
    {(Object.keys(LABELS) as (keyof Launch)[]).map((name) => {
      const choices = CHOICES[name];
      const change = (value: string) => value !== launch[name] && onChange({ ...launch, [name]: value });
      const field = { name, value: launch[name], onChange: change };
      return (
        <label key={name} className={name}>
          {LABELS[name]}
          {choices ? <Select {...field} choices={choices} /> : <Input {...field} />}
        </label>
      );
    })}
  </section>
);
