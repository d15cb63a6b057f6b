import { v4 as uuid } from 'uuid';
import type { UserInfo } from '#state/UserInfo.ts';

/** The session, as the chatbot's service wants it told. */
export interface ZvlMetadataV2 {
  alias?: string;
  application?: string;
  geo?: string;
  languageCode?: string;
  sessionId?: string;
  targetInfrastructure?: string;
  targetSystem?: string;
}

/** The session, as the other services want it told. */
export interface ZvlMetadata extends ZvlMetadataV2 {
  language?: string;
  requestId: string;
}

export const toZvlMetadataV2 = (session: UserInfo): ZvlMetadataV2 => ({
  alias: session.alias,
  application: session.application,
  geo: session.geoId,
  languageCode: session.language,
  sessionId: session.sessionId,
  targetInfrastructure: session.targetInfrastructure,
  targetSystem: session.targetSystem,
});

export const toZvlMetadata = (session: UserInfo): ZvlMetadata => ({
  language: session.language,
  targetInfrastructure: session.targetInfrastructure,
  sessionId: session.sessionId,
  geo: session.geoId,
  targetSystem: session.targetSystem,
  application: session.application,
  alias: session.alias,
  languageCode: session.language,
  requestId: uuid(),
});
