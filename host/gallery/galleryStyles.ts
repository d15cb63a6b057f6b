// On a phone's width the links stand in a row above the device.
export const galleryStyles = `
.gallery { display: flex; flex: 1; height: 100%; min-width: 0 }
.gallery nav { width: 170px; flex: none; overflow: auto; padding: 12px; background: #111827; color: #d1d5db; font-size: 13px; box-sizing: border-box }
.gallery nav a { display: block; color: inherit; text-decoration: none; padding: 3px 8px; border-radius: 6px }
.gallery nav a::first-letter, .gallery nav h2::first-letter { text-transform: uppercase }
.gallery nav a[aria-current] { background: #374151; color: #fff }
.gallery nav h2 { font-size: 12px; margin: 12px 8px 3px; color: #9ca3af }
.gallery nav select { display: block; width: 100%; margin-top: 6px; padding: 4px; font: inherit; color: inherit; background: #1f2937; border: 1px solid #4b5563; border-radius: 6px }
.gallery .table { flex: 1; min-width: 0; display: flex; align-items: center; justify-content: center; overflow: auto; background: #e5e7eb }
@media (max-width: 700px) {
  .gallery { flex-direction: column }
  .gallery nav, .gallery nav section { display: flex; align-items: center; white-space: nowrap }
  .gallery nav { width: 100%; padding: 8px }
  .gallery nav h2 { margin: 0 4px 0 16px }
  .gallery nav select { flex: none; width: auto; margin: 0 0 0 6px }
}
`;
