/** What a service is sent: its payload, who asks, and which page of a longer answer. */
export type ServiceRequest = {
  data: Readonly<Record<string, unknown>>;
  metadata: Readonly<Record<string, unknown>>;
  pagination?: Readonly<Record<string, unknown>>;
  /** By wish of the panel, the change that this starts fails. */
  isToFail?: boolean;
};

export type Answer = { data: unknown; metadata?: object; pagination?: object };

/** One remote procedure. A thrown `ServiceError` is told to the module in the service's own form. */
export type Operation = ((request: ServiceRequest) => Answer | Promise<Answer>) & {
  /** It only starts a change, which can still fail. */
  isCommand?: true;
};
export type Operations = Readonly<Record<string, Operation>>;

export class ServiceError extends Error {
  readonly code: string;
  readonly status: number;

  constructor(code: string, message: string, status = 400) {
    super(message);
    this.code = code;
    this.status = status;
  }
}

export const isRecord = (value: unknown): value is Readonly<Record<string, unknown>> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

type Kind = { text: string; number: number; flag: boolean; list: readonly unknown[]; record: Readonly<Record<string, unknown>> };

const kindOf = (value: unknown): keyof Kind | undefined => {
  if (Array.isArray(value)) return 'list';
  if (typeof value === 'string') return 'text';
  if (typeof value === 'boolean') return 'flag';
  if (typeof value === 'number') return 'number';
  return isRecord(value) ? 'record' : undefined;
};

/** The fields that an operation needs, each of its kind; a request that lacks one is refused. */
export const fields = <F extends Readonly<Record<string, keyof Kind>>>(
  source: Readonly<Record<string, unknown>>,
  kinds: F,
): { [K in keyof F]: Kind[F[K]] } => {
  for (const [name, kind] of Object.entries(kinds))
    if (kindOf(source[name]) !== kind) throw new ServiceError('MISSING_FIELD', `"${name}" must be a ${kind}`);
  return source as { [K in keyof F]: Kind[F[K]] };
};
