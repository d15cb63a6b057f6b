import { Box, useSafeAreaInsets } from '@component-factory/base';
import type { DrawerHandle } from '@vantor/core/screen-kit';
import { isDateBeforeToday } from '@vantor/core/utilities';
import { OverlayScreen, type OverlayScreenHandle } from '@vantor/core/widgets/expandable-drawer';
import { type FormItem, FormProvider, FormSubmitButton, ItemsForm, useFormStylesheet } from '@vantor/core/widgets/step-forms';
import { type RefObject, useRef } from 'react';
import { View } from 'react-native';
import { NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import { useFundsQuestion } from '#rules/useFundsQuestion.ts';
import { DecideLaterPersonalizationDrawer } from './DecideLaterPersonalizationDrawer.tsx';
import { STEPS, usePutAside } from './usePutAside.ts';

interface DecideLaterFormOverlayProps {
  refForm: RefObject<OverlayScreenHandle | null>;
  components: readonly FormItem[];
  headerTitle: string;
  buttonConfirmTitle: string;
  onPressConfirm: () => void;
}

/** Milliseconds in which the customer sees the answer before the next step opens. */
const STEP_DELAY = 300;

interface SubmitButtonProps {
  title: string;
  /** The customer is content with the answers, and with what the account holds. */
  goOn: () => void;
}

const SubmitButton = ({ title, goOn }: SubmitButtonProps) => {
  const { form, amount, date } = usePutAside();
  const askForFunds = useFundsQuestion();
  const askForDate = () => {
    form.updateFormData({ name: 'Date', data: {} });
    form.unsubmitForm();
    form.changeToItem({ indexItem: STEPS.date });
  };
  const submit = () => {
    if (date && isDateBeforeToday(date)) return askForDate(); // it was chosen on another day
    NestraFirebaseActionEventsCreators.decideLaterDate.continue();
    askForFunds(amount, goOn);
  };
  return <FormSubmitButton buttonConfirmTitle={title} onSubmit={submit} />;
};

/** The form over its page, and the drawer that follows it. */
export const DecideLaterFormOverlay = ({
  refForm,
  components,
  headerTitle,
  buttonConfirmTitle,
  onPressConfirm,
}: DecideLaterFormOverlayProps) => {
  const { bottom } = useSafeAreaInsets();
  const { container } = useFormStylesheet();
  const drawer = useRef<DrawerHandle>(null);
  return (
    <FormProvider itemsState={components} delayToChangeItem={STEP_DELAY}>
      <OverlayScreen ref={refForm} safeArea headerTitle={headerTitle}>
        <View style={{ flexGrow: 1, paddingBottom: bottom }}>
          <Box styles={container}>
            <ItemsForm components={components} />
            <SubmitButton title={buttonConfirmTitle} goOn={() => drawer.current?.show()} />
          </Box>
        </View>
      </OverlayScreen>
      <DecideLaterPersonalizationDrawer ref={drawer} onClose={onPressConfirm} />
    </FormProvider>
  );
};
