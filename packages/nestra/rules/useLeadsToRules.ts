import { createLook } from '@vantor/core/screen-kit';

/** Whether a customer who has made or changed a rule comes to the vault's rules, and not to the vault. */
export const useLeadsToRules = createLook({ tvq: false, qx: true });
