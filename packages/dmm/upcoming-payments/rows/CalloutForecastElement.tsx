import type { BoxHandle, ElementSizeKey, IconForm } from '@component-factory/base';
import { Callout, useActionLabels } from '@component-factory/components';
import { Delete, NavClose } from '@component-factory/icons/aurelle';
import { Cancel, TrashClosed } from '@component-factory/icons/solenne';
import { useNavigation } from '@react-navigation/native';
import { createLook } from '@vantor/core/screen-kit';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { getIsForecastBeingExcluded } from '#state/payments/selectors.ts';
import { ExcludeForecastModal } from '../exclusion/ExcludeForecastModal.tsx';
import { ForecastElement } from './ForecastElement.tsx';
import type { PaymentProps } from './PaymentProps.ts';
import { useOpenPayment } from './useOpenPayment.ts';

const events = DmmFirebaseActionEventsCreators.widgetUpcomingPayments;

/** Milliseconds in which the callout leaves the screen. */
const PAUSE = 500;

interface Look {
  iconExclude: IconForm;
  iconClose: IconForm;
  iconSizeClose?: ElementSizeKey;
}

const useLook = createLook<Look>({
  tvq: { iconExclude: Delete.Outline, iconClose: NavClose.Outline },
  qx: { iconExclude: TrashClosed.Outline, iconClose: Cancel.Fill, iconSizeClose: 'xSmall' },
});

/** An estimated payment, which the customer can exclude. */
export const CalloutForecastElement = (payment: PaymentProps) => {
  const { item } = payment;
  const { t } = useTranslation();
  const labels = useActionLabels();
  const { iconExclude, iconClose, iconSizeClose } = useLook();
  const navigation = useNavigation();
  const openPayment = useOpenPayment(item);
  const isExcluding = useSelector(getIsForecastBeingExcluded);
  const anchor = useRef<BoxHandle>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [isAsking, setIsAsking] = useState(false);

  const open = () => {
    if (!navigation.isFocused()) return; // the payment's own page is on its way
    setIsOpen(true);
    events.callout();
  };
  const close = () => setIsOpen(false);
  const exclude = () => {
    close();
    setTimeout(() => {
      events.excludeUpcomingPayment();
      setIsAsking(navigation.isFocused()); // not over a page that was opened meanwhile
    }, PAUSE);
  };
  const openFromCopy = () => {
    close();
    openPayment();
  };
  return (
    <>
      <ForecastElement
        {...payment}
        reference={anchor}
        handlePress={openPayment}
        contextOps={{ label: `${labels.more}: ${item.description}`, handlePress: open }}
      />
      <Callout
        boxRef={anchor}
        visible={isOpen}
        items={[{ title: t('DMM.forecastElement.excludeForecast'), iconSource: iconExclude, disabled: isExcluding, onPress: exclude }]}
        highlightElement={
          <ForecastElement
            {...payment}
            handlePress={openFromCopy}
            contextOps={{ label: labels.close, handlePress: close, icon: { source: iconClose, size: iconSizeClose } }}
          />
        }
        onCloseRequest={close}
      />
      <ExcludeForecastModal payment={item} visible={isAsking} close={() => setIsAsking(false)} />
    </>
  );
};
