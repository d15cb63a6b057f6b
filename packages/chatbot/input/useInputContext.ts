import { useSelector } from 'react-redux';
import { STTEnum } from '#enums/STTEnum.ts';
import { selectContextKeyboardSettings, selectContextStt, selectExitMessage } from '#state/selectors.ts';

/** How the customer can answer now: the question that is open may allow less than usual. */
export const useInputContext = () => {
  const keyboardSettings = useSelector(selectContextKeyboardSettings);
  const stt = useSelector(selectContextStt);
  const exitMessage = useSelector(selectExitMessage);
  const isContextMode = Boolean(keyboardSettings ?? stt ?? exitMessage);
  return { keyboardSettings, exitMessage, isContextMode, isVoiceAvailable: !isContextMode || stt === STTEnum.Enable };
};
