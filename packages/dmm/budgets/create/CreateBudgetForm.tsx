import { Box, type SpacingToken, type TypographyAppearance } from '@component-factory/base';
import { ComposableTypography, Typography } from '@component-factory/components';
import { ConfirmationOperation, ContainerWhiteGrow, createLook } from '@vantor/core/screen-kit';
import { selectNotificationSupported } from '@vantor/core/state';
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { FormWithFooter } from '../fields/FormWithFooter.tsx';
import { NotificationAlert } from '../fields/NotificationAlert.tsx';
import type { useCreateBudget } from './useCreateBudget.ts';

interface CreateBudgetFormProps extends Pick<ReturnType<typeof useCreateBudget>, 'isCreating' | 'notification'> {
  /** With "b" tags. */
  title: string;
  subtitle: string;
  spaceAfterTitle?: SpacingToken;
  button: string;
  /** There is something to create. */
  canCreate: boolean;
  onPressCreate: () => void;
  /** Told of the way back. */
  reportBack: () => void;
  children: ReactNode;
}

const useLook = createLook<Record<'titleAppearance' | 'titleAppearanceBold' | 'subtitleAppearance', TypographyAppearance>>({
  tvq: { titleAppearance: 'headline-75-04', titleAppearanceBold: 'headline-75-02', subtitleAppearance: 'body-100-02' },
  qx: { titleAppearance: 'subtitle-200-01', titleAppearanceBold: 'subtitle-200-01', subtitleAppearance: 'body-100-01' },
});

/** What the pages that create a budget have in common. */
export const CreateBudgetForm = ({ title, subtitle, spaceAfterTitle = 's4', notification, children, ...props }: CreateBudgetFormProps) => {
  const { goBack } = useDmmNavigation();
  const look = useLook();
  const hasNotifications = useSelector(selectNotificationSupported);
  const leave = () => {
    goBack();
    props.reportBack();
  };
  return (
    <ContainerWhiteGrow disableSafeAreaBottom>
      <HeaderBase iconLeft onPressLeft={leave} />
      <FormWithFooter
        button={{
          children: props.button,
          disabled: !props.canCreate,
          operationStatus: props.isCreating ? ConfirmationOperation.loading : undefined,
          onPress: props.onPressCreate,
        }}
      >
        <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pb: 's7', gap: 's7' }}>
          <Box styles={{ flexDirection: 'column' }} sx={{ gap: spaceAfterTitle }}>
            <ComposableTypography
              text={title}
              baseProps={{ accessibilityRole: 'header', appearance: look.titleAppearance }}
              tags={{ b: { appearance: look.titleAppearanceBold } }}
            />
            <Typography appearance={look.subtitleAppearance}>{subtitle}</Typography>
          </Box>
          {children}
          {hasNotifications && <NotificationAlert {...notification} />}
        </Box>
      </FormWithFooter>
    </ContainerWhiteGrow>
  );
};
