/*
 * Builds a vault form from date fields with different limits, a read-only selector and a masked
 * amount, inside a scroll container that minds the keyboard. On mount it requests the initial
 * operation data and sets the input mode. Each date field keeps its own date, so the fields do not
 * affect each other.
 */
import { Box } from '@component-factory/base';
import { InputField as DesignSystemInputField } from '@component-factory/components';
import { ReactNativeBridgeInputMode } from '@vantor/core/bridges';
import { ContinueButton, KeyboardAwareScrollContainer } from '@vantor/core/screen-kit';
import { DatePickerInputBlock, type DatePickerInputBlockProps, InputField } from '@vantor/nestra/fields';
import { NestraActions } from '@vantor/nestra/state';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';

/**
 * Built once for the module, so the amount field gets the same mask on each render.
 */
const AMOUNT = DesignSystemInputField.masks.CURRENCY_CUSTOM({ thousandsSeparator: '.', decimalScale: 2 });
const WORKING_DAYS = { disableDatesBefore: true, disableWeekends: true, disableHolidays: true };
/**
 * Months count from 0, so 5 is June: 15 June of last year at midnight UTC.
 */
const A_YEAR_AGO = new Date(Date.UTC(new Date().getFullYear() - 1, 5, 15));

/**
 * Owns the date that DatePickerInputBlock expects its parent to hold, hence updateDate is taken
 * out of the props. The activeDate passed in only seeds the state; changing it later has no
 * effect.
 */
const DateField = ({ activeDate, ...props }: Omit<DatePickerInputBlockProps, 'updateDate'>) => {
  const [date, setDate] = useState(activeDate);
  return <DatePickerInputBlock {...props} activeDate={date} updateDate={setDate} />;
};

/** A form as the vaults have them. The bank's holidays come with the customer's accounts. */
export const Page = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  // dispatch keeps its identity across renders, so typing in the form does not send the request
  // again.
  useEffect(() => {
    dispatch(NestraActions.getInitOperationRequest({}));
    void ReactNativeBridgeInputMode.setInputModeAsync('adjustPan'); // as in the vaults' flow
  }, [dispatch]);

  // The empty growing Box takes up the spare height and so pushes the amount and the button to the
  // bottom.
  return (
    <Box styles={{ height: '100%' }}>
      <KeyboardAwareScrollContainer>
        <Box styles={{ flexDirection: 'column', flexGrow: 1, gap: 16 }}>
          <DateField infoInput={{ type: 'inputTextBlock' }} lastDateOfGivenYear={14} disableDates={{ disableDatesBefore: true }} />
          <DateField
            infoInput={{ type: 'inputField', label: t('nestra.goals.editGoal.inputDatePicker') }}
            activeDate={A_YEAR_AGO}
            expiredDate={A_YEAR_AGO}
            lastDateOfGivenYear={14}
            disableDates={{ disableDatesBefore: true }}
          />
          <DateField
            infoInput={{ type: 'inputField', label: t('nestra.rules.schedulePlanFrequency.startOn') }}
            lastDateOfGivenYear={2}
            disableDates={WORKING_DAYS}
          />
          <InputField mode="selector" editable={false} label={t('nestra.frequency')} value={t('nestra.monthly')} />
          <Box styles={{ flexGrow: 1 }} />
          <InputField label={t('nestra.amount')} inputMode="decimal" maxLength={9} mask={AMOUNT} />
          <ContinueButton button={{}} />
        </Box>
      </KeyboardAwareScrollContainer>
    </Box>
  );
};
