/** Draws a small card as base64 PNG text, each number in a colour of its own. */
export const cardPicture = (seed: string, label: string): string => {
  const canvas = Object.assign(document.createElement('canvas'), { width: 160, height: 100 });
  const pen = canvas.getContext('2d');
  if (!pen) return '';
  const hue = Array.from(seed).reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 360, 7);
  const wash = pen.createLinearGradient(0, 0, 160, 100);
  wash.addColorStop(0, `hsl(${hue} 55% 45%)`);
  wash.addColorStop(1, `hsl(${(hue + 40) % 360} 60% 28%)`);
  pen.fillStyle = wash;
  pen.fillRect(0, 0, 160, 100);
  pen.fillStyle = '#ffffffcc';
  pen.font = '600 10px system-ui';
  pen.fillText(label, 10, 16); // the module writes on the rest
  return canvas.toDataURL('image/png').replace(/^data:image\/png;base64,/, '');
};
