import { Box, useThemeSpacing } from '@component-factory/base';
import { Card, ComposableTypography, ComposedElement, Typography } from '@component-factory/components';
import { Info } from '@component-factory/icons/aurelle';
import { useDesignSystemTheme } from '@vantor/core/screen-kit/brand';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import type { OperationSummary } from '#messages/index.ts';
import { NO_AVATAR } from './SummaryLook.ts';
import { WithdrawalAmount } from './WithdrawalAmount.tsx';

type Row = OperationSummary['information'][number];

const TEXT = { appearance: 'body-100-03' } as const;
const TAGS = { b: { appearance: 'body-100-04' } } as const;

const InformationRow = ({ title, text, textHtml }: Row) => (
  <Box sx={{ ml: 's8', mr: 's8', mb: 's7' }} styles={{ flexDirection: 'column' }}>
    {title && <Typography appearance={text || textHtml ? 'body-75-01' : 'body-75-08'}>{title}</Typography>}
    {textHtml ? <ComposableTypography text={textHtml} baseProps={TEXT} tags={TAGS} /> : text && <Typography {...TEXT}>{text}</Typography>}
  </Box>
);

const Alert = ({ text }: { text: string }) => {
  const { s5, s6 } = useThemeSpacing();
  const { color_07: tint } = useDesignSystemTheme().colorPalette;
  const icon = (
    <ComposedElement
      mode="inner"
      size="xSmall"
      icon={{ source: Info.Fill }}
      fill="color_01.50"
      container={{ styles: { backgroundColor: tint[100] } }}
    />
  );
  return (
    <Card.Recipient
      divider={false}
      startContent={{ content: icon, containerProps: { alignSelf: 'flex-start', paddingLeft: s5 } }}
      profile={NO_AVATAR}
      middleContent={{ label: { text, numberOfLines: 0 } }}
      backgroundColor={tint[60]}
      borderRadius={s6}
      marginTop={s6}
      marginBottom={s6}
      marginLeft={s6}
      marginRight={s6}
    />
  );
};

/** How much is to be withdrawn, and with what. */
export const WithdrawalDetails = ({ item, children }: { item: OperationSummary; children: ReactNode }) => {
  const { t } = useTranslation();
  return (
    <>
      <WithdrawalAmount item={item} />
      {item.body && (
        <Box sx={{ ml: 's7', mt: 's6', mb: 'sN5' }}>
          <Typography appearance="microcopy-75-01" colorsLevel="neutralPrimary">
            {t('chatbot.homePage.chatMessages.from')}
          </Typography>
        </Box>
      )}
      {children}
      {item.information.map((row, index) => (
        // oxlint-disable-next-line react/no-array-index-key -- rows never change
        <InformationRow key={index} {...row} />
      ))}
      {item.alert && <Alert text={item.alert} />}
    </>
  );
};
