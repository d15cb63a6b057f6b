/** The signed-in user, as the host tells it at launch. */
export interface UserInfo {
  alias?: string;
  /** A `Company`; the host may send others. */
  company?: string;
  /** "PT" or "EN". */
  language?: string;
  sessionId?: string;
  tokenOAuth?: string;
  /** The customer number, in digits. */
  numCis?: string;
  name?: string;
  /** Codes of the features that the user's profile excludes. */
  profileExcludedOperations?: string[];
  application?: string;
  geoId?: string;
  targetInfrastructure?: string;
  targetSystem?: string;
  appVersion?: string;
  previousAppVersion?: string;
  softId?: string;
}
