import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/book-fill.svg';

export const Book = createIcon('Book', 24, { fill });
