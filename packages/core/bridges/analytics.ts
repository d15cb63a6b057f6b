/*
 * Sends analytics events to the host, each as a name and one JSON text. The dispatch functions
 * build the record and hand it to the bridge object, whose log methods share send and swallow its
 * failures, so awaiting them is safe for a flow even when the host is absent, fails or never
 * answers.
 */
import { Environment } from '#config/Environment.ts';
import { diagnose, errorText } from './diagnostics.ts';
import { NativeModuleFirebaseEvents } from './hostModules.ts';
import { inTime } from './inTime.ts';

/** A flat record; `undefined` fields are not sent. */
export type AnalyticsEventMap = Readonly<Record<string, string | number | boolean | undefined>>;

const GENERIC_ERROR = 'FirebaseLogGenericError';

/**
 * The marker is spread last, so an event that carries isPropagateToClickStream: false still goes
 * out with true. Because the function is async, a host method that throws at once turns into a
 * rejection, which the callers' await catches.
 */
const send = async (eventName: string, event: AnalyticsEventMap) =>
  inTime(NativeModuleFirebaseEvents?.logEventAsync(eventName, JSON.stringify({ ...event, isPropagateToClickStream: true })));

const logEventAsync = async (eventName: string, event: AnalyticsEventMap): Promise<void> => {
  diagnose('Trying to call NativeModuleFirebaseEvents.logEventAsync with eventName:', eventName, ' and object: ', event);
  try {
    await send(eventName, event);
  } catch (error) {
    diagnose(
      'Function logEventAsync undefined in ReactNativeBridgeFirebaseEvents. eventName:',
      eventName,
      'object: ',
      event,
      errorText(error),
    );
  }
};

/** Sending an event never fails for its caller. */
export const NativeBridgeFirebaseEvents = {
  logEventAsync,
  logEventWithMap: logEventAsync,

  logGenericErrorAsync: async (event: AnalyticsEventMap): Promise<void> => {
    // The generic error event is written to the console in debug mode alone.
    const tell = (line: string) => Environment.RN_DEBUG && console.log(line, ' and object: ', event);
    tell(`Trying to call NativeModuleFirebaseEvents.logEventAsync with eventName: ${GENERIC_ERROR}`);
    try {
      await send(GENERIC_ERROR, event);
    } catch {
      tell(`Function logEventAsync undefined in ReactNativeBridgeFirebaseEvents. eventName: ${GENERIC_ERROR}`);
    }
  },
};

type ActionEvent = { eventName?: string; data: AnalyticsEventMap };

/** A button pressed, a choice made: the flow's base record under the action's own fields. */
export const dispatchFirebaseActionEventCreator = (
  base: AnalyticsEventMap,
  { eventName, data }: ActionEvent,
  eLabel?: string,
  eAction?: string,
  extra?: { data: AnalyticsEventMap },
): Promise<void> =>
  NativeBridgeFirebaseEvents.logEventWithMap(eventName || 'custom_event', {
    ...base,
    ...data,
    ...extra?.data,
    ...(eLabel && { eLabel }),
    ...(eAction && { eAction }),
  });

/**
 * The promise can be dropped because logEventAsync catches a failed send itself.
 */
export const dispatchFirebaseScreenEventCreator = (screenName: string): void => {
  void NativeBridgeFirebaseEvents.logEventWithMap('screen_view', {
    screen_name: screenName,
    screen_class: screenName,
    eName: 'screen_view',
  });
};

export const dispatchFirebaseGenericErrorEvent = (event: AnalyticsEventMap): Promise<void> =>
  NativeBridgeFirebaseEvents.logGenericErrorAsync(event);

export const FirebaseEventGenericError = {
  // Without an event nothing is sent, and undefined comes back in place of a promise.
  dispatch: (event?: AnalyticsEventMap): Promise<void> | undefined => event && dispatchFirebaseGenericErrorEvent(event),
};
