import { mapValues } from 'es-toolkit';
import type { AvailableLanguages } from './AvailableLanguages.ts';

type Text = string | readonly (string | Readonly<Record<string, string>>)[];
type Translated = Readonly<Record<AvailableLanguages, Text>>;

/** Texts as they are written: each with its languages side by side. */
export type Texts<Leaf = Translated> = { readonly [key: string]: Leaf | Texts<Leaf> };

/** What a second brand adds or words differently; it may do so in one language only. */
type Overlay = Texts<Partial<Translated>>;

type InOneLanguage<Node> = Node extends { pt: infer Value } | { en: infer Value }
  ? Value
  : { [Key in keyof Node]: InOneLanguage<Node[Key]> };

const inLanguage = (texts: Overlay, language: AvailableLanguages): unknown =>
  'pt' in texts || 'en' in texts ? texts[language] : mapValues(texts, (node) => inLanguage(node as Overlay, language));

/** The same texts as translation libraries take them: a whole tree for each language. */
export const toCatalogues = <Written extends Overlay>(texts: Written) =>
  ({ pt: inLanguage(texts, 'pt'), en: inLanguage(texts, 'en') }) as Record<AvailableLanguages, InOneLanguage<Written>>;
