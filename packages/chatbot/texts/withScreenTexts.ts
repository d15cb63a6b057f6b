/** The assistant speaks Portuguese only; core's screens share its keys and speak both languages. */
export const withScreenTexts = <Texts extends object, Shared extends object>(texts: Texts, shared: { pt: Shared; en: Shared }) => ({
  pt: { ...texts, ...shared.pt },
  en: { ...texts, ...shared.en },
});
