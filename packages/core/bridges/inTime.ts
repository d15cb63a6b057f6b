import { withTimeout } from 'es-toolkit';

/** The host's answer, or a failure when it doesn't come. Only what a customer has to answer may take as long as it likes. */
export const inTime = <Answer>(answer: Answer | Promise<Answer>, limit = 5000): Promise<Answer> => withTimeout(async () => answer, limit);
