import { type CSSProperties, useEffect, useState } from 'react';
import type { Launch } from '../launch.ts';
import { moduleScreens } from './moduleScreens.ts';
import { report } from './report.ts';

const BANNER: CSSProperties = {
  position: 'fixed',
  top: 40,
  left: 12,
  right: 12,
  zIndex: 10_001,
  padding: '12px 16px',
  border: 0,
  borderRadius: 16,
  background: '#1f2937ee',
  color: '#fff',
  font: '15px system-ui, sans-serif',
  textAlign: 'left',
};
const SHOWN_FOR = 10_000;
/** Requests after which a service may have sent a message. */
const SENDERS = /\/(AliasAuthenticationMessage|ProcessAction|CardManagement)$/;

const receive = async (alias: string): Promise<string[]> => {
  const response = await fetch('/api/sms', { method: 'POST', body: JSON.stringify({ alias }) });
  const { messages } = (await response.json()) as { messages: string[] };
  return messages;
};

/** The SMS that comes to the phone, until it is pressed or has been there for a while. */
export const SmsBanner = ({ launch }: { launch: Launch }) => {
  const [message, setMessage] = useState<string>();
  useEffect(() => {
    const observer = new PerformanceObserver(async (requests) => {
      if (!requests.getEntries().some(({ name }) => SENDERS.test(name))) return;
      for (const text of await receive((moduleScreens.signedIn() ?? launch).alias)) {
        report('SMS received', text);
        setMessage(text);
      }
    });
    observer.observe({ type: 'resource' });
    return () => observer.disconnect();
  }, [launch]);
  useEffect(() => {
    const timer = setTimeout(setMessage, SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [message]);
  if (!message) return null;
  return (
    <button type="button" style={BANNER} onClick={() => setMessage(undefined)}>
      {message}
    </button>
  );
};
