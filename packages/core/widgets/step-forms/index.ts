export { ExpandableItem } from './ExpandableItem.tsx';
export { FormProvider, useFormContext } from './FormProvider.tsx';
export type { FormAnswer, FormItem, FormState } from './formReducer.ts';
export { FormSubmitButton } from './FormSubmitButton.tsx';
export { ItemsForm } from './ItemsForm.tsx';
export { useFormStylesheet } from './useFormStylesheet.ts';
