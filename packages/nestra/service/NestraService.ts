import { type Operation, readLateAnswer, ServiceClient } from '@vantor/core/answers';
import { lateOutcomes, type RequestWrapperOptions, type ServiceErrors } from '@vantor/core/api';
import { getRefusal } from '@vantor/core/errors';
import { isOffline } from '@vantor/core/reads';
import { isSameCustomer } from '@vantor/core/state';
import { sleep } from '@vantor/core/utilities';
import { whileOpen } from '@vantor/core/utilities/launch.ts';
import { noop } from 'es-toolkit';
import type { GenericSchema } from 'valibot';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { selectVaults } from '#state/selectors.ts';
import { isForCustomers } from './AuthErrors.ts';
import { type ChangeOutcome, type OutcomeFields, createNotSent, doubtGone, Refusal, toOutcome } from './ChangeOutcome.ts';
import { followChange, type LostChange, readLostChanges } from './lostChange.ts';
import { nestraOperationKeys as keys } from './nestraOperationKeys.ts';
import { nestraOperations as operations } from './nestraOperations.ts';
import type { NestraRequests as Requests } from './requests.ts';
import { tellRefusal } from './tellRefusal.ts';
import { type Mark, type MoneyChange, toLateWords } from './toLateWords.ts';

interface CallOptions extends Pick<RequestWrapperOptions, 'onLeft'> {
  /** A failure is only logged. */
  isSilent?: boolean;
  /** The answer's envelope is read, not its data alone. */
  isWhole?: boolean;
  /** The operation wants no token in the request's body. */
  isWithoutToken?: boolean;
  /** The operation knows the customer, not an account. */
  isWithoutAccount?: boolean;
  pagination?: { includeTotalItems: boolean; pageNumber: number; pageSize: number };
  /** Awaited right before the request goes out. */
  onSend?: () => Promise<unknown>;
}

/** What a change of money may name. */
interface NamedByChange {
  amount?: number;
  vaultId?: number;
}

/** What the gateway knows of each call beside its payload. */
export type RequestMetaData = { authenticationValue?: string };

const SILENT: CallOptions = { isSilent: true };
/** The authentication tells its failures itself. */
const FOR_AUTHENTICATION: CallOptions = { isSilent: true, isWithoutAccount: true };

/** How long a change of money waits for the host to keep it. */
const MOMENT = 1000;
/** How long a confirmation waits for what may still change what the service holds ready. */
const PATIENCE = 15_000;

/**
 * The one door to the savings service. What reads rejects with the failure, once that is reported; what changes something answers how it
 * ended, and its page tells that.
 */
class NestraServiceClient extends ServiceClient<NestraRootState> {
  /** Ends with the last question whose answer the service keeps for the customer. */
  #questions: Promise<unknown> = Promise.resolve();
  /** Of what the service was last asked to hold ready: a transfer's confirmation doesn't name its amount. */
  #readyAbout: Mark['about'];
  /** Ends with the last `Init`: the service takes that for a new visit, and forgets the photos that it was sent for a goal. */
  #visits: Promise<unknown> = Promise.resolve();

  /** Those of a launch that has ended never end. */
  override setStore(store: { getState: () => NestraRootState }): void {
    super.setStore(store);
    this.#questions = Promise.resolve();
    this.#visits = Promise.resolve();
  }

  /** Asks what the service then holds ready for a confirmation, in place of anything else. */
  prepare = <Answer>(ask: () => Promise<Answer>): Promise<Answer> => {
    const answer = ask();
    this.#questions = Promise.allSettled([this.#questions, answer]).then(noop);
    return answer;
  };

