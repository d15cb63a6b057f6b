import { ArrowRightUp, ExternalLink } from '@component-factory/icons/aurelle';
import { parseWebAddress } from '@vantor/core/screen-kit/browser';
import { classifyLink } from './classifyLink.ts';

const svgProps = { fill: 'black' } as const;

/** The glyph beside a link; nothing for what leads nowhere else. */
export const getIconType = (address: string) => {
  if (parseWebAddress(address)) return { source: ExternalLink.Outline, svgProps };
  return classifyLink(address) === 'deepLink' ? { source: ArrowRightUp.Outline, svgProps } : undefined;
};
