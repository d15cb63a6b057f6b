import { Box, type TypographyColorToken } from '@component-factory/base';
import { Button, ComposedElement, Typography } from '@component-factory/components';
import { Retry, WarningTriangle } from '@component-factory/icons/aurelle';
import { withMultiApp } from '@vantor/core/screen-kit';
import type { UnknownAction } from '@reduxjs/toolkit';
import { isEqual } from 'es-toolkit';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useStore } from 'react-redux';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { findRetryRequest } from './graphRequests.ts';

export interface GraphErrorContentProps {
  categoryId?: string;
  isLoading: boolean;
  hasError: boolean;
  /** In the second brand. */
  colorToken?: TypographyColorToken;
  children: ReactNode;
}

interface FailureProps {
  colorToken?: TypographyColorToken;
  /** Absent after the first try. */
  onRetry?: () => void;
}

const GRAPH = 'DMM.dashboard.detailsView.graph';
const BLOCK = { flexDirection: 'column', height: 280, alignItems: 'center', justifyContent: 'center' } as const;
const BLOCK_SPACE = { pt: 's6', ph: 's7' } as const;
const MESSAGE_SPACE = { mt: 's5', mb: 's6' } as const;

const FailureTvq = ({ onRetry }: FailureProps) => {
  const { t } = useTranslation();
  return (
    <Box styles={BLOCK} sx={BLOCK_SPACE}>
      <ComposedElement size="xSmall" icon={{ source: WarningTriangle.Outline, svgProps: { fill: 'color_01.200' } }} />
      <Typography appearance="body-75-04" colorToken="secondary-light" textAlign="center" sx={MESSAGE_SPACE}>
        {t(`${GRAPH}.notFound`)}
      </Typography>
      {onRetry ? (
        <Button size="small" appearance="outline" leftIcon={{ source: Retry.Outline }} onPress={onRetry}>
          {t(`${GRAPH}.tryAgain`)}
        </Button>
      ) : (
        <Typography appearance="body-75-02" colorToken="secondary-light" textAlign="center">
          {t('DMM.shared.graph.error.tryAgainLater')}
        </Typography>
      )}
    </Box>
  );
};

const FailureQx = ({ colorToken, onRetry }: FailureProps) => {
  const { t } = useTranslation();
  return (
    <Box styles={BLOCK} sx={BLOCK_SPACE}>
      <Typography colorToken={colorToken} textAlign="center" sx={MESSAGE_SPACE}>
        {t(`${GRAPH}.notFound`)}
      </Typography>
      {onRetry ? (
        <Box
          styles={{ borderWidth: 2, borderRadius: 24 }}
          sx={{ borderColor: 'color_01.500', pv: 's2', ph: 's5' }}
          accessibility={{ accessibilityRole: 'button' }}
          hitSlop={{ top: 8, bottom: 8 }}
          onPress={onRetry}
        >
          <Typography appearance="body-100-02">{t(`${GRAPH}.recharge`)}</Typography>
        </Box>
      ) : (
        <Typography colorToken={colorToken} textAlign="center">
          {t(`${GRAPH}.tryAgain`)}
        </Typography>
      )}
    </Box>
  );
};

const createContent = (Failure: typeof FailureQx) =>
  function GraphContent({ categoryId, isLoading, hasError, colorToken, children }: GraphErrorContentProps) {
    const dispatch = useDispatch();
    const store = useStore<DmmRootState>();
    const [retried, setRetried] = useState<UnknownAction>();
    if (!hasError || isLoading) return children;

    const request = findRetryRequest(store.getState(), categoryId);
    const retry = () => {
      setRetried(request);
      dispatch(request);
    };
    return <Failure colorToken={colorToken} onRetry={isEqual(request, retried) ? undefined : retry} />;
  };

const GraphErrorContentTvq = createContent(FailureTvq);
const GraphErrorContentQx = createContent(FailureQx);

/** Stands in for a chart that can't be drawn, and offers to try once more for what it lacks. */
export const GraphErrorContent = withMultiApp({ tvq: GraphErrorContentTvq, qx: GraphErrorContentQx });
