import type { BeneficiaryQuery, MoneyTransferTypeEnum } from '../contracts.ts';
import { isNamed } from '../plain.ts';

interface Beneficiary {
  id: string;
  name: string;
  isFavourite?: boolean;
  transferType?: MoneyTransferTypeEnum;
  accounts: readonly string[];
}

/** To whom the customer has sent money before. */
const beneficiaries: readonly Beneficiary[] = [
  { id: 'b1', name: 'Ana Sousa', isFavourite: true, transferType: 'IBAN_NATIONAL', accounts: ['PT50007700045521008871205'] },
  { id: 'b2', name: 'Ana Marques', transferType: 'IBAN_NATIONAL', accounts: ['PT50003300004555218703605', 'PT50008100021190045530172'] },
  { id: 'b3', name: 'Mariana Lopes', accounts: ['045120990127'] },
  { id: 'b4', name: 'Rui Figueira', isFavourite: true, transferType: 'ACCOUNT', accounts: ['045120873401'] },
  { id: 'b5', name: 'Anaïs Martin', transferType: 'IBAN_INTERNATIONAL', accounts: ['FR7630006000011234567890189'] },
];

/** Those of that name, as the bank’s app is asked for their accounts. */
export const findBeneficiaries = (text: string): BeneficiaryQuery[] =>
  beneficiaries
    .filter(({ name }) => isNamed(name, text))
    .map(({ id, name, isFavourite, transferType }) => ({
      autoCompleteId: id,
      autoCompleteName: name,
      autoCompleteType: isFavourite ? 'Favourite' : 'Frequent',
      transactions: transferType && [{ transferType }],
    }));

/** The accounts of whom such a query, as JSON text, is about. */
export const findAccounts = (query: string): string[] =>
  beneficiaries.flatMap(({ id, accounts }) => (query.includes(`"autoCompleteId":"${id}"`) ? accounts : []));
