import * as components from './components/index.ts';
import * as core from './core/index.ts';
import * as hooks from './hooks/index.ts';
import * as presets from './presets/index.ts';
import * as utils from './utils/index.ts';
import * as views from './views/index.ts';

/** The calendar and all that it is made of. */
export const CalendarV3 = { core, hooks, components, utils, views, presets };
