import { additionalPropsSchema } from '@vantor/core/flow';
import { AuthenticatorBioType, userInfoSchema } from '@vantor/core/state';
import { given } from '@vantor/core/utilities';
import * as v from 'valibot';

const flag = given(v.boolean());

const launchSchema = v.object({
  /** A code of `NativeAppFlow`. */
  flow: given(v.string()),
  userInfo: given(userInfoSchema),
  isPrivate: flag,
  AuthType: given(v.enum(AuthenticatorBioType)),
  additionalProps: given(additionalPropsSchema),
  isBottomBarHidden: flag,
  isNotificationSupported: flag,
});

/** How the host opens the module. */
export type NativeLaunchProps = v.InferOutput<typeof launchSchema>;

/** The launch as far as it makes sense; what doesn't counts as left out. */
export const readLaunch = (properties: object): NativeLaunchProps => v.parse(launchSchema, properties);
