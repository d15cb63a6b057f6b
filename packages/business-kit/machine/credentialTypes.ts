import type { SpacingToken } from '@component-factory/base';
import { AuthenticatorBioType } from '#credentials/AuthenticatorBioType.ts';
import type { FallbackCredentialType } from '#credentials/FallbackCredentialType.ts';
import type { MultipleCredentialType } from '#credentials/MultipleCredentialType.ts';
import { SimpleCredentialType } from '#credentials/SimpleCredentialType.ts';

/** A code that the customer types. */
export type TypedCredentialType = 'Sms' | 'MultiChannelPositions';
export type BioCredentialType = 'Bio' | 'BioFaceId' | 'BioTouchId';

export const CREDENTIAL_TYPE_CONFIG = {
  MultiChannelPositions: {
    titleI18nKey: 'authenticatorBlock.composableSecurity.titlesSwitch.multichannel',
    numberOfPositions: 3,
    needsAuthDetail: true,
    gap: 's7',
  },
  Sms: {
    titleI18nKey: 'authenticatorBlock.composableSecurity.titlesSwitch.sms',
    numberOfPositions: 7,
    needsAuthDetail: true,
    gap: 's4',
  },
} as const satisfies Record<
  TypedCredentialType,
  { titleI18nKey: string; numberOfPositions: number; needsAuthDetail: boolean; gap: SpacingToken }
>;

const MULTIPLE_CREDENTIAL_TYPE_MAPPING: Readonly<Record<MultipleCredentialType, readonly SimpleCredentialType[]>> = {
  SmsMultiChannelPositions: [SimpleCredentialType.MultiChannelPositions, SimpleCredentialType.Sms],
};

const CREDENTIAL_TYPE_FALLBACK: Readonly<
  Record<FallbackCredentialType, { initial: SimpleCredentialType; fallback: SimpleCredentialType | MultipleCredentialType }>
> = {
  BioPasswordSms: { initial: 'Bio', fallback: 'SmsMultiChannelPositions' },
  BioPassword: { initial: 'Bio', fallback: 'MultiChannelPositions' },
  BioMultiChannelPositions: { initial: 'Bio', fallback: 'MultiChannelPositions' },
  BioSms: { initial: 'Bio', fallback: 'Sms' },
};

const BIO_TYPE_TO_CREDENTIAL_TYPE: Readonly<Record<AuthenticatorBioType, BioCredentialType>> = {
  generic_bio: 'Bio',
  faceId: 'BioFaceId',
  touchId: 'BioTouchId',
  none: 'Bio',
};

const isIn = <K extends string>(table: Readonly<Record<K, unknown>>, type: string): type is K => Object.hasOwn(table, type);

export const isTyped = (type?: string): type is TypedCredentialType => type !== undefined && isIn(CREDENTIAL_TYPE_CONFIG, type);
export const isBiometric = (type?: string): type is BioCredentialType => type === 'Bio' || type === 'BioFaceId' || type === 'BioTouchId';

/** What a service asks for first, and what else where that can't be used. */
export const splitFallback = (type: string): { initial: string; fallback?: string } =>
  isIn(CREDENTIAL_TYPE_FALLBACK, type) ? CREDENTIAL_TYPE_FALLBACK[type] : { initial: type };

/** The ways that the customer may choose from, the first of them to begin with. */
export const resolveCredentialTypes = (
  type: string,
  bioType: AuthenticatorBioType = AuthenticatorBioType.GenericBio,
): readonly SimpleCredentialType[] => {
  if (isIn(MULTIPLE_CREDENTIAL_TYPE_MAPPING, type)) return MULTIPLE_CREDENTIAL_TYPE_MAPPING[type];
  if (type === SimpleCredentialType.Bio) return [BIO_TYPE_TO_CREDENTIAL_TYPE[bioType]];
  return [type as SimpleCredentialType]; // one that a service knew first gets the flow's own view
};
