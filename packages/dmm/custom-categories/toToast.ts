import { toToastLabels } from '#commands/toastLabels.ts';
import type { FormTexts } from './CategoryForm.tsx';

/** Tells what has become of a saved category. */
export const toToast = (form: FormTexts) =>
  toToastLabels(`DMM.customCategories.${form}.toast.success`, `DMM.customCategories.${form}.toast.error`);
