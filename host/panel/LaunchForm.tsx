import type { Launch } from '../launch.ts';

type Choice = readonly [value: string, label: string];
const CHOICES: Readonly<Partial<Record<keyof Launch, readonly Choice[]>>> = {
  flow: [
    ['R153', 'Finance manager'],
    ['R275', '… accounts of other banks'],
    ['R165', '… details'],
    ['R271', '… assign a category'],
    ['R272', '… assign tags'],
    ['R285', '… budget'],
    ['R139', 'Assistant'],
    ['R154', 'Savings vaults'],
    ['R167', '… one vault'],
    ['R100000', 'Bridge test page'],
  ],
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
    ['none', 'No biometrics'],
  ],
  session: [
    ['open', 'Session open'],
    ['none', 'No session'],
  ],
  user: [
    ['signed-in', 'Signed in'],
    ['none', 'No user'],
  ],
};
const LABELS: Record<keyof Launch, string> = {
  flow: 'Flow',
  company: 'Brand',
  language: 'Language',
  private: 'Privacy',
  auth: 'Biometrics',
  alias: 'Customer',
  session: 'Session',
  user: 'User',
};

/** How the module is opened; each change opens it again. */
export const LaunchForm = ({ launch, onChange }: { launch: Launch; onChange: (launch: Launch) => void }) => (
  <section aria-label="Launch" className="grid">
    {(Object.keys(LABELS) as (keyof Launch)[]).map((name) => {
      const choices = CHOICES[name];
      const change = (value: string) => value !== launch[name] && onChange({ ...launch, [name]: value });
      return (
        <label key={name}>
          {LABELS[name]}
          {choices ? (
            <select value={launch[name]} onChange={(event) => change(event.target.value)}>
              {choices.map(([value, label]) => (
                <option key={value} value={value}>
                  {label}
                </option>
              ))}
            </select>
          ) : (
            <input defaultValue={launch[name]} onBlur={(event) => change(event.target.value)} />
          )}
        </label>
      );
    })}
  </section>
);
