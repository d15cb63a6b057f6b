import { useState } from 'react';
import type { HostCall } from '../phone/report.ts';
import { usePhoneMessages } from './usePhoneMessages.ts';

const LONGEST = 100;

/** What the module asked of the host, the latest first. */
export const HostCalls = () => {
  const [calls, setCalls] = useState<(HostCall & { id: number })[]>([]);
  usePhoneMessages(({ hostCall }) => {
    if (hostCall) setCalls((before) => [{ ...hostCall, id: (before[0]?.id ?? 0) + 1 }, ...before].slice(0, LONGEST));
  });

  return (
    <section aria-label="Asked of the host" className="calls">
      <h2>Asked of the host</h2>
      <ol>
        {calls.map(({ id, name, details }) => (
          <li key={id}>
            <b>{name}</b>
            {details ? <code>{details}</code> : null}
          </li>
        ))}
      </ol>
    </section>
  );
};
