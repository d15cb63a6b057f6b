import { AccountListItem, DividerLine, Typography } from '@component-factory/components';
import { AccountImageHelper } from '@vantor/core/screen-kit/images';
import { formatAccountNumber } from '@vantor/core/utilities';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { type ComponentOf, readAmount } from '#messages/index.ts';
import { useTTSContext } from '#speech/TTSContext.ts';
import { useChatTurns } from '#state/useChatTurns.ts';
import { useIsOpenChoice } from '#state/useIsOpenChoice.ts';

type Assets = NonNullable<ComponentOf<'Accounts'>['accounts']>;
type Asset = Assets['accounts'][number];

const GREY = 'color_09.300';
const styles = StyleSheet.create({ panel: { width: '100%', flexShrink: 1 }, list: { maxHeight: 290 } });

const Heading = ({ children }: { children: string }) => (
  <Typography appearance="microcopy-50-04" sx={{ color: GREY, ml: 's6', mt: 's5' }}>
    {children}
  </Typography>
);

/** The accounts and cards whose movements can be seen. */
export const ChatAccountsList = ({ item: { accounts, cards }, messageId }: { item: Assets; messageId: string }) => {
  const { t } = useTranslation();
  const { stopTTS } = useTTSContext();
  const { sendAction } = useChatTurns();
  const isOpen = useIsOpenChoice();
  if (accounts.length + cards.length === 0) return null;

  const choose = ({ accountType: assetType, selectAssetId }: Asset, label: string) => {
    stopTTS();
    if (!isOpen(messageId)) return;
    const assetTransaction = { assetType, selectAssetId: selectAssetId === undefined ? undefined : String(selectAssetId) };
    sendAction({ type: 'BankingAssetTransactions', label, assetTransaction });
  };
  const draw = (asset: Asset, label: string, isMainAccount = false) => (
    <AccountListItem
      key={asset.id}
      onPress={() => choose(asset, label)}
      mainAccount={isMainAccount}
      marginBottom={0}
      paddingVertical={12}
      profile={{ image: { size: 'medium', content: { type: 'image', image: AccountImageHelper.getImage(asset) } } }}
      middleContent={{
        title: { text: asset.name },
        accountNumber: { text: formatAccountNumber(asset.accountNumber), appearance: 'microcopy-100-02', sx: { color: GREY } },
      }}
      balance={{
        amount: readAmount(asset.accountingBalanceDecimal, asset.accountingBalance) ?? Number.NaN,
        currency: asset.currency ?? 'EUR',
      }}
    />
  );
  const numberOf = ({ accountNumber }: Asset) => formatAccountNumber(accountNumber) ?? '';
  return (
    <View style={styles.panel}>
      <DividerLine />
      <ScrollView style={styles.list} keyboardShouldPersistTaps="handled" nestedScrollEnabled>
        <Heading>{t('chatbot.homePage.chatMessages.accounts')}</Heading>
        {accounts.map((account) =>
          draw(
            account,
            t('chatbot.homePage.chatMessages.account', { accountName: account.name, accountNumber: numberOf(account) }),
            account.isMainAccount,
          ),
        )}
        <Heading>{t('chatbot.homePage.chatMessages.creditCards')}</Heading>
        {cards.map((card) =>
          draw(card, t('chatbot.homePage.chatMessages.creditCard', { cardName: card.name, cardNumber: numberOf(card) })),
        )}
      </ScrollView>
    </View>
  );
};
