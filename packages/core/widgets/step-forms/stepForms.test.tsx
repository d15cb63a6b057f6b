import { inAurelle } from '@component-factory/components/testing';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode } from 'react';
import { Keyboard, Text } from 'react-native';
import { type FormItem, FormProvider, FormSubmitButton, ItemsForm, useFormContext } from './index.ts';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const step = (name: string, flags?: Partial<FormItem>): FormItem => ({
  header: <Text>{`${name} closed`}</Text>,
  content: <Text>{`${name} open`}</Text>,
  ...flags,
});
const STEPS = [step('Frequency'), step('Amount', { disable: true }), step('Date', { hidden: true, disable: true })];

type Operations = NonNullable<Parameters<Parameters<typeof useFormContext>[0]>[0]['formContext']>;
const draw = async (delayToChangeItem?: number, children?: ReactNode) => {
  let operations: Operations | undefined;
  const Driver = () => {
    operations = useFormContext(({ formContext }) => formContext);
    return null;
  };
  const wrapper = inAurelle;
  await render(
    <FormProvider itemsState={STEPS} delayToChangeItem={delayToChangeItem}>
      <Driver />
      <ItemsForm components={STEPS} />
      {children}
    </FormProvider>,
    { wrapper },
  );
  const drive = (order: (form: Operations) => void, milliseconds = 500) =>
    act(async () => {
      order(operations!);
      await jest.advanceTimersByTimeAsync(milliseconds);
    });
  return drive;
};
/** What a screen reader reads. */
const shown = () => screen.getAllByText(/open|closed/).map(({ children }) => children[0]);

test('a press opens a step and closes the one before; a disabled one takes none', async () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockClear();
  const drive = await draw();
  const press = async (name: string) => {
    await fireEvent.press(screen.getByText(name));
    await drive(() => undefined);
  };
  expect(shown()).toEqual(['Frequency open', 'Amount closed']);
  await press('Amount closed');
  expect(dismiss).not.toHaveBeenCalled();

  await drive((form) => form.setItemEnable({ indexItem: 1, enable: true }));
  await press('Amount closed');
  expect(shown()).toEqual(['Frequency closed', 'Amount open']);
  expect(dismiss).toHaveBeenCalledTimes(1);
});

test('a step that is changed to is shown and opened after the delay; one that is hidden while open leaves none open', async () => {
  const drive = await draw(300);
  await drive((form) => form.changeToItem({ indexItem: 2 }), 200);
  expect(shown()).toEqual(['Frequency open', 'Amount closed']);
  await drive(() => undefined, 1000);
  expect(shown()).toEqual(['Frequency closed', 'Amount closed', 'Date open']);
  await drive((form) => form.setItemShow({ indexItem: 2, show: false }));
  expect(shown()).toEqual(['Frequency closed', 'Amount closed']);
});

test('the button waits for the form, and hands over its latest answers', async () => {
  const onSubmit = jest.fn();
  const drive = await draw(undefined, <FormSubmitButton buttonConfirmTitle="Continue" onSubmit={onSubmit} />);
  const press = () => fireEvent.press(screen.getByTestId('nestra-deciderlater-submit-button'));
  await drive((form) => {
    form.updateFormData({ name: 'Amount', data: { value: 50, index: 1 } });
    form.updateFormData({ name: 'Amount', data: { value: 70 } });
    form.updateFormData({ name: 'Date', data: { date: '2026-01-02' } });
  });
  await press();
  await drive((form) => form.submitForm());
  await press();
  await drive((form) => form.unsubmitForm());
  await press();
  expect(onSubmit.mock.calls).toEqual([[{ Amount: { value: 70 }, Date: { date: '2026-01-02' } }]]);
});
