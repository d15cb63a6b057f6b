import { readDay } from '../../days.ts';
import { type Operations, ServiceError } from '../../operation.ts';
import type { NestraRequests, Reply } from '../contracts.ts';
import { chosenCategories } from '../data/categories.ts';
import { addEvent, setTarget, toCents, transfer } from '../money.ts';
import { checkPlan } from '../plan.ts';
import { refuse } from '../Refusal.ts';
import type { Customer, Vault } from '../types.ts';
import { configureFund, createVault, findAccount, findVault } from '../vaults.ts';
import { answers, changes } from '../visit.ts';

type Goal = NestraRequests['CreateVault'];

const DECIDE_LATER = 'DECIDE_LATER';

const checkGoal = ({ name, category, targetBalance = 0 }: Goal): void => {
  if (!name) refuse('Dê um nome ao objetivo', 'Give the goal a name');
  const isKnown = category === DECIDE_LATER || chosenCategories.some(({ id }) => id === category);
  if (!isKnown || targetBalance < 0) throw new ServiceError('BAD_REQUEST', 'There is no such goal');
};

/** Gives the vault all that the form says; what it leaves out is gone. */
const fill = (customer: Customer, vault: Vault, goal: Goal, sentFor: number): void => {
  const { name, category, targetBalance, targetDate, useCustomImage, removeCustomImage } = goal;
  vault.name = name;
  vault.categoryId = category;
  vault.targetDay = targetDate ? readDay(targetDate) : undefined;
  if (removeCustomImage) delete vault.imageId;
  else if (useCustomImage) vault.imageId = customer.sentPictures.get(sentFor) ?? vault.imageId;
  customer.sentPictures.delete(sentFor);
  setTarget(vault, targetBalance ? toCents(targetBalance) : undefined);
};

const MULTIPLIERS = new Set([3, 6, 9, 12]);

export const goalOperations: Operations = {
  CreateVault: changes('CreateVault', ({ customer, data, isSecondBrand }): Reply<'createVaultReply'> => {
    checkGoal(data);
    checkPlan(customer, isSecondBrand);
    const account = findAccount(customer, data.accountId);
    const vault = createVault(customer, account, { type: 'GenericVault', name: data.name, categoryId: data.category });
    fill(customer, vault, data, 0);
    return { vaultId: vault.id };
  }),

  EditVault: changes('EditVault', ({ customer, data }) => {
    const vault = findVault([findAccount(customer, data.accountId)], data.vaultId);
    if (vault.type !== 'GenericVault') throw new ServiceError('BAD_REQUEST', 'This vault can’t be changed');
    checkGoal(data);
    addEvent(vault, 'VaultEdited');
    fill(customer, vault, data, vault.id);
  }),

  CloseVault: changes('CloseVault', ({ customer, data }) => {
    const account = findAccount(customer, data.accountId);
    const vault = findVault([account], data.vaultId);
    const moneyBox = account.vaults.find(({ type }) => type === 'MoneyBox');
    if (vault.type !== 'GenericVault' || !moneyBox) throw new ServiceError('BAD_REQUEST', 'This vault can’t be closed');
    if (vault.rules.length > 0) refuse('Elimine primeiro as regras deste objetivo', 'Delete the rules of this goal first');
    if (vault.cents > 0) transfer({ from: vault, to: moneyBox, cents: vault.cents });
    addEvent(moneyBox, 'VaultDeleted', undefined, { other: vault.name });
    account.vaults = account.vaults.filter((other) => other !== vault);
    delete customer.process; // it may count on the vault
  }),

  ConfigureEmergencyFund: changes('ConfigureEmergencyFund', ({ customer, data }) => {
    const fund = findAccount(customer, data.accountId).vaults.find(({ type }) => type === 'EmergencyFund');
    if (!fund || data.monthlyExpenses <= 0 || !MULTIPLIERS.has(data.multiplier))
      throw new ServiceError('BAD_REQUEST', 'There is no such emergency fund');
    configureFund(fund, toCents(data.monthlyExpenses), data.multiplier);
  }),

  ImageUpload: answers('ImageUpload', ({ customer, data }): Reply<'imageUploadReply'> => {
    findAccount(customer, data.accountId);
    if (!data.binaryBase64) throw new ServiceError('BAD_REQUEST', 'There is no picture');
    const imageId = `picture-${customer.pictures.size + 1}`;
    customer.pictures.set(imageId, data.binaryBase64);
    customer.sentPictures.set(data.imageContextId, imageId);
    return { imageId };
  }),

  ImageDownload: answers('ImageDownload', ({ customer, data }): Reply<'imageDownloadReply'> => {
    const binaryBase64 = customer.pictures.get(data.imageId);
    if (!binaryBase64) throw new ServiceError('UNKNOWN_PICTURE', 'There is no such picture', 404);
    return { binaryBase64 };
  }),
};
