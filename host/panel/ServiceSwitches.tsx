import { useEffect, useState } from 'react';

type Services = { operations: string[]; behaviours: Record<string, string> };

const ask = async (wish?: { operation: string; behaviour: string }): Promise<Services> => {
  const response = await fetch('/api/behaviour', wish && { method: 'POST', body: JSON.stringify(wish) });
  return (await response.json()) as Services;
};

/** Slows an operation down, or makes it fail. */
export const ServiceSwitches = () => {
  const [{ operations, behaviours }, setServices] = useState<Services>({ operations: [], behaviours: {} });
  useEffect(() => void ask().then(setServices), []);

  return (
    <section aria-label="Services">
      <h2>Services</h2>
      <div className="services">
        {['*', ...operations].map((operation) => (
          <label key={operation}>
            {operation === '*' ? 'All' : operation}
            <select
              value={behaviours[operation] ?? 'normal'}
              onChange={(event) => void ask({ operation, behaviour: event.target.value }).then(setServices)}
            >
              <option value="normal">answers</option>
              <option value="slow">is slow</option>
              <option value="failing">fails</option>
            </select>
          </label>
        ))}
      </div>
    </section>
  );
};
