import { BehaviorSubject, type Observable } from 'rxjs';
import { Logger } from '#logging/Logger.ts';
import { ErrorTopic } from './ErrorTopic.ts';
import type { HubErrorRecord } from './HubErrorRecord.ts';

type Topic = BehaviorSubject<HubErrorRecord | undefined>;
const topics = new Map<ErrorTopic, Topic>();
const posted = new WeakSet<object>();

const getOrCreateTopic = (name: ErrorTopic): Topic => {
  const topic = topics.get(name) ?? new BehaviorSubject<HubErrorRecord | undefined>(undefined);
  topics.set(name, topic);
  return topic;
};

/** Carries failures to the screen that tells them. */
export const ErrorHub = {
  /** The last record, nothing before the first one, and every record that follows. */
  listenToChanges: (name: ErrorTopic): Observable<HubErrorRecord | undefined> => getOrCreateTopic(name),

  getTopicValue: (name: ErrorTopic): HubErrorRecord | undefined => topics.get(name)?.value,

  /** What was thrown comes along when others may catch it and post it again: it is told once. */
  postError: (name: ErrorTopic, error: HubErrorRecord, thrown?: unknown): void => {
    if (typeof thrown === 'object' && thrown) {
      if (posted.has(thrown)) return;
      posted.add(thrown);
    }
    getOrCreateTopic(name).next(error);
    Logger.logError('ErrorHub', 'Error published', error, name === ErrorTopic.FATAL);
  },

  removeTopic: (name: ErrorTopic): void => {
    topics.get(name)?.complete();
    topics.delete(name);
  },
};
