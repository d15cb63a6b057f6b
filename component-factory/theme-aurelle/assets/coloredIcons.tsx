/*
 * Draws multicoloured SVG icons from palette shades and fixed flag colours. Two factories turn
 * artwork into components: one for plain icons, one that clips the artwork to a circle for flags.
 * The artwork elements are built once, when the module loads, and reused by each render.
 */
import { type ReactNode, useId } from 'react';
import { Circle, ClipPath, Defs, G, Path, Rect, Svg, type SvgProps } from 'react-native-svg';
import { ColorPaletteTheme } from '#tokens/palette.ts';

const { color_01: neutral, color_02: brand, color_03: error, color_04: warning, color_06: success, color_07: info } = ColorPaletteTheme;

/**
 * The caller's props are spread after the defaults, so a passed width, height or viewBox wins.
 */
const icon = (children: ReactNode) => (props: SvgProps) => (
  <Svg width={24} height={24} viewBox="0 0 24 24" {...props}>
    {children}
  </Svg>
);

/** A sheet with a round sign in its corner. */
const documentIcon = (color: string, sign: string) =>
  icon(
    <>
      <Path d="M5.5 2H13l5 5v14.5H5.5A1.5 1.5 0 0 1 4 20V3.5A1.5 1.5 0 0 1 5.5 2Z" fill={neutral[70]} stroke={neutral[100]} />
      <Path d="M13 2v5h5M7 11h7M7 14h4" fill="none" stroke={neutral[100]} strokeLinecap="round" />
      <Circle cx={17} cy={17} r={5.5} fill={color} />
      <Path d={sign} fill="none" stroke={neutral[50]} strokeWidth={1.5} strokeLinecap="round" strokeLinejoin="round" />
    </>,
  );

/**
 * Returns a named component rather than a bare element because the hook inside must run once per
 * mounted flag.
 */
const flag = (children: ReactNode) =>
  function Flag(props: SvgProps) {
    // On the web, SVG ids are shared by the whole page, so two flags with one fixed id could pick
    // up each other's clip path.
    const id = useId();
    return (
      <Svg width={24} height={24} viewBox="0 0 24 24" {...props}>
        <Defs>
          <ClipPath id={id}>
            <Circle cx={12} cy={12} r={11} />
          </ClipPath>
        </Defs>
        <G clipPath={`url(#${id})`}>{children}</G>
      </Svg>
    );
  };

/**
 * Angles in radians, 30 degrees apart. With the sine and cosine used for the stars, index 0 lands
 * at the top (12, 5.5) and index 3 at the right (18.5, 12). The angles are distinct, so they also
 * serve as React keys.
 */
const TWELVE = Array.from({ length: 12 }, (_, i) => (i * Math.PI) / 6);

/**
 * Later shapes paint over earlier ones, so order matters: a white cross 7 wide under a red one 4
 * wide leaves a 1.5 white edge on both sides. Zero-length strokes such as "v0" show as dots only
 * because their line caps are round.
 */
export const ColoredIcons = {
  DocApproval: documentIcon(info[100], 'M17 14.2V17l1.8 1.2'),
  DocExpired: documentIcon(warning[100], 'M17 14.5v3M17 19.6v0'),
  DocOk: documentIcon(success[300], 'M14.8 17.2l1.6 1.6 2.9-3.3'),
  DocRejected: documentIcon(error[100], 'M15.2 15.2l3.6 3.6M18.8 15.2l-3.6 3.6'),
  DocUpload: documentIcon(brand[100], 'M17 19.6v-5M15 16.4l2-2 2 2'),
  DocUploaded: documentIcon(neutral[200], 'M14.8 17.2l1.6 1.6 2.9-3.3'),
  FlagREur: flag(
    <>
      <Rect width={24} height={24} fill="#1E4AA8" />
      {TWELVE.map((angle) => (
        <Circle key={angle} cx={12 + 6.5 * Math.sin(angle)} cy={12 - 6.5 * Math.cos(angle)} r={1} fill="#FFCF33" />
      ))}
    </>,
  ),
  FlagRGbp: flag(
    <>
      <Rect width={24} height={24} fill="#1F3478" />
      <Path d="M2 2l20 20M22 2L2 22" stroke="#FFFFFF" strokeWidth={4} />
      <Path d="M2 2l20 20M22 2L2 22" stroke="#CF142B" strokeWidth={1.5} />
      <Path d="M12 0v24M0 12h24" stroke="#FFFFFF" strokeWidth={7} />
      <Path d="M12 0v24M0 12h24" stroke="#CF142B" strokeWidth={4} />
    </>,
  ),
  FlagRUsd: flag(
    <>
      <Rect width={24} height={24} fill="#FFFFFF" />
      <Path d="M0 2.5h24M0 7.5h24M0 12.5h24M0 17.5h24M0 22.5h24" stroke="#C8313E" strokeWidth={2.5} />
      <Rect width={12} height={11.2} fill="#2E3F73" />
      <Path d="M4 4v0M7.5 4v0M4 7.5v0M7.5 7.5v0" stroke="#FFFFFF" strokeWidth={1.6} strokeLinecap="round" />
    </>,
  ),
  GenericBankRound: icon(
    <>
      <Circle cx={12} cy={12} r={12} fill={neutral[80]} />
      <Path
        d="M12 5.5L5.5 9v1.5h13V9Z M7 11.8h1.8v4H7Z M11.1 11.8h1.8v4h-1.8Z M15.2 11.8H17v4h-1.8Z M5.5 16.8h13v1.7h-13Z"
        fill={neutral[200]}
      />
    </>,
  ),
};
