import { Box } from '@component-factory/base';
import { CategoryListItem, DividerLine, Typography } from '@component-factory/components';
import { compact } from 'es-toolkit';
import { Fragment } from 'react';
import { StyleSheet, ScrollView, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { v4 as uuid } from 'uuid';
import type { BotButton, ComponentOf } from '#messages/index.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { ChatRedirectChips } from './ChatRedirectChips.tsx';

type BranchInfo = NonNullable<ComponentOf<'BranchInfo'>['branchInfo']>;

/** With three branches nothing needs to scroll. */
const FITTING = 3;
const FULL_WIDTH = { width: '100%' } as const;
const styles = StyleSheet.create({
  frame: { width: '100%', flexShrink: 1, borderTopWidth: 1, borderTopColor: '#e3e3e3' },
  scrolling: { height: 330 },
});

/** Branches near the customer, of which one is to be chosen. */
export const ChatBranchInfo = ({ item: { branchesInfo, buttons } }: { item: BranchInfo }) => {
  const dispatch = useDispatch();
  const request = (details: Omit<Parameters<typeof ChatbotActions.cardManagementRequest>[0], 'localId'>) =>
    dispatch(ChatbotActions.cardManagementRequest({ localId: uuid(), ...details }));
  const choose = ({ text: sentText = '', nextFlow }: BotButton) => request({ sentText, nextFlow, previousFlow: nextFlow });
  return (
    <View style={[styles.frame, branchesInfo.length !== FITTING && styles.scrolling]}>
      <ScrollView keyboardShouldPersistTaps="handled" nestedScrollEnabled>
        {branchesInfo.map(({ code, name, address, city = '', distance }) => (
          <Fragment key={code}>
            <CategoryListItem
              containerProps={FULL_WIDTH}
              onPress={() => request({ sentText: city, nextFlow: buttons[0]?.nextFlow, branchInfo: { code } })}
              middleContent={{ title: { text: name }, description: { text: compact([address, city]).join('\n') } }}
              endContent={
                distance === undefined
                  ? undefined
                  : { type: 'custom', content: <Typography appearance="body-100-03">{`${distance.toLocaleString('pt-PT')}km`}</Typography> }
              }
            />
            <DividerLine />
          </Fragment>
        ))}
      </ScrollView>
      <Box>
        <ChatRedirectChips buttons={buttons} onPressChip={choose} />
      </Box>
    </View>
  );
};
