import { useFocusEffect } from '@react-navigation/native';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { PdfViewer } from '@vantor/core/pdf-viewer';
import { sharePdfFile } from '@vantor/core/phone';
import { withMultiApp } from '@vantor/core/screen-kit/brand';
import { ContainerWhiteGrow } from '@vantor/core/screen-kit/containers';
import { PDFLoadingSkeleton } from '@vantor/core/widgets/skeletons';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { ChatbotFirebaseActionEventsCreators, ChatbotFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { useChatbotNavigation } from '#navigation/useChatbotNavigation.ts';
import { selectHasNewTerms } from './selectHasNewTerms.ts';
import { useTermsAcceptance } from './useTermsAcceptance.ts';

const { termsAndConditions, termsAndConditionsPdf } = ChatbotFirebaseActionEventsCreators;
const drawLoader = () => <PDFLoadingSkeleton />;

interface CoreProps {
  /** Where there is no page to go back to. */
  onClose?: () => void;
  description?: string;
}

const ConditionsPdfPreviewPageCore = ({ onClose, description }: CoreProps) => {
  const { t } = useTranslation();
  const { goBack } = useChatbotNavigation();
  const { content, hasFailed, refetch, accept, isSubmitting } = useTermsAcceptance();
  useFocusEffect(useCallback(() => ChatbotFirebaseScreenEventsCreators.showTermsAndConditions(), []));

  const share = () => {
    termsAndConditionsPdf.clickDownload();
    sharePdfFile(t('chatbot.homePage.menu.buttons.termsAndServices'), content ?? '').catch((error: unknown) =>
      console.error('Chatbot: the terms were not shared', error),
    );
  };
  const acceptAndStart = () => {
    termsAndConditions.clickAcceptAndStart();
    void accept();
  };
  return (
    <ContainerWhiteGrow>
      <PdfViewer
        mode="full"
        type="action"
        title={t('chatbot.onboarding.conditionSlide2.headerTitle')}
        description={description}
        leftAction={<PdfViewer.BackAction onPress={onClose ?? goBack} />}
        rightAction={<PdfViewer.DownloadAction onPress={share} />}
        resource={content}
        isMissing={hasFailed}
        onRetry={refetch}
        renderLoader={drawLoader}
        disclaimer={t('chatbot.onboarding.conditionSlide2.acceptanceCriteria')}
        primaryAction={{
          label: t('chatbot.onboarding.conditionSlide2.buttonText'),
          onPress: acceptAndStart,
          disabled: isSubmitting,
        }}
      />
    </ContainerWhiteGrow>
  );
};

const ConditionsPdfPreviewPageTvq = () => <ConditionsPdfPreviewPageCore />;

/** For new terms it is the first page of the flow. */
const ConditionsPdfPreviewPageQx = () => {
  const { t } = useTranslation();
  const hasNewTerms = useSelector(selectHasNewTerms);
  const close = () => {
    termsAndConditions.clickClose();
    NativeBridgeNavigation.dismiss();
  };
  return (
    <ConditionsPdfPreviewPageCore
      onClose={hasNewTerms ? close : undefined}
      description={t(`chatbot.onboarding.conditionSlide2.${hasNewTerms ? 'readAndAcceptNewTerms' : 'readAndAccept'}`)}
    />
  );
};

/** The terms, and the button that accepts them. */
export const ConditionsPdfPreviewPage = withMultiApp({ tvq: ConditionsPdfPreviewPageTvq, qx: ConditionsPdfPreviewPageQx });
