import { LinearTransition } from 'react-native-reanimated';

/** How the conversation makes room for the controls below it. */
export const RESIZING: typeof LinearTransition | undefined = LinearTransition;
