import type { LogEntry } from './LogEntry.ts';
import type { ReduxLogStore } from './ReduxLogStore.ts';

const LEVELS = ['INFO', 'WARN', 'ERROR'] as const;
export type LogLevel = (typeof LEVELS)[number];

export interface LogBatch {
  channel: string;
  logs: readonly LogEntry[];
}

/** Answers whether the batch arrived. */
export type ShipLogs = (batch: LogBatch) => Promise<boolean>;

const SHIPPING_INTERVAL = 5 * 60_000;
/** Beyond these the older half goes: a phone may be without its logging service for weeks. */
const MOST_ENTRIES = 200;

/** Collects entries and ships them together: at once when one asks for it, else now and then. */
export class LoggingEngine {
  readonly #store: ReduxLogStore;
  readonly #channel: string;
  readonly #getLevel: () => LogLevel;
  readonly #ship: ShipLogs;
  #isShipping = false;
  /** The last batch was lost. */
  #isServiceAway = false;

  constructor(store: ReduxLogStore, channel: string, getLevel: () => LogLevel, ship: ShipLogs) {
    this.#store = store;
    this.#channel = channel;
    this.#getLevel = getLevel;
    this.#ship = ship;
  }

  log(level: LogLevel, entry: LogEntry): void {
    if (LEVELS.indexOf(level) < LEVELS.indexOf(this.#getLevel())) return;
    const waiting = this.#store.getLogs();
    if (waiting.length >= MOST_ENTRIES) this.#keepOnly(waiting.slice(-MOST_ENTRIES / 2));
    this.#store.saveLog(entry);
    if (!entry.immediateShip && !this.#isShippingDue()) return;
    // While the service is away, the others wait: each entry would send them all again.
    void this.#shipBatch(this.#isServiceAway ? [entry] : this.#store.getLogs());
  }

  /** Sends what an earlier launch has left. */
  shipWaiting(): void {
    const waiting = this.#store.getLogs();
    if (waiting.length > 0) void this.#shipBatch(waiting);
  }

  #isShippingDue(): boolean {
    return Date.now() - (this.#store.getLastShippingDate() ?? 0) >= SHIPPING_INTERVAL;
  }

  #keepOnly(entries: readonly LogEntry[]): void {
    this.#store.clearLogs();
    for (const entry of entries) this.#store.saveLog(entry);
  }

  async #shipBatch(logs: readonly LogEntry[]): Promise<void> {
    if (this.#isShipping) return;
    this.#isShipping = true;
    const haveArrived = await this.#ship({ channel: this.#channel, logs });
    this.#isShipping = false;
    this.#isServiceAway = !haveArrived;
    this.#store.setLastShippingDate(Date.now());
    if (!haveArrived) return;

    const shipped = new Set(logs);
    const later = this.#store.getLogs().filter((entry) => !shipped.has(entry));
    this.#keepOnly(later);
    if (later.some(({ immediateShip }) => immediateShip)) await this.#shipBatch(later);
  }
}
