import { useEffect, useState } from 'react';

type Services = { operations: string[]; commands: string[]; behaviours: Record<string, string> };

const ask = async (wish: { alias: string; operation?: string; behaviour?: string }): Promise<Services> => {
  const response = await fetch('/api/behaviour', { method: 'POST', body: JSON.stringify(wish) });
  return (await response.json()) as Services;
};

/** Slows an operation down for one customer, or makes it fail. */
export const ServiceSwitches = ({ alias }: { alias: string }) => {
  const [{ operations, commands, behaviours }, setServices] = useState<Services>({ operations: [], commands: [], behaviours: {} });
  const [part, setPart] = useState('');
  useEffect(() => void ask({ alias }).then(setServices), [alias]);
  const isFound = (operation: string) => part !== '' && operation.toLowerCase().includes(part.toLowerCase());

  return (
    <section aria-label="Services">
      <h2>Services</h2>
      <input
        type="search"
        list="operations"
        placeholder={`Find one of ${operations.length} operations`}
        value={part}
        onChange={(event) => setPart(event.target.value)}
      />
      <datalist id="operations">
        {operations.map((operation) => (
          <option key={operation}>{operation}</option>
        ))}
      </datalist>
      <div className="services">
        {['*', ...operations.filter((operation) => operation in behaviours || isFound(operation))].map((operation) => (
          <label key={operation}>
            {operation === '*' ? 'All' : operation}
            <select
              value={behaviours[operation] ?? 'normal'}
              onChange={(event) => void ask({ alias, operation, behaviour: event.target.value }).then(setServices)}
            >
              <option value="normal">answers</option>
              <option value="slow">is slow</option>
              <option value="failing">fails</option>
              {(operation === '*' || commands.includes(operation)) && (
                <>
                  <option value="failing-later">starts, then fails</option>
                  <option value="losing">works, but its answer is lost</option>
                </>
              )}
            </select>
          </label>
        ))}
      </div>
    </section>
  );
};
