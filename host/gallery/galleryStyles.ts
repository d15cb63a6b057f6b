export const galleryStyles = `
.gallery { display: flex; flex: 1; height: 100%; min-width: 0 }
.gallery nav { width: 190px; flex: none; overflow: auto; padding: 16px; background: #111827; color: #d1d5db; font-size: 13px; box-sizing: border-box }
.gallery nav a { display: block; color: inherit; text-decoration: none; padding: 4px 8px; border-radius: 6px; text-transform: capitalize }
.gallery nav a[aria-current=true] { background: #374151; color: #fff }
.gallery nav h2 { font-size: 12px; margin: 16px 8px 4px; color: #9ca3af }
.gallery .stage { position: relative; flex: 1; overflow: auto; padding: 24px; box-sizing: border-box; min-height: 100vh; height: 100vh }
@media (max-width: 700px) { .gallery nav { display: none } .gallery .stage { padding: 16px } }
`;
