import { useRef, useState } from 'react';
import { addressOf, type Launch, launchOf } from '../launch.ts';
import type { HostMessage } from '../phone/startHost.tsx';
import type { Wish } from '../phone/wishes.ts';
import { Device } from './Device.tsx';
import { HostCalls } from './HostCalls.tsx';
import { LaunchForm } from './LaunchForm.tsx';
import { ModuleScreens } from './ModuleScreens.tsx';
import { ServiceSwitches } from './ServiceSwitches.tsx';
import { SoundSwitches } from './SoundSwitches.tsx';
import { deskStyles } from './deskStyles.ts';

const WISHES: Readonly<Record<Wish, readonly [label: string, explanation: string]>> = {
  back: ['Back', 'Press the phone’s back button'],
  close: ['Close', 'The bank’s app closes the module’s uppermost screen'],
  leave: ['Leave', 'The module’s screen disappears'],
  enter: ['Enter', 'The module’s screen appears'],
  notify: ['Notify', 'The assistant’s offer to call back arrives'],
};

/** The phone with the module on it, and beside it what the host can do and was asked. */
export const Desk = () => {
  const [launch, setLaunch] = useState(() => launchOf(location.search));
  const [opened, setOpened] = useState(0);
  const phone = useRef<HTMLIFrameElement>(null);

  const open = (next: Launch) => {
    history.replaceState(null, '', addressOf(next));
    setLaunch(next);
    setOpened((count) => count + 1);
  };
  const tellPhone = (message: HostMessage) => phone.current?.contentWindow?.postMessage(message, location.origin);

  return (
    <main className="desk">
      <style>{deskStyles}</style>
      <Device key={opened} ref={phone} src={addressOf(launch, { panel: 'false' })} />
      <aside className="panel">
        <header>
          <h1>The bank’s app</h1>
          <a href="/gallery">Gallery</a>
        </header>
        <LaunchForm launch={launch} onChange={open} />
        <section aria-label="Phone" className="row">
          <button type="button" onClick={() => open(launch)}>
            Open again
          </button>
          {Object.entries(WISHES).map(([wish, [label, explanation]]) => (
            <button key={wish} type="button" title={explanation} onClick={() => tellPhone({ wish: wish as Wish })}>
              {label}
            </button>
          ))}
        </section>
        <ModuleScreens key={`screens-${opened}`} launch={launch} onOpen={(above) => tellPhone({ above })} />
        <SoundSwitches key={`sound-${opened}`} onChange={(loudness) => tellPhone({ loudness })} />
        <ServiceSwitches alias={launch.alias} />
        <HostCalls key={opened} />
      </aside>
    </main>
  );
};
