// On a phone's width the links stand in a row above the page.
export const galleryStyles = `
.gallery { display: flex; flex: 1; height: 100%; min-width: 0 }
.gallery nav { width: 170px; flex: none; overflow: auto; padding: 12px; background: #111827; color: #d1d5db; font-size: 13px; box-sizing: border-box }
.gallery nav a { display: block; color: inherit; text-decoration: none; padding: 3px 8px; border-radius: 6px }
.gallery nav a::first-letter, .gallery nav h2::first-letter { text-transform: uppercase }
.gallery nav a[aria-current=true] { background: #374151; color: #fff }
.gallery nav h2 { font-size: 12px; margin: 12px 8px 3px; color: #9ca3af }
.gallery .stage { position: relative; flex: 1; overflow: auto; padding: 24px; box-sizing: border-box; height: 100% }
@media (max-width: 700px) {
  .gallery { flex-direction: column }
  .gallery nav, .gallery nav section { display: flex; align-items: center; white-space: nowrap }
  .gallery nav { width: 100%; padding: 8px }
  .gallery nav h2 { margin: 0 4px 0 16px }
  .gallery .stage { padding: 16px }
}
`;
