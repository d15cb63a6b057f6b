export { DebounceButton as AuthenticatorDebounceButton } from '@component-factory/components';
