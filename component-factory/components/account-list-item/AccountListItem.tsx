/*
 * Lays out an account row from optional slots, taking measures and colours from the theme. The
 * row's texts together serve as the account's identity, which goes to `usePrivacy` and is the key
 * of `Balance`. The hidden state and the function that reveals it come back from the hook and are
 * shared by the balance and the row's accessibility action. The caller's remaining properties are
 * laid over the theme's styles.
 */
import { type AccountListText, withTheme, type WithTheme } from '@component-factory/base';
import { AccountAvatar } from '#account-avatar/index.ts';
import { List, type ListItemProps, overlay } from '#list/index.ts';
import { Balance } from './Balance.tsx';
import { MiddleContentText } from './MiddleContentText.tsx';
import { Slot } from './Slot.tsx';
import type { AccountListItemProps } from './types.ts';
import { usePrivacy } from './usePrivacy.ts';

type Accessibility = AccountListItemProps['accessibility'];
/**
 * The order here is the order on screen, with the balance between the two lists.
 */
const ABOVE: readonly AccountListText[] = ['info', 'title', 'accountNumber'];
const BELOW: readonly AccountListText[] = ['text', 'label'];

/** A screen reader takes a row that can be pressed as one element, so it is the row that offers to show the balance. */
const offering = (label: string | undefined, reveal: () => void, given: Accessibility): Accessibility => ({
  ...given,
  native: { ...given?.native, accessibilityActions: [{ name: 'reveal', label }], onAccessibilityAction: reveal },
});

const Row = ({
  theme: { accountList },
  variant = 'light',
  startContent,
  profile,
  mainAccount = false,
  middleContent,
  balance,
  endContent,
  divider = false,
  shadow = false,
  radius = false,
  ...props
}: AccountListItemProps & { theme: WithTheme<'accountList'> }) => {
  const measures = accountList.item.size.default;
  const colors = accountList.item[variant];
  // An absent text leaves an empty line, so the same word as title or as label gives different
  // identities. A change in one of these texts counts as another account and mounts `Balance`
  // anew.
  const account = [...ABOVE, ...BELOW].map((option) => middleContent?.[option]?.text).join('\n');
  // `duration` stands after the spread balance; a custom duration of 0 is kept, since only a
  // missing one falls back to the theme.
  const { isHidden, reveal } = usePrivacy(account, {
    ...balance,
    duration: balance?.hideBalanceCustomDuration ?? measures.balance.animationShowBalanceResetTimer,
  });

  // Later records win over earlier ones: base measures, rounding, the variant's colours, the
  // shadow's styles and last the caller.
  const row = overlay<ListItemProps>(
    { flexGrow: 1, alignItems: 'center', padding: measures.padding, marginBottom: measures.marginBottom },
    radius ? { borderRadius: measures.borderRadius } : {},
    colors.containerProps,
    shadow ? colors.containerPropsWithShadow : {},
    props,
  );
  // The row offers the action just while there is something to reveal and the row itself can be
  // pressed. Without `onPress` the balance is accessible on its own instead.
  const canReveal = balance && isHidden && props.onPress;
  const textsOf = (options: readonly AccountListText[]) =>
    options.map((option) => {
      // A missing text gives undefined, which React draws as nothing. Option and variant follow
      // the spread, so the given text can't replace them.
      const text = middleContent?.[option];
      return text && <MiddleContentText key={option} {...text} textOption={option} variant={variant} />;
    });
  return (
    <List.Item
      {...row}
      accessibility={canReveal ? offering(balance.textModePrivacy, reveal, props.accessibility) : props.accessibility}
      divider={divider === true ? { inside: true } : divider}
      shadow={shadow}
    >
      {startContent && (
        <List.Content {...measures.startContent.containerProps} {...startContent.containerProps}>
          <Slot content={startContent.content} size={measures.startContent.icon} icon={colors.startContent.icon} />
        </List.Content>
      )}
      {profile?.image && (
        <List.Content {...measures.profile.containerProps}>
          <AccountAvatar
            {...profile.image}
            size={profile.image.size ?? measures.profile.image}
            favorite={{ visible: mainAccount, ...profile.image.favorite }}
          />
        </List.Content>
      )}
      <List.Content {...measures.middleContent.containerProps} {...middleContent?.containerProps} overflow="hidden">
        {textsOf(ABOVE)}
        {balance && (
          <Balance key={account} balance={balance} variant={variant} isHidden={isHidden} reveal={reveal} accessible={!props.onPress} />
        )}
        {textsOf(BELOW)}
        <Slot content={middleContent?.otherContent} size={measures.middleContent.icon} icon={colors.middleContent.icon} />
      </List.Content>
      {endContent && (
        <List.Content {...endContent.containerProps} {...measures.endContent.containerProps}>
          <Slot content={endContent.content} size={measures.endContent.icon} icon={colors.endContent.icon} />
        </List.Content>
      )}
    </List.Item>
  );
};

/** The row of an account: a picture, short texts and the balance, which may be private. */
export const AccountListItem = withTheme('accountList')(Row);
