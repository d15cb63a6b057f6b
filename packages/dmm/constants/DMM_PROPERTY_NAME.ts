/** What the host's analytics know a customer by who has used the finance manager. */
export const DMM_PROPERTY_NAME = 'dmm_user';
