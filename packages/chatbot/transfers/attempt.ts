import { describeFailure } from '@vantor/core/effects';

/** Goes on without what can't be found, and tells the console why. */
export const attempt = async <Found>(name: string, find: () => Promise<Found>): Promise<Found | undefined> => {
  try {
    return await find();
  } catch (error) {
    console.log(`Error in function ${name}: `, describeFailure(error));
    return undefined;
  }
};
