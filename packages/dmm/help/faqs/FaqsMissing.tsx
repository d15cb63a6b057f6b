import { type AlertType, Box, type TypographyAppearance } from '@component-factory/base';
import { Alert } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { SkeletonLight } from '@vantor/core/widgets/skeletons';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { RequestState } from '#constants/RequestState.ts';
import { selectFaqsEntireState } from '#state/faqs/selectors.ts';

const useLook = createLook<{ type: AlertType; bold: TypographyAppearance }>({
  tvq: { type: 'warning', bold: 'body-100-04' },
  qx: { type: 'info', bold: 'body-100-02' },
});

/** Stands in place of the questions until they come, and when there are none. */
export const FaqsMissing = () => {
  const { t } = useTranslation();
  const { type, bold } = useLook();
  const { requestState } = useSelector(selectFaqsEntireState);
  const isComing = requestState === RequestState.LOADING || requestState === RequestState.IDLE;
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ mh: 's7', gap: 's7' }}>
      {isComing ? (
        (['80%', '60%', '70%'] as const).map((width) => <SkeletonLight key={width} width={width} height={16} borderRadius={8} />)
      ) : (
        <Alert type={type}>
          <Alert.Description text={t('DMM.faqs.alert')} tags={{ b: { appearance: bold } }} />
        </Alert>
      )}
    </Box>
  );
};
