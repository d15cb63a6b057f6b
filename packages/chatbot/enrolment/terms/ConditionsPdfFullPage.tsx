import { useFocusEffect } from '@react-navigation/native';
import { useFetchOnDependencyUpdate } from '@vantor/core/loading';
import { ContainerWhiteGrow } from '@vantor/core/screen-kit/containers';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { ChatbotFirebaseActionEventsCreators, ChatbotFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { ChatPdfPage } from '#documents/ChatPdfPage.tsx';
import type { ChatbotPaths } from '#navigation/ChatbotPaths.ts';
import { useChatbotNavigation } from '#navigation/useChatbotNavigation.ts';
import { useChatbotRoute } from '#navigation/useChatbotRoute.ts';
import { CBService } from '#service/CBService.ts';

/** The terms to read, or the document that the page is opened with. */
export const ConditionsPdfFullPage = () => {
  const { t } = useTranslation();
  const { goBack } = useChatbotNavigation();
  const pdfContent = useChatbotRoute<typeof ChatbotPaths.CHATBOT_CONDITIONS_PDF_FULL>().params?.pdfContent;
  const load = async () => pdfContent ?? (await CBService.getTermsAndConditionsDocument()).content;
  const { data, error, isLoading, refetch } = useFetchOnDependencyUpdate(load, pdfContent);
  useFocusEffect(useCallback(() => ChatbotFirebaseScreenEventsCreators.showTermsAndConditionsPdf(), []));
  return (
    <ContainerWhiteGrow>
      <ChatPdfPage
        filename={t('chatbot.homePage.menu.buttons.termsAndServices')}
        pdfContent={isLoading ? undefined : data}
        isMissing={error !== undefined}
        onRetry={refetch}
        goBack={goBack}
        onClickSharePdf={ChatbotFirebaseActionEventsCreators.termsAndConditionsPdf.clickDownload}
      />
    </ContainerWhiteGrow>
  );
};
