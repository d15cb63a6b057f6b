import { IconButton, type IconButtonProps } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { DMMActions } from '#state/actions.ts';
import { selectDmmPrivacyMode } from '#state/base/selectors.ts';

/** Milliseconds. */
const SHOWN_FOR = 5000;

/** Shows the hidden amounts of all pages for a while; it is there only while they are hidden. */
export const PrivacyEye = (props: Pick<IconButtonProps, 'iconSource' | 'appearance' | 'size'>) => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  if (!useSelector(selectDmmPrivacyMode)) return null;

  const reveal = () => {
    dispatch(DMMActions.base.updateLocalPrivacyMode(false));
    setTimeout(() => dispatch(DMMActions.base.updateLocalPrivacyMode(true)), SHOWN_FOR); // also when the page has gone by then
  };
  return <IconButton {...props} onPress={reveal} accessibility={{ accessibilityLabel: t('DMM.privacyMode.reveal') }} />;
};
