/**
 * Gathers the build's variables into one frozen object, read once when the module loads, so a
 * later change to `process.env` doesn't reach it. Text settings pass through unchanged and may be
 * undefined. Switches go through `isOn`, so 'TRUE', '1' and an unset variable all come out as
 * false, never undefined.
 */
const isOn = (text: string | undefined) => text === 'true';

/** The build's settings. Each key is written out: the build puts its text in that place. */
export const Environment = Object.freeze({
  ENVIRONMENT: process.env.ENVIRONMENT,
  APIM_SUBSCRIPTION_KEY: process.env.APIM_SUBSCRIPTION_KEY,
  CHATBOT_SERVER_BASE_URL: process.env.CHATBOT_SERVER_BASE_URL,
  NESTRA_SERVER_BASE_URL: process.env.NESTRA_SERVER_BASE_URL,
  CHATBOT_APIM_ACCEPT_HEADER: process.env.CHATBOT_APIM_ACCEPT_HEADER,
  DMM_SERVER_BASE_URL: process.env.DMM_SERVER_BASE_URL,
  DMM_APIM_ACCEPT_HEADER: process.env.DMM_APIM_ACCEPT_HEADER,
  DXP_BASE_URL: process.env.DXP_BASE_URL,
  DXP_APIM_ACCEPT_HEADER: process.env.DXP_APIM_ACCEPT_HEADER,
  DXP_APIM_SUBSCRIPTION_KEY: process.env.DXP_APIM_SUBSCRIPTION_KEY,
  NESTRA_APIM_ACCEPT_HEADER: process.env.NESTRA_APIM_ACCEPT_HEADER,
  NESTRA_APIM_SUBSCRIPTION_KEY: process.env.NESTRA_APIM_SUBSCRIPTION_KEY,
  MOCK_CIS: process.env.MOCK_CIS,
  MOCK_USERNAME: process.env.MOCK_USERNAME,
  MOCK_USER_HASH: process.env.MOCK_USER_HASH,
  INITIAL_FLOW: process.env.INITIAL_FLOW,
  MOCK_LANGUAGE: process.env.MOCK_LANGUAGE,
  MOCK_COMPANY: process.env.MOCK_COMPANY,
  MOCK_PRIVACY_MODE: isOn(process.env.MOCK_PRIVACY_MODE),
  USE_API_MOCKS: isOn(process.env.USE_API_MOCKS),
  USE_BRIDGE_MOCKS: isOn(process.env.USE_BRIDGE_MOCKS),
  RN_DEBUG: isOn(process.env.RN_DEBUG),
  QA_USER_IN_INT: isOn(process.env.QA_USER_IN_INT),
  INT_SERVICES_IN_QA: isOn(process.env.INT_SERVICES_IN_QA),
});

/**
 * Derived from the constant of the same name, so a key added there appears in the type without a
 * second entry.
 */
export type Environment = typeof Environment;
