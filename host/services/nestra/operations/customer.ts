import { range, sampleSize } from 'es-toolkit';
import { type Operations, ServiceError } from '../../operation.ts';
import { checkAuthentication } from '../checkAuthentication.ts';
import type { PersonalDataValidationStatus, Reply, TransactionType } from '../contracts.ts';
import { createPdf } from '../../createPdf.ts';
import { terms } from '../data/terms.ts';
import { toCents, toEuros } from '../money.ts';
import { toAccount } from '../records.ts';
import { refuse } from '../Refusal.ts';
import { findAccount, subscribe } from '../vaults.ts';
import { answers, changes } from '../visit.ts';
import { sendCode } from '../../sms.ts';

/** The customer's data is up to date, or nobody asks for it. */
const VALID = new Set<PersonalDataValidationStatus>(['None', 'AccountDataValidationInactive']);

const CODE_LENGTH = 7;
/** Others each time, in their order. */
const choosePositions = () => sampleSize(range(1, CODE_LENGTH + 1).map(String), 3).toSorted();

/** The holidays that fall on the same day each year. */
const HOLIDAYS = ['01-01', '04-25', '05-01', '06-10', '08-15', '10-05', '11-01', '12-01', '12-08', '12-25'];

const bankHolidays = () => {
  const year = new Date().getFullYear();
  return range(year, year + 3).flatMap((each) => HOLIDAYS.map((day) => ({ date: `${each}-${day}T00:00:00.000Z` })));
};

const AUTHENTICATION: Readonly<Record<TransactionType, string>> = {
  SubscribeProduct: 'Sms',
  ScheduleTransfer: 'Sms',
  DomesticTransfer: 'BioSms',
  EditScheduleTransfer: 'MultiChannelPositions',
  CancelScheduleTransfer: 'MultiChannelPositions',
};

export const customerOperations: Operations = {
  Init: answers('Init', ({ customer: { alias, accounts, blockingReasons, sentPictures } }): Reply<'initReply'> => {
    sentPictures.clear(); // a picture waits for its vault during one visit
    return {
      accountsInformation: accounts.map((account) => ({ account: toAccount(account) })),
      anyAccountSubscribed: accounts.some(({ isSubscribed }) => isSubscribed),
      blockingReasons,
      bankHolidays: bankHolidays(),
      customerInformation: { shortName: alias === 'customer1' ? 'Marta' : alias },
      journeyConfiguration: { allowFeedback: true },
    };
  }),

  ValidateCustomer: answers('ValidateCustomer', ({ customer, data }): Reply<'validateCustomerReply'> => ({
    personDataValidationStatus: findAccount(customer, data.accountId).validation,
  })),

  GetAverageMonthlyExpenses: answers('GetAverageMonthlyExpenses', ({ customer, data }): Reply<'averageMonthlyExpensesReply'> => ({
    averageMonthlyExpensesValue: toEuros(findAccount(customer, data.accountId).expenses),
  })),

  GetDocument: answers('GetDocument', ({ data, say }): Reply<'documentReply'> => ({
    base64Document: createPdf(terms.map(say)),
    type: data.type,
  })),

  SetDocumentAsAccepted: answers('SetDocumentAsAccepted', ({ customer, data }): Reply<'acceptedDocumentReply'> => {
    findAccount(customer, data.accountId).hasAcceptedTerms = true;
    return { documentsStatus: [{ accepted: true }] };
  }),

  SubscribeService: changes('SubscribeService', ({ customer, data }) => {
    const account = findAccount(customer, data.accountId);
    if (account.isSubscribed) refuse('Esta conta já tem Nestra', 'This account has Nestra already');
    if (!VALID.has(account.validation)) refuse('Atualize primeiro os seus dados', 'Update your personal data first');
    if (!data.hasAcceptedDocumentation || !account.hasAcceptedTerms)
      throw new ServiceError('DOCUMENT_NOT_ACCEPTED', 'The terms come first');
    checkAuthentication(customer, data, { transaction: 'SubscribeProduct' });
    subscribe(customer, account);
  }),

  AliasAuthenticationType: answers('AliasAuthenticationType', ({ data }): Reply<'authenticationTypeReply'> => ({
    authenticationType: AUTHENTICATION[data.transaction],
  })),

  AliasAuthenticationMessage: answers('AliasAuthenticationMessage', ({ customer, data, say }): Reply<'authenticationMessageReply'> => {
    const { credentialType, transaction, transactionAmount } = data;
    const cents = transactionAmount === undefined ? undefined : toCents(transactionAmount);
    customer.challenge = { credentialType, transaction, cents, process: customer.process };
    if (data.credentialType !== 'Sms') return { multiChannelPositions: choosePositions() };
    sendCode(customer.alias, say);
    return { labelToDisplay: '9** *** 412' };
  }),
};
