import { AccountListItem } from '@component-factory/components';
import { Images } from '@component-factory/theme-aurelle/assets';
import { useDesignSystemTheme } from '@vantor/core/screen-kit/brand';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { ChipAnimate } from '#components/ChipAnimate.tsx';
import { ChoiceList } from '#components/ChoiceList.tsx';
import { BotMessageStatus } from '#enums/BotMessageStatus.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { getInitials, shownNumber } from './listItems.ts';
import type { BeneficiaryListItem } from './receivers.ts';

const HEIGHT = 274;
const MB_WAY = { content: <Images.LogoMbway width={40} height={40} fill="black" /> };
const keyOf = ({ id }: BeneficiaryListItem, index: number) => `${id}${index}`;

type RowProps = { item: BeneficiaryListItem; onPress: (item: BeneficiaryListItem) => void };

const Receiver = ({ item, onPress }: RowProps) => {
  const { t } = useTranslation();
  const color = useDesignSystemTheme().palette.global.color_01[400];
  const { accountName, thumbnailPath, hasMbWay } = item;
  const content = thumbnailPath
    ? ({ type: 'image', image: thumbnailPath } as const)
    : ({ type: 'placeholder', placeholder: getInitials(accountName) } as const);
  return (
    <AccountListItem
      backgroundColor="white"
      divider
      onPress={() => onPress(item)}
      profile={{ image: { content, color } }}
      middleContent={{ title: { text: accountName }, text: { text: shownNumber(item, t), appearance: 'body-75-02', numberOfLines: 2 } }}
      endContent={hasMbWay ? MB_WAY : undefined}
    />
  );
};

type ListProps = {
  items: readonly BeneficiaryListItem[];
  onSelectItem: (item: BeneficiaryListItem) => void;
  onSelectNoneOfThese: (label: string) => void;
};

/** Those who may get the money. */
export const ChatMoneyTransferList = ({ items, onSelectItem, onSelectNoneOfThese }: ListProps) => {
  const { t } = useTranslation();
  const isLoading = useSelector(({ appState }: ChatbotRootState) => appState.chatbot.botMessageStatus === BotMessageStatus.Loading);
  if (items.length === 0) return null;
  if (isLoading) return <View />;
  const noneOfThese = t('chatbot.homePage.chatMessages.transfer.noOneOfThese');
  return (
    <ChoiceList items={items} keyOf={keyOf} maxHeight={HEIGHT} renderItem={(item) => <Receiver item={item} onPress={onSelectItem} />}>
      <ChipAnimate animated appearance="primary" label={noneOfThese} onPress={() => onSelectNoneOfThese(noneOfThese)} />
    </ChoiceList>
  );
};
