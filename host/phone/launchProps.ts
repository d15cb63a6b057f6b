import { range } from 'es-toolkit';
import { type Launch, sessionIdOf } from '../launch.ts';
import { UNCATEGORISED } from '../services/dmm/data/categories.ts';
import { today } from '../services/days.ts';
import { movementsOn } from '../services/dmm/life.ts';
import { goalLink } from '../services/nestra/data/accounts.ts';

const FLOWS_OF_ONE_TRANSACTION = new Set(['R271', 'R272']);
const DAYS_BACK = 90;

/** The customer's latest transaction that has no category yet. */
const openTransaction = () => {
  const movements = range(1, DAYS_BACK).flatMap((days) => movementsOn(today() - days));
  const open = movements.find(({ categoryId }) => categoryId === UNCATEGORISED);
  return open && { accountId: open.accountId, transactionId: open.id };
};

const additionalProps = ({ flow, props }: Launch): object => {
  if (props) return JSON.parse(props) as object;
  if (flow === 'R167') return { nestra: goalLink };
  return FLOWS_OF_ONE_TRANSACTION.has(flow) ? { dmm: openTransaction() } : {};
};

/** The properties that the root component is given. */
export const launchProps = (launch: Launch) => {
  const sessionId = sessionIdOf(launch);
  const userInfo = {
    alias: launch.alias,
    company: launch.company,
    language: launch.language,
    name: launch.alias === 'customer1' ? 'Marta Figueira' : launch.alias,
    numCis: '0004711',
    tokenOAuth: `launch-token-of-${launch.alias}`,
    profileExcludedOperations: launch.excluded ? [launch.excluded] : [],
    application: launch.company === 'QX' ? 'QXMOB' : 'TVQMOB',
    geoId: 'PT',
    targetInfrastructure: 'LOCAL',
    targetSystem: launch.company,
    appVersion: '7.4.0',
    previousAppVersion: '7.3.2',
    softId: 'stand-in',
    ...(sessionId && { sessionId }),
  };
  return {
    flow: launch.flow,
    isPrivate: launch.private === 'true',
    AuthType: launch.auth,
    isBottomBarHidden: false,
    isNotificationSupported: launch.notifications !== 'none',
    additionalProps: additionalProps(launch),
    ...(launch.user !== 'none' && { userInfo }),
  };
};
