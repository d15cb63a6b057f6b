import { createIcon } from '@component-factory/base/icon';
import tagSimple from '@phosphor-icons/core/assets/light/tag-simple-light.svg';
import x from '@phosphor-icons/core/assets/bold/x-bold.svg';
import { scaled } from '#artwork/transform.ts';

export const TagCut = createIcon('TagCut', 24, { outline: tagSimple + scaled(x, 0.45, 11, 12) });
