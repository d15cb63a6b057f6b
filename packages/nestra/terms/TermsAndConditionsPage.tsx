import { useFocusEffect } from '@react-navigation/native';
import { PdfViewer } from '@vantor/core/pdf-viewer';
import { sharePdfFile } from '@vantor/core/phone';
import { BesideDialog, ContainerWhiteGrow } from '@vantor/core/screen-kit';
import { PDFLoadingSkeleton } from '@vantor/core/widgets';
import { useCallback, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { NestraFirebaseActionEventsCreators, NestraFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import { DocumentMoment } from '#enums/DocumentMoment.ts';
import { DocumentType } from '#enums/DocumentType.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import type { ModalDocumentsHandle } from './ModalDocuments.tsx';
import { TermsAuthenticationDrawer } from './TermsAuthenticationDrawer.tsx';
import { useAcceptance } from './useAcceptance.ts';
import { useChangeFloatingButtonVisibility } from './useChangeFloatingButtonVisibility.ts';
import { useSubscription } from './useSubscription.ts';
import { useTermsDocument } from './useTermsDocument.ts';

const { documents: events, termsAndConditionsAuth } = NestraFirebaseActionEventsCreators;
const drawLoader = () => <PDFLoadingSkeleton />;

/** The customer reads and accepts the terms, and with that gives the selected account its vaults. */
export const TermsAndConditionsPage = () => {
  const { t } = useTranslation();
  const { goBack } = useNestraNavigation();
  const accountId = useSelectedAccountId();
  const terms = { accountId, type: DocumentType.All, moment: DocumentMoment.ServiceSubscription };
  const { document, isMissing, refetch } = useTermsDocument(terms);
  const { accept, ensureAccepted } = useAcceptance(terms);
  const tellClosed = () => termsAndConditionsAuth.back();
  const { subscribe, isSubscribing } = useSubscription({ accountId, ensureAccepted, onSubscribed: tellClosed });
  const [isExplained, setIsExplained] = useState(false);
  const [isRead, setIsRead] = useState(false);
  const drawer = useRef<ModalDocumentsHandle>(null);
  useChangeFloatingButtonVisibility();
  useFocusEffect(useCallback(() => NestraFirebaseScreenEventsCreators.documents(), []));

  const leave = () => {
    events.assetClose();
    goBack();
  };
  const share = () => {
    sharePdfFile(t('nestra.onboarding.termsAndConditions.titleSharePdf'), document ?? '').catch((error: unknown) =>
      console.log('The terms were not shared', error),
    );
  };
  const start = () => {
    setIsExplained(true);
    events.okUnderstand();
  };
  const goOn = () => {
    events.acceptFin();
    void accept();
    drawer.current?.open();
  };
  return (
    <ContainerWhiteGrow>
      <BesideDialog style={{ flex: 1 }}>
        <PdfViewer
          mode="full"
          type="progress"
          lockButtonActionOnComplete
          title={t('nestra.onboarding.termsAndConditions.headerTitle')}
          subtitle={t('nestra.onboarding.termsAndConditions.title')}
          description={t('nestra.onboarding.termsAndConditions.subtitle')}
          leftAction={<PdfViewer.BackAction onPress={leave} />}
          rightAction={<PdfViewer.DownloadAction onPress={share} />}
          resource={document}
          renderLoader={drawLoader}
          isMissing={isMissing}
          onRetry={refetch}
          overlay={{
            popout: true,
            visible: !isExplained && !isMissing,
            text: t('nestra.onboarding.termsAndConditions.overlay.text'),
            label: t('nestra.onboarding.termsAndConditions.overlay.button'),
            onPress: start,
          }}
          onComplete={() => setIsRead(true)}
          disclaimer={t(`nestra.onboarding.termsAndConditions.confirmation.${isRead ? 'information' : 'progressTitle'}`)}
          action={{ label: t('nestra.onboarding.termsAndConditions.confirmation.continue'), onPress: goOn, disabled: isSubscribing }}
        />
      </BesideDialog>
      <TermsAuthenticationDrawer ref={drawer} onValidate={subscribe} onClose={tellClosed} />
    </ContainerWhiteGrow>
  );
};
