import type { IconForm } from '@component-factory/base';
import { IconButton } from '@component-factory/components';
import { Show } from '@component-factory/icons/aurelle';
import { View } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { DMMActions } from '#state/actions.ts';
import { selectDmmPrivacyMode } from '#state/base/selectors.ts';

/** Milliseconds. */
const SHOWN_FOR = 5000;

const useIcon = createLook<IconForm>({ tvq: Show.Outline, qx: View.Outline });

/** Shows the hidden amounts of all pages for a while; it is there only while they are hidden. */
export const PrivacyEye = () => {
  const icon = useIcon();
  const { t } = useTranslation();
  const dispatch = useDispatch();
  if (!useSelector(selectDmmPrivacyMode)) return null;

  const reveal = () => {
    dispatch(DMMActions.base.updateLocalPrivacyMode(false));
    setTimeout(() => dispatch(DMMActions.base.updateLocalPrivacyMode(true)), SHOWN_FOR); // also when the page has gone by then
  };
  return (
    <IconButton
      size="large"
      appearance="primary-400"
      iconSource={icon}
      onPress={reveal}
      accessibility={{ accessibilityLabel: t('DMM.privacyMode.reveal') }}
    />
  );
};
