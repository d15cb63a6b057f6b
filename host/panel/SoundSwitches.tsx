import { useState } from 'react';
import type { Loudness } from '../phone/loudness.ts';

/** The phone's volume buttons and its silent switch. */
export const SoundSwitches = ({ onChange }: { onChange: (loudness: Loudness) => void }) => {
  const [loudness, setLoudness] = useState<Loudness>({ volume: 1, isSilent: false });
  const change = (part: Partial<Loudness>) => {
    const next = { ...loudness, ...part };
    setLoudness(next);
    onChange(next);
  };
  return (
    <section aria-label="Sound" className="row sound">
      <label>
        Volume
        <input
          type="range"
          min={0}
          max={1}
          step={0.1}
          value={loudness.volume}
          onChange={(event) => change({ volume: event.target.valueAsNumber })}
        />
      </label>
      <label>
        <input type="checkbox" checked={loudness.isSilent} onChange={(event) => change({ isSilent: event.target.checked })} />
        Silent
      </label>
    </section>
  );
};
