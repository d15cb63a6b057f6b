import type { IconForm } from '@component-factory/base';
import { useActionLabels } from '@component-factory/components';
import { Balloon, Check, Config, Lock } from '@component-factory/icons/aurelle';
import { MobileArrowBack, MobileCancel, RTick } from '@component-factory/icons/solenne';
import { withMultiApp } from '@vantor/core/screen-kit/brand';
import { useTranslation } from 'react-i18next';
import { ConditionsSummaryPageCore } from './ConditionsSummaryPageCore.tsx';

const NOTICES = ['privacyAndHistory', 'processingMessages', 'voiceTranscribing', 'assistanceConfirmation'] as const;

const useNotices = (...icons: readonly IconForm[]) => {
  const { t } = useTranslation();
  return NOTICES.map((name, index) => ({
    text: t(`chatbot.onboarding.conditionSlide1.notices.${name}`),
    icon: icons[index % icons.length]!,
  }));
};

const ConditionsSummaryPageTvq = () => (
  <ConditionsSummaryPageCore bulletProps={useNotices(Lock.Outline, Balloon.Outline, Config.Outline, Check.Outline)} />
);

const ConditionsSummaryPageQx = () => {
  const { back, close } = useActionLabels();
  return (
    <ConditionsSummaryPageCore
      bulletProps={useNotices(RTick.Outline)}
      startContent={{ type: 'svg', content: { source: MobileArrowBack.Fill }, accessibility: { accessibilityLabel: back } }}
      endContent={{ type: 'svg', content: { source: MobileCancel.Fill }, accessibility: { accessibilityLabel: close } }}
    />
  );
};

/** What using the assistant means, before its terms. */
export const ConditionsSummaryPage = withMultiApp({ tvq: ConditionsSummaryPageTvq, qx: ConditionsSummaryPageQx });
