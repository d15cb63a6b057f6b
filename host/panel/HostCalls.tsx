import { useEffect, useState } from 'react';
import type { HostCall } from '../phone/report.ts';

const LONGEST = 100;

/** What the module asked of the host, the latest first. */
export const HostCalls = () => {
  const [calls, setCalls] = useState<(HostCall & { id: number })[]>([]);
  useEffect(() => {
    let id = 0;
    const listener = ({ origin, data }: MessageEvent<{ hostCall?: HostCall } | null>) => {
      const call = origin === location.origin ? data?.hostCall : undefined;
      if (call) setCalls((before) => [{ ...call, id: ++id }, ...before].slice(0, LONGEST));
    };
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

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
