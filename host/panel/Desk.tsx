import { useRef, useState } from 'react';
import { addressOf, type Launch, launchOf } from '../launch.ts';
import { HostCalls } from './HostCalls.tsx';
import { LaunchForm } from './LaunchForm.tsx';
import { ServiceSwitches } from './ServiceSwitches.tsx';
import { deskStyles } from './deskStyles.ts';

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
  const tell = (lifecycle: string) => phone.current?.contentWindow?.postMessage({ lifecycle }, location.origin);

  return (
    <main className="desk">
      <style>{deskStyles}</style>
      <iframe key={opened} ref={phone} className="phone" title="Phone" src={addressOf(launch, { panel: 'false' })} />
      <aside className="panel">
        <header>
          <h1>The bank’s app</h1>
          <a href="/gallery">Gallery</a>
        </header>
        <LaunchForm launch={launch} onChange={open} />
        <section aria-label="Screen">
          <h2>The module’s screen</h2>
          <div className="row">
            <button type="button" onClick={() => tell('RNLifecycleWillDisappear')}>
              Leave
            </button>
            <button type="button" onClick={() => tell('RNLifecycleWillAppear')}>
              Enter
            </button>
            <button type="button" onClick={() => open(launch)}>
              Open again
            </button>
          </div>
        </section>
        <ServiceSwitches />
        <HostCalls key={opened} />
      </aside>
    </main>
  );
};