  /** The same once no earlier question can come between. Rejects if that takes too long. */
  prepareAlone = <Answer>(ask: () => Promise<Answer>): Promise<Answer> =>
    this.prepare(async () => {
      const isAlone = await Promise.race([this.#questions.then(() => true), sleep(PATIENCE)]);
      if (!isAlone) throw new Error('An earlier question is still on its way');
      return ask();
    });

  generateMetadata = async (): Promise<RequestMetaData> => ({ authenticationValue: await this.getAccessToken('NestraService') });

  getSelectedAccountId = (): number | undefined => this._store?.getState().appState.nestra.accountSelectedId;

  /** Tells the customer what is wrong with an operation; the flow goes on. */
  override handleError(errors?: ServiceErrors): boolean {
    const error = getRefusal(errors);
    if (!error || !isForCustomers(error.code)) return false;
    tellRefusal(new Refusal(error));
    return true;
  }

  // The customer. Whoever starts the flow reports that it can't start.
  getInitOperation = () => {
    const answer = this.#call(operations[keys.GET_INIT_OPERATION], {}, SILENT);
    this.#visits = Promise.allSettled([this.#visits, answer]).then(noop);
    return answer;
  };
  getValidateCustomerOperation = (accountId: number) => this.#call(operations[keys.GET_VALIDATE_CUSTOMER_OPERATION], { accountId }, SILENT);
  getResourcesOperation = (args: object) => this.#call(operations[keys.GET_RESOURCES], args);
  getFaqs = () => this.#call(operations[keys.GET_FAQS], {}, SILENT);
  getTermsAndConditionsDocument = (args: Requests['GetDocument']) => this.#call(operations[keys.GET_DOCUMENT], args, SILENT);
  setDocumentAsAcceptedOperation = (args: Requests['SetDocumentAsAccepted']) =>
    this.#call(operations[keys.SET_DOCUMENT_AS_ACCEPTED], args, SILENT);
  subscribeServiceOperation = (args: Requests['SubscribeService']) => this.#change(operations[keys.SUBSCRIBE_SERVICE], args);
  aliasAuthenticationType = (args: Requests['AliasAuthenticationType']) =>
    this.#call(operations[keys.ALIAS_AUTHENTICATION_TYPE], args, FOR_AUTHENTICATION);
  aliasAuthenticationMessage = (args: Requests['AliasAuthenticationMessage']) =>
    this.#call(operations[keys.ALIAS_AUTHENTICATION_MESSAGE], args, FOR_AUTHENTICATION);
  logActivity = (args: Requests['LogActivity']) => this.#call(operations[keys.LOG_ACTIVITY], args, SILENT);
  getFeedbackChips = (args: Requests['GetFeedbackChips']) => this.#call(operations[keys.GET_FEEDBACK_CHIPS], args, SILENT);
  sendFeedback = (args: Requests['sendfeedback']) => this.#call(operations[keys.SEND_FEEDBACK], args, SILENT);

  // Vaults
  getDashboardOperation = (args: Requests['GetDashboard']) => this.#call(operations[keys.GET_DASHBOARD], args, SILENT);
  getCategoriesOperation = () => this.#call(operations[keys.GET_CATEGORIES]);
  getAverageMonthlyExpensesOperation = (args: Requests['GetAverageMonthlyExpenses']) =>
    this.#call(operations[keys.GET_AVERAGE_MONTHLY_EXPENSES], args, SILENT);
  /** Reads a vault again after a change. The change is done by then, so that a failure is no reason to end the flow. */
  getVaultList = (args: Requests['GetVaultList']) => this.#call(operations[keys.GET_VAULT_LIST], args, { isSilent: true, isWhole: true });
  getVaultEventsOperation = ({ data, pagination }: { data: Requests['GetVaultEvents']; pagination: CallOptions['pagination'] }) =>
    this.#call(operations[keys.GET_VAULT_EVENTS], data, { isSilent: true, isWhole: true, pagination });
  createVaultOperation = (args: Requests['CreateVault']) => this.#change(operations[keys.CREATE_VAULT], args);
  editVaultOperation = (args: Requests['EditVault']) => this.#change(operations[keys.EDIT_VAULT], args, { isWithoutToken: true });
  closeVaultOperation = (args: Requests['CloseVault']) => this.#changeMoney('goal', operations[keys.CLOSE_VAULT], args);
  sortVaultsOperation = (args: Requests['SortVaults']) => this.#change(operations[keys.SORT_VAULTS], args);
  configureEmergencyFundOperation = (args: Requests['ConfigureEmergencyFund']) =>
    this.#change(operations[keys.CONFIGURE_EMERGENCY_FUND], args, { isWithoutToken: true });
  /** Its page tells a failure: the goal keeps the picture that it has. */
  imageUpload = async (args: Requests['ImageUpload']) => {
    await this.#visits;
    return this.#call(operations[keys.IMAGE_UPLOAD], args, SILENT);
  };
  imageDownload = (args: Requests['ImageDownload']) => this.#call(operations[keys.IMAGE_DOWNLOAD], args, SILENT);
  disclaimers = (args: Requests['disclaimers']) => this.#call(operations[keys.DISCLAIMERS], args, SILENT);

  // Money that moves once: the context, the simulation, the transfer. A page tells what can't be prepared: nothing has moved yet.
  initTransferContextOperation = (args: Requests['InitTransferContext']) =>
    this.prepare(() => this.#call(operations[keys.INIT_TRANSFER_CONTEXT], args, SILENT));
  transferAmountSuggestions = (args: Requests['TransferAmountSuggestions']) =>
    this.#call(operations[keys.TRANSFER_AMOUNT_SUGGESTIONS], args, SILENT);
  executeTransferSimulationOperation = (args: Requests['ExecuteTransferSimulation']) =>
    this.#getReady(operations[keys.EXECUTE_TRANSFER_SIMULATION], args);
  executeTransferOperation = (args: Requests['ExecuteTransfer']) =>
    this.#changeMoney('transfer', operations[keys.EXECUTE_TRANSFER], args, this.#readyAbout);
  sendTransferProof = (args: Requests['SendTransferProof']) => this.#call(operations[keys.SEND_TRANSFER_PROOF], args, SILENT);

  // Rules
  calculateSuggestionsOperation = (args: Requests['CalculateSuggestions']) =>
    this.#call(operations[keys.CALCULATE_SUGGESTIONS], args, SILENT);
  getScheduleTransferSimulation = (args: Requests['ScheduleTransferSimulation']) =>
    this.#getReady(operations[keys.SCHEDULE_TRANSFER_SIMULATION], args);
  /** Makes the rule, whatever its name says. */
  getScheduleTransfer = (args: Requests['CreateRecurringScheduleTransfer']) =>
    this.#changeMoney('rules', operations[keys.SCHEDULE_TRANSFER], args);
  initChangeRecurringSchedule = (args: Requests['InitChangeRecurringScheduleTransfer']) =>
    this.prepare(() => this.#getReady(operations[keys.INIT_CHANGE_SCHEDULE_TRANSFER], args, { isSilent: true, isWithoutToken: true }));
  changeRecurringScheduleTransferOperation = (args: Requests['ChangeRecurringScheduleTransfer']) =>
    this.#changeMoney('rules', operations[keys.CHANGE_RECURRING_SCHEDULE_TRANSFER], args);
  cancelRecurringScheduleTransferOperation = (args: Requests['CancelRecurringScheduleTransfer']) =>
    this.#changeMoney('rules', operations[keys.CANCEL_RECURRING_SCHEDULE_TRANSFER], args);

  /** Of the present customer. */
  getLostChanges = async (): Promise<LostChange[]> => (await readLostChanges()).filter((lost) => isSameCustomer(lost, this.#getCustomer()));

  async #change<Reply extends GenericSchema<unknown, OutcomeFields>>(operation: Operation<Reply>, args: object, options?: CallOptions) {
    if (await isOffline()) return createNotSent();
    return toOutcome(this.#call(operation, args, { ...options, isSilent: true }));
  }

  #getCustomer = () => this._store?.getState().appState.user.userInfo ?? {};

  #toAbout = ({ amount, vaultId }: NamedByChange): Mark['about'] =>
    amount ?? (this._store && selectVaults(this._store.getState()).find(({ id }) => id === vaultId)?.name);

  #getReady<Reply extends GenericSchema<unknown, unknown>>(operation: Operation<Reply>, args: NamedByChange, options = SILENT) {
    this.#readyAbout = this.#toAbout(args);
    return this.#call(operation, args, options);
  }

  /** It goes on when its screen closes. What that hasn't told by then, the next one does. */
  async #changeMoney<Reply extends GenericSchema<unknown, OutcomeFields>>(
    change: MoneyChange,
    operation: Operation<Reply>,
    args: object,
    about = this.#toAbout(args),
  ) {
    const mark = { about, at: Date.now() };
    const { noteUnknown, noteKnown } = followChange({
      alias: this.#getCustomer().alias ?? '',
      accountId: this.getSelectedAccountId() ?? 0,
    });
    const takeBack = this.leaveUntold(change, mark);
    const leaveEnd = (end: Promise<ChangeOutcome<unknown>>) => {
      takeBack();
      void end.then((result) => (doubtGone(result).outcome === 'unknown' ? noteUnknown() : noteKnown()));
      return this.leaveUntold(change, mark, end);
    };
    const onLeft = (answer: Promise<unknown>) => void leaveEnd(toOutcome(readLateAnswer(operation.reply, answer)));
    const end = this.#change(operation, args, { onLeft, onSend: () => Promise.race([noteUnknown(), sleep(MOMENT)]) });
    return { ...(await end), onTold: leaveEnd(end) };
  }

  /** Has the next screen tell how a change has ended; until it's sent, it isn't made. Answers what takes that back. */
  leaveUntold(
    change: MoneyChange,
    mark: Mark = { about: this.#readyAbout, at: Date.now() },
    result: ChangeOutcome<unknown> | Promise<ChangeOutcome<unknown>> = createNotSent(),
  ): () => void {
    const tell = async () => toLateWords(change, mark, doubtGone(await result));
    const untold = { customer: this.#getCustomer(), inWords: tell() };
    lateOutcomes.add(untold);
    return () => void lateOutcomes.delete(untold);
  }

  async #call<Reply extends GenericSchema<unknown, unknown>>(
    operation: Operation<Reply>,
    args: object = {},
    { isSilent: skipError = false, isWhole = false, isWithoutToken, isWithoutAccount, pagination, onLeft, onSend }: CallOptions = {},
  ) {
    const metaData = isWithoutToken ? {} : await this.generateMetadata();
    const account = isWithoutAccount ? {} : { nestraMainAccountId: this.getSelectedAccountId() };
    const payload = { ...args, ...account, metadata: this.getZvlMetaData() };
    if (onSend) await whileOpen(onSend);
    return this.call({ operation, metaData, payload, pagination, skipError, shouldReturnMetadata: isWhole, onLeft });
  }
}

export const NestraService = new NestraServiceClient();
