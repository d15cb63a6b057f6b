import { useState } from 'react';
import { FLOWS } from '../flows.ts';
import type { Launch } from '../launch.ts';
import type { PhoneMessage } from '../phone/report.ts';
import { usePhoneMessages } from './usePhoneMessages.ts';

/** The module's screens on the phone, the uppermost last, and a way to open one more above them. */
export const ModuleScreens = ({ launch, onOpen }: { launch: Launch; onOpen: (above: Launch) => void }) => {
  const [screens, setScreens] = useState<NonNullable<PhoneMessage['screens']>>([]);
  const [page, setPage] = useState<string>();
  const [alias, setAlias] = useState('');
  usePhoneMessages((message) => {
    if (message.screens) setScreens(message.screens);
    if (message.screens || message.page) setPage(message.page);
  });

  return (
    <section aria-label="Screens">
      <h2>Screens</h2>
      <ol className="screens">
        {screens.map(({ flow, alias: customer }, place) => (
          // oxlint-disable-next-line react/no-array-index-key -- they come and go at the end
          <li key={place}>
            {`${FLOWS[flow] ?? flow} of ${customer}`}
            {place === screens.length - 1 && <code>{page}</code>}
          </li>
        ))}
      </ol>
      <div className="row">
        <select
          aria-label="Open above"
          value=""
          onChange={({ target }) => onOpen({ ...launch, flow: target.value, alias: alias || launch.alias, props: '' })}
        >
          <option value="">Open another above …</option>
          {Object.entries(FLOWS).map(([flow, name]) => (
            <option key={flow} value={flow}>
              {name}
            </option>
          ))}
        </select>
        <input
          className="customer"
          list="alias"
          aria-label="Customer above"
          placeholder="Of another customer"
          value={alias}
          onChange={({ target }) => setAlias(target.value)}
        />
      </div>
    </section>
  );
};
