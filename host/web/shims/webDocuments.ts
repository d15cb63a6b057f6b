import { range } from 'es-toolkit';
import { createPdf } from '../../services/createPdf.ts';

const GROUPS = ['Contas', 'Cartões', 'Transferências', 'Crédito', 'Cheques', 'Títulos'];

const NOTE =
  'O preço é cobrado no fim do mês, na conta a que a operação pertence. Operações feitas na aplicação não têm custos até ao terceiro pedido de cada mês; as que um colega faz por si custam o dobro, a não ser que a aplicação esteja em manutenção.';

/** Sixty pages. */
const priceList = () =>
  range(0, GROUPS.length * 63).flatMap((index) => {
    const line = (index % 63) + 1;
    const price = (line * 0.35).toFixed(2).replace('.', ',');
    return [`${line}. ${GROUPS[Math.floor(index / 63)]}: cada operação custa ${price} €, a que acresce o imposto do selo.`, NOTE];
  });

const DOCUMENTS: Readonly<Record<string, () => string>> = {
  '/precario.pdf': () => createPdf(['Preçário', ...priceList()]),
  '/ficha.PDF': () =>
    createPdf(['Ficha de informação', 'Os depósitos estão garantidos até 100 000 € por pessoa.', 'A garantia paga em sete dias úteis.']),
  '/arquivo.pdf': () => btoa('%PDF-1.4\nthe rest was lost'),
};

/** A document that stands for one of the web's, in base64. */
export const documentOf = (address: string): string | undefined => DOCUMENTS[new URL(address).pathname]?.();
