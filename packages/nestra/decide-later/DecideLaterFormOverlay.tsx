import { Box, useSafeAreaInsets } from '@component-factory/base';
import type { DrawerHandle } from '@vantor/core/screen-kit';
import { OverlayScreen, type OverlayScreenHandle } from '@vantor/core/widgets/expandable-drawer';
import { type FormItem, FormProvider, FormSubmitButton, ItemsForm, useFormStylesheet } from '@vantor/core/widgets/step-forms';
import { type RefObject, useRef } from 'react';
import { View } from 'react-native';
import { NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import { DecideLaterPersonalizationDrawer } from './DecideLaterPersonalizationDrawer.tsx';

interface DecideLaterFormOverlayProps {
  refForm: RefObject<OverlayScreenHandle | null>;
  components: readonly FormItem[];
  headerTitle: string;
  buttonConfirmTitle: string;
  onPressConfirm: () => void;
}

/** Milliseconds in which the customer sees the answer before the next step opens. */
const STEP_DELAY = 300;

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
  const submit = () => {
    NestraFirebaseActionEventsCreators.decideLaterDate.continue();
    drawer.current?.show();
  };
  return (
    <FormProvider itemsState={components} delayToChangeItem={STEP_DELAY}>
      <OverlayScreen ref={refForm} safeArea headerTitle={headerTitle}>
        <View style={{ flexGrow: 1, paddingBottom: bottom }}>
          <Box styles={container}>
            <ItemsForm components={components} />
            <FormSubmitButton buttonConfirmTitle={buttonConfirmTitle} onSubmit={submit} />
          </Box>
        </View>
      </OverlayScreen>
      <DecideLaterPersonalizationDrawer ref={drawer} onClose={onPressConfirm} />
    </FormProvider>
  );
};
