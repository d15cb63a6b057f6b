import type { BeneficiaryQuery } from '#messages/index.ts';

/** One phone number of one of the phone's contacts. */
export interface ParsedContact {
  /** The contact's: its numbers share it. */
  id: string;
  name: string;
  /** The country's, in digits; empty where the number doesn't tell it. */
  prefix: string;
  /** Empty when none is saved. */
  phoneNumber: string;
  thumbnailPath: string;
}

export interface MbWayContact extends ParsedContact {
  /** Absent when nobody knows. */
  hasMbWay?: boolean;
}

/** One account of somebody to whom the customer has sent money before. */
export type AutoCompleteBeneficiary = BeneficiaryQuery & { accountNumber: string };

/** Who gets the money, and where. */
export type TransferReceiver = MbWayContact | AutoCompleteBeneficiary;

export const isBeneficiary = (receiver: TransferReceiver): receiver is AutoCompleteBeneficiary => 'accountNumber' in receiver;

export interface BeneficiaryListItem {
  id?: string | number;
  accountName: string;
  accountNumber: string;
  /** "Favourite" marks a favourite, "MbWay" a contact. */
  type?: string;
  /** One of `MoneyTransferTypeEnum`, or a later one. */
  transferType?: string;
  thumbnailPath?: string;
  hasMbWay?: boolean;
  /** Whom the customer chooses with this row: neither its id nor its number says that for certain. */
  receiver: TransferReceiver;
}
