const PAGES: Readonly<Record<string, string>> = {
  '/': 'Início',
  '/agencias': 'Agências',
  '/ajuda': 'Ajuda',
};

const STYLE = 'body { margin: 24px; font: 16px system-ui; color: #1f2937 } a { display: block; padding: 12px 0 }';

export const titleOf = (address: string): string => PAGES[new URL(address).pathname] ?? 'Página';

/** Stands for any page of the web. Its links are told to whoever shows it. */
export const pageOf = (address: string): string => {
  const { host, origin } = new URL(address);
  const links = [...Object.keys(PAGES).map((path) => origin + path), `http://${host}/ajuda`, 'tel:+351210000000'];
  return `<html lang="pt"><title>${titleOf(address)}</title><style>${STYLE}</style>
<h1>${titleOf(address)}</h1><p>${host}</p>
${links.map((link) => `<a href="${link}">${link}</a>`).join('')}
<script>addEventListener('click', (event) => {
  event.preventDefault();
  if (event.target.href) parent.postMessage({ followed: event.target.href }, '*');
});</script>`;
};
