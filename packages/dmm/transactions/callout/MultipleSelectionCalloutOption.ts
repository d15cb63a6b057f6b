import type { IconForm } from '@component-factory/base';

/** An action for one transaction or for several. */
export interface MultipleSelectionCalloutOption {
  /** Translated. */
  title: string;
  iconSource: IconForm;
  onPress: () => void;
}
