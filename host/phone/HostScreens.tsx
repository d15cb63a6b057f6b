import { type CSSProperties, type ReactNode, useEffect, useSyncExternalStore } from 'react';
import { BackHandler } from 'react-native';
import { cardPicture } from './pictures.ts';
import { type HostScreen, hostScreen } from './hostScreen.ts';
import { lifecycle } from './lifecycle.ts';

const COVER: CSSProperties = {
  position: 'fixed',
  inset: 0,
  zIndex: 10_000,
  display: 'flex',
  flexDirection: 'column',
  justifyContent: 'center',
  gap: 12,
  padding: 24,
  background: '#f4f5f7',
  color: '#1f2937',
  font: '15px system-ui, sans-serif',
};
const SHEET: CSSProperties = { ...COVER, background: '#111827aa', color: '#fff' };
const BUTTON: CSSProperties = { font: 'inherit', padding: '12px 16px', border: 0, borderRadius: 8, background: '#1f2937', color: '#fff' };
const DETAILS: CSSProperties = { margin: 0, whiteSpace: 'pre-wrap', overflowWrap: 'anywhere', color: '#4b5563' };

const Cover = ({ title, details, children }: { title: string; details?: string; children: ReactNode }) => (
  <section style={COVER} aria-label={title}>
    <small>The bank’s app</small>
    <strong style={{ fontSize: 22 }}>{title}</strong>
    {details ? <pre style={DETAILS}>{details}</pre> : null}
    {children}
  </section>
);

const Choice = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <button type="button" style={BUTTON} onClick={onPress}>
    {text}
  </button>
);

const returnToModule = () => {
  hostScreen.show();
  lifecycle.emit('RNLifecycleWillAppear');
};

const Content = ({ screen }: { screen: HostScreen }) => {
  if (screen.kind === 'screen')
    return (
      <Cover title={screen.title} details={screen.details}>
        <Choice text="Back" onPress={returnToModule} />
      </Cover>
    );
  if (screen.kind === 'closed')
    return (
      <Cover title="The module is closed" details={screen.details}>
        <Choice text="Open it again" onPress={() => location.reload()} />
      </Cover>
    );
  if (screen.kind === 'message')
    return (
      <section style={SHEET} role="alertdialog" aria-label="Message">
        <p>{screen.text}</p>
        <Choice text="OK" onPress={screen.done} />
      </section>
    );
  if (screen.kind === 'authentication')
    return (
      <section style={SHEET} role="dialog" aria-label="Biometrics">
        <p>Confirm that it is you</p>
        <Choice text="Confirm" onPress={() => screen.done(true)} />
        <Choice text="Refuse" onPress={() => screen.done(false)} />
      </section>
    );
  return (
    <section style={SHEET} role="dialog" aria-label="Pictures">
      <p>Choose a picture</p>
      {['Beach', 'House', 'Bicycle'].map((name) => (
        <Choice key={name} text={name} onPress={() => screen.done(cardPicture(name, name))} />
      ))}
      {screen.offersDefault ? <Choice text="Use the default picture" onPress={() => screen.done('')} /> : null}
      <Choice text="Cancel" onPress={() => screen.done()} />
    </section>
  );
};

const leave = (screen: HostScreen) => {
  if (screen.kind === 'screen') returnToModule();
  else if (screen.kind === 'authentication') screen.done(false);
  else if (screen.kind !== 'closed') screen.done();
};

/** The bank's own screens, in front of the module. */
export const HostScreens = () => {
  const screen = useSyncExternalStore(hostScreen.subscribe, hostScreen.current);
  useEffect(() => {
    if (!screen) return undefined;
    const back = BackHandler.addEventListener('hardwareBackPress', () => {
      leave(screen);
      return true;
    });
    return () => back.remove();
  }, [screen]);
  return screen ? <Content screen={screen} /> : null;
};
