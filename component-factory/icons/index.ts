import * as AurelleIconSet from './aurelle/index.ts';
import * as SolenneIconSet from './solenne/index.ts';

export { AurelleIconSet, SolenneIconSet };
