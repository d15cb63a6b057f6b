/*
 * Chooses the list for the direct debits by use case and ties its presses to the host's screen for
 * them. ListActive and ListInactive get the list with buttons, any other use case the plain one. A
 * press on a debit goes through open, which builds label and payload and asks for the redirect.
 */
import { useTranslation } from 'react-i18next';
import { DirectDebitUseCaseEnum } from '#enums/DirectDebitUseCaseEnum.ts';
import type { ComponentOf, DirectDebitItem } from '#messages/index.ts';
import { useNativeRedirect } from '#redirects/useNativeRedirect.ts';
import { usePressedControl } from '#redirects/usePressedControl.ts';
import { DebitsListWithButtons } from './DebitsListWithButtons.tsx';
import { DebitsListWithoutButtons } from './DebitsListWithoutButtons.tsx';
import { DestinationCode } from './DestinationCode.ts';

interface ChatDirectDebitProps {
  data?: ComponentOf<'DirectDebit'>['directDebit'];
  /** Without it the debits only show. */
  pressable?: boolean;
}

/** As the host reads it. */
interface DirectDebitRedirectPayload {
  Destination: DestinationCode;
  Account?: string;
  AuthorizationNumber?: string;
}

const { ListActive, ListInactive, ToggleToInactive } = DirectDebitUseCaseEnum;

/** Direct debits that lead to the host's screen for them. */
export const ChatDirectDebit = ({ data, pressable = true }: ChatDirectDebitProps) => {
  const { t } = useTranslation();
  const { handleNativeRedirect } = useNativeRedirect();
  const { pressed, press } = usePressedControl<DirectDebitItem>();
  // Stands after the hooks, so that their order holds when there is no data or no use case.
  if (!data?.directDebitUseCase) return null;

  const { directDebitUseCase, directDebitList } = data;
  // In these two cases the debits are on, so the toggle's text offers to disable them; in any
  // other it offers to enable.
  const isActive = directDebitUseCase === ListActive || directDebitUseCase === ToggleToInactive;
  const toggle = isActive ? 'disableRedirect' : 'enableRedirect';
  const nameToggle = ({ entityName }: DirectDebitItem) => t(`chatbot.homePage.chatMessages.directDebits.${toggle}`, { name: entityName });

  const redirect = (label: string | undefined, payload: DirectDebitRedirectPayload) =>
    handleNativeRedirect({ type: 'directDebit', label, payload });
  // The detail is labelled with the debit's name, any other destination with the toggle's text. A
  // missing account number is sent as an empty string, since String(undefined) would give
  // 'undefined'.
  const open = (debit: DirectDebitItem, Destination: DestinationCode) => {
    const isRedirecting = redirect(Destination === DestinationCode.detail ? debit.entityName : nameToggle(debit), {
      Destination,
      Account: String(debit.accountNumber ?? ''),
      AuthorizationNumber: debit.sepaNumAut,
    });
    // Marked only if the redirect is under way. The list finds the debit with ===, so this has to
    // be the same object as in directDebitList.
    if (isRedirecting) press(debit);
  };
  // Left undefined rather than made a no-op, because the lists take a missing handler to mean that
  // a row can't be pressed.
  const onRedirect = pressable ? open : undefined;

  // Also narrows the use case to the two values that listType accepts below.
  if (directDebitUseCase !== ListActive && directDebitUseCase !== ListInactive)
    return <DebitsListWithoutButtons data={directDebitList} onRedirect={onRedirect} />;
  return (
    <DebitsListWithButtons
      data={directDebitList}
      listType={directDebitUseCase}
      pressed={pressed}
      nameToggle={nameToggle}
      onRedirect={onRedirect}
      onSeeMorePress={pressable ? (Destination, label) => redirect(label, { Destination }) : undefined}
    />
  );
};
