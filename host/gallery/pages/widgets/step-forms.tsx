import { Box } from '@component-factory/base';
import { Chip, InputField, Typography } from '@component-factory/components';
import { type FormItem, FormProvider, FormSubmitButton, ItemsForm, useFormContext, useFormStylesheet } from '@vantor/core/widgets';
import { type ReactNode, useState } from 'react';

const FREQUENCIES = ['Weekly', 'Monthly', 'Once only'];
const DAYS = ['Today', 'Tomorrow', 'Next week'];

const Step = ({ title, height, children }: { title: string; height: number; children?: ReactNode }) => (
  <Box styles={{ flexDirection: 'column', height, padding: 16, gap: 16 }}>
    <Typography appearance="body-100-04">{title}</Typography>
    {children}
  </Box>
);

const StepHeader = ({ title, name }: { title: string; name: string }) => {
  const value = useFormContext(({ state }) => state?.formData[name]?.value);
  return (
    <Box styles={{ justifyContent: 'space-between', alignItems: 'center', padding: '0 16px', height: 65 }}>
      <Typography appearance="body-100-04">{title}</Typography>
      <Typography>{value}</Typography>
    </Box>
  );
};

const Choice = ({ options, name, onChoose }: { options: readonly string[]; name: string; onChoose: (value: string) => void }) => {
  const chosen = useFormContext(({ state }) => state?.formData[name]?.value);
  const form = useFormContext(({ formContext }) => formContext);
  const choose = (value: string) => {
    form?.updateFormData({ name, data: { value } });
    onChoose(value);
  };
  return (
    <Box styles={{ gap: 8, flexWrap: 'wrap' }}>
      {options.map((option) => (
        <Chip key={option} label={option} size="small" selected={option === chosen} onPress={() => choose(option)} />
      ))}
    </Box>
  );
};

const Frequency = () => {
  const form = useFormContext(({ formContext }) => formContext);
  const next = (value: string) => {
    form?.changeToItem({ indexItem: 1 });
    form?.setItemShow({ indexItem: 2, show: value !== 'Once only' });
  };
  return (
    <Step title="How often?" height={168}>
      <Choice name="Frequency" options={FREQUENCIES} onChoose={next} />
    </Step>
  );
};

const Amount = () => {
  const form = useFormContext(({ formContext }) => formContext);
  const isOnce = useFormContext(({ state }) => state?.formData.Frequency?.value === 'Once only');
  const take = (value: string) => {
    form?.updateFormData({ name: 'Amount', data: { value } });
    if (!value) form?.unsubmitForm();
    else if (isOnce) form?.submitForm();
    else form?.setItemEnable({ indexItem: 2, enable: true });
  };
  return (
    <Step title="How much?" height={250}>
      <InputField label="Amount" onChange={take} />
    </Step>
  );
};

const Start = () => {
  const form = useFormContext(({ formContext }) => formContext);
  return (
    <Step title="When to start?" height={300}>
      <Choice name="Date" options={DAYS} onChoose={() => form?.submitForm()} />
    </Step>
  );
};

const STEPS: readonly FormItem[] = [
  { header: <StepHeader title="Frequency" name="Frequency" />, content: <Frequency /> },
  { header: <StepHeader title="Amount" name="Amount" />, content: <Amount />, disable: true },
  { header: <StepHeader title="Starts" name="Date" />, content: <Start />, hidden: true, disable: true },
];

export const Page = () => {
  const [sent, send] = useState('');
  return (
    <FormProvider itemsState={STEPS} delayToChangeItem={300}>
      <Box sx={{ bg: 'color_01.80' }} styles={useFormStylesheet().container} style={{ minHeight: 700 }}>
        <ItemsForm components={STEPS} />
        <Typography>{sent}</Typography>
        <FormSubmitButton buttonConfirmTitle="Continue" onSubmit={(answers) => send(JSON.stringify(answers))} />
      </Box>
    </FormProvider>
  );
};
