import type { ParamListBase } from '@react-navigation/native';
import { noop } from 'es-toolkit';
import type { FlowNavigation } from './FlowNavigation.ts';

/** For pages that are only shown: everything is offered, and nothing opens. */
export const inertNavigation: FlowNavigation<ParamListBase> = {
  navigate: noop,
  push: noop,
  openAboveDashboard: noop,
  openSeries: noop,
  openAlone: noop,
  replace: noop,
  goBack: noop,
  pop: noop,
  canOpen: () => true,
};
