/** How the bank's app opens the module, as the page's address tells it. */
export type Launch = {
  flow: string;
  company: string;
  language: string;
  private: string;
  auth: string;
  alias: string;
  /** "on", "off", or "none" on a phone without push notifications. */
  notifications: string;
  /** The operation that the customer's profile excludes; an empty text stands for none. */
  excluded: string;
  /** What the phone says of each permission before the customer was asked. */
  permissions: string;
  /** The additional properties as JSON text; an empty text stands for the flow's usual ones. */
  props: string;
  /** "on" has the phone's keyboard come up on its screen. */
  keyboard: string;
  /** "none" leaves the session id out. */
  session: string;
  /** "none" leaves the user out. */
  user: string;
};

export const DEFAULT_LAUNCH: Launch = {
  flow: 'R153',
  company: 'TVQ',
  language: 'PT',
  private: 'false',
  auth: 'faceId',
  alias: 'customer1',
  notifications: 'on',
  excluded: '',
  permissions: 'denied',
  props: '',
  keyboard: 'off',
  session: 'open',
  user: 'signed-in',
};

export const launchOf = (search: string): Launch => {
  const query = new URLSearchParams(search);
  const entries = Object.entries(DEFAULT_LAUNCH).map(([name, usual]) => [name, query.get(name) ?? usual]);
  return Object.fromEntries(entries) as Launch;
};

/** The address of a launch: only what isn't usual is written out. */
export const addressOf = (launch: Launch, more: Record<string, string> = {}): string => {
  const unusual = Object.entries(launch).filter(([name, value]) => value !== DEFAULT_LAUNCH[name as keyof Launch]);
  const query = new URLSearchParams([...unusual, ...Object.entries(more)]).toString();
  return query ? `/?${query}` : '/';
};

export const sessionIdOf = (launch: Launch): string | undefined => (launch.session === 'none' ? undefined : `session-of-${launch.alias}`);
