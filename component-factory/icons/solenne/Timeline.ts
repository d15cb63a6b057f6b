import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/git-commit-bold.svg';
import { fitted } from '#artwork/transform.ts';

export const Timeline = createIcon('Timeline', 24, { fill: fitted(fill) });
