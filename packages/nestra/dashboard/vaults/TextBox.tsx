import { Box, useCurrencyFormatter } from '@component-factory/base';
import { Animation, ComposedElement, Link, TextBlock, Typography } from '@component-factory/components';
import { NavRight } from '@component-factory/icons/aurelle';
import { withMultiApp } from '@vantor/core/screen-kit';
import { SkeletonLight } from '@vantor/core/widgets/skeletons';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import type { Vault } from '#records/types.ts';
import { isUnconfigured } from './isUnconfigured.ts';

export interface TextBoxProps {
  vault: Vault;
  /** Its balance is hidden. */
  privacy: boolean;
  /** Begins the setup of an emergency fund, as the tile itself does. */
  onStart?: () => void;
}

const FADING = 600;

const Balance = ({ vault, privacy, children }: TextBoxProps & { children: ReactNode }) => (
  <Animation generic={{ opacity: { value: privacy ? 0 : 1, duration: FADING } }}>
    <Box aria-hidden={privacy}>{vault.renewal === 'late' ? <SkeletonLight width={72} height={20} borderRadius={8} /> : children}</Box>
  </Animation>
);

type StartLinkProps = Pick<TextBoxProps, 'onStart'>;

const StartLinkTvq = ({ onStart }: StartLinkProps) => (
  <Link size="medium" middleContent={useTranslation().t('nestra.dashboard.startLink')} endContent={NavRight.Fill} onPress={onStart} />
);

/** As light as the other texts on the picture, where the brand's links can't be read. */
const StartLinkQx = ({ onStart }: StartLinkProps) => (
  <Box styles={{ alignItems: 'center' }} sx={{ gap: 's4' }} onPress={onStart} accessibility={{ accessibilityRole: 'link' }}>
    <Typography appearance="body-100-02" colorToken="primary-dark">
      {useTranslation().t('nestra.dashboard.startLink')}
    </Typography>
    <ComposedElement size="xxSmall" icon={{ source: NavRight.Fill }} fill="color_01.50" />
  </Box>
);

/** Below the picture. */
const TextBoxTvq = ({ vault, privacy, onStart }: TextBoxProps) => {
  const { t } = useTranslation();
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ p: 's5' }}>
      <Typography appearance="body-100-02" textAlign="left">
        {vault.name}
      </Typography>
      {isUnconfigured(vault) ? (
        <StartLinkTvq onStart={onStart} />
      ) : (
        <Balance vault={vault} privacy={privacy}>
          <TextBlock
            content={{
              type: 'values',
              size: 'xxSmall',
              floatValue: vault.balance,
              signed: vault.balance < 0,
              suffix: t('nestra.currency'),
            }}
          />
        </Balance>
      )}
    </Box>
  );
};

/** On the picture. */
const TextBoxQx = ({ vault, privacy, onStart }: TextBoxProps) => {
  const format = useCurrencyFormatter();
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's5', pb: 's5' }}>
      <Typography appearance="body-100-01" colorToken="primary-dark" numberOfLines={2}>
        {vault.name}
      </Typography>
      {isUnconfigured(vault) ? (
        <StartLinkQx onStart={onStart} />
      ) : (
        <Balance vault={vault} privacy={privacy}>
          {!privacy && (
            <Typography appearance="body-200-03" colorToken="primary-dark">
              {format(vault.balance)}
            </Typography>
          )}
        </Balance>
      )}
    </Box>
  );
};

/** A vault's name, with what it holds. */
export const TextBox = withMultiApp({ tvq: TextBoxTvq, qx: TextBoxQx });
