import { compact } from 'es-toolkit';
import * as v from 'valibot';
import { given, givenText as text } from '#utilities/given.ts';

const entries = {
  alias: text,
  /** A `Company`; the host may send others. */
  company: text,
  /** "PT" or "EN". */
  language: text,
  sessionId: text,
  tokenOAuth: text,
  /** The customer number, in digits. */
  numCis: text,
  name: text,
  /** Codes of the features that the user's profile excludes. */
  profileExcludedOperations: given(v.pipe(v.array(text), v.transform(compact))),
  application: text,
  geoId: text,
  targetInfrastructure: text,
  targetSystem: text,
  appVersion: text,
  previousAppVersion: text,
  softId: text,
};

/** The signed-in user, as the host tells it at launch. */
export type UserInfo = v.InferOutput<v.ObjectSchema<typeof entries, undefined>>;

/** Fields that only the host knows stay: some services are sent the whole record. */
export const userInfoSchema: v.GenericSchema<unknown, UserInfo> = v.looseObject(entries);
