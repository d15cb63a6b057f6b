import { type IconForm, useSafeAreaInsets } from '@component-factory/base';
import { ComposedElement, NavigationList, Typography } from '@component-factory/components';
import { Call, Faqs, NavRight } from '@component-factory/icons/aurelle';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { Drawer, type DrawerHandle } from '@vantor/core/screen-kit';
import type { RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import { useAfterClosing } from '#components/useAfterClosing.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';

const DELAY = 150;
const CENTRED = { alignItems: 'center' } as const;

const callBank = () => {
  NativeBridgeNavigation.goToContactsPage().catch(() => undefined); // told on the console already
};

/** Where questions are answered: by the flow itself, or by the bank. */
export const HelpDrawer = ({ refDrawer }: { refDrawer: RefObject<DrawerHandle | null> }) => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { navigate, canOpen } = useNestraNavigation();
  const { choose, onCloseEnd } = useAfterClosing(DELAY);
  const title = t('nestra.onboarding.helpDrawer.title');

  const row = (text: string, icon: IconForm, goOn: () => void) => ({
    startContent: { containerProps: CENTRED, content: <ComposedElement size="xSmall" icon={{ source: icon }} fill="color_02.100" /> },
    middleContent: { content: <Typography appearance="body-100-04">{text}</Typography> },
    endContent: { content: <ComposedElement size="small" icon={{ source: NavRight.Fill }} fill="color_01.500" /> },
    onPress: () => {
      choose(goOn);
      refDrawer.current?.hide();
    },
  });
  const answers = row(t('nestra.onboarding.helpDrawer.1'), Faqs.Outline, () => navigate(NestraPaths.NESTRA_FAQS));
  const contacts = row(t('nestra.onboarding.helpDrawer.2'), Call.Outline, callBank);
  return (
    <Drawer ref={refDrawer} bottomSafeArea={bottom + 24} dialog={{ label: title }} onCloseEnd={onCloseEnd}>
      <Typography appearance="subtitle-100-04" sx={{ mh: 's7', mb: 's4' }}>
        {title}
      </Typography>
      <NavigationList divider items={canOpen(NestraPaths.NESTRA_FAQS) ? [answers, contacts] : [contacts]} />
    </Drawer>
  );
};
