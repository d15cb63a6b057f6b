import { TwoChoices } from '../two-choices/TwoChoices.tsx';

interface ScopeChooserProps {
  title: string;
  /** They may hold "b" tags. */
  paragraphs: string[];
  currentCycleLabel: string;
  allHistoryLabel: string;
  onCurrentCycle: () => void;
  onPreviousCycles: () => void;
}

/** Asks whether a change holds from the current cycle on or for the whole history. */
export const ScopeChooser = ({ title, paragraphs, ...choices }: ScopeChooserProps) => (
  <TwoChoices
    title={title}
    paragraphs={paragraphs}
    primary={{ label: choices.currentCycleLabel, onPress: choices.onCurrentCycle }}
    secondary={{ label: choices.allHistoryLabel, onPress: choices.onPreviousCycles, appearance: 'ghost' }}
  />
);
