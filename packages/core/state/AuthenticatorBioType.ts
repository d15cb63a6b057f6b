export { AuthenticatorBioType } from '@vantor/business-kit/credentials';
