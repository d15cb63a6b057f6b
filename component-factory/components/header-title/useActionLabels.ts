/*
 * Supplies the wording that assistive technology speaks, in Portuguese or English. The hook asks
 * the theme on each call and picks a whole table by the prefix of the default locale, so a change
 * of theme changes the words at the next draw. A locale such as "en-GB" gives English, while "fr"
 * or an absent theme falls back to Portuguese.
 */
import { useTheme } from '@component-factory/base';

/**
 * Both tables need the same keys: the hook returns one or the other, and TypeScript lets callers
 * read only what both have.
 */
const LABELS = {
  pt: {
    back: 'Voltar',
    forward: 'Avançar',
    more: 'Mais opções',
    close: 'Fechar',
    clear: 'Limpar',
    loading: 'A carregar',
    progress: 'Progresso',
    info: 'Mais informações',
    hiddenAmount: 'Valor oculto',
    unknownAmount: 'Valor desconhecido',
    move: 'Mover',
    page: 'Página',
    firstPage: 'Primeira página',
    prevPage: 'Página anterior',
    nextPage: 'Página seguinte',
    lastPage: 'Última página',
    prevMatch: 'Resultado anterior',
    nextMatch: 'Resultado seguinte',
  },
  en: {
    back: 'Back',
    forward: 'Forward',
    more: 'More options',
    close: 'Close',
    clear: 'Clear',
    loading: 'Loading',
    progress: 'Progress',
    info: 'More information',
    hiddenAmount: 'Amount hidden',
    unknownAmount: 'Unknown amount',
    move: 'Move',
    page: 'Page',
    firstPage: 'First page',
    prevPage: 'Previous page',
    nextPage: 'Next page',
    lastPage: 'Last page',
    prevMatch: 'Previous match',
    nextMatch: 'Next match',
  },
};

/** What a screen reader calls icons and animations that stand without a text. */
export const useActionLabels = () => LABELS[useTheme()?.locale.default.startsWith('en') ? 'en' : 'pt'];
