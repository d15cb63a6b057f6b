/*
 * Builds the styles of a fixed top bar in two steps: brand tokens and glyphs first, then the
 * shadow used by its scroll styles. The result is one nested record that follows the bar's layout,
 * from the outer container through greeting, search and icons to the end content. Palette colours,
 * spacing steps and glyphs are read from the brand, while the bar height and the breakpoint widths
 * are literals kept here.
 */
import { composeTransition } from '../blocks/index.ts';
import type { BrandTokens, Glyphs } from '../builders.ts';

type NavBarGlyphs = Glyphs<'NavRight' | 'Search' | 'UserGroup' | 'Notifications' | 'Clock' | 'Calendar'>;

/**
 * Curried so that tokens and glyphs can be bound once and the shadow left to a later call. The
 * first call alone yields a function, not a record.
 */
export const headerNavBarTheme =
  ({ palette, spacing, space, borderRadius, transition }: BrandTokens, glyphs: NavBarGlyphs) =>
  ({ boxShadow }: { boxShadow: string }) => {
    // Shared by the default height, the main row, the search area and the icon wrapper; a
    // differing copy would leave the centred items of one area out of line with the others.
    const height = 80;
    const { color_01: neutral } = palette;
    // Wraps a width in the shape of a text override: greetingWidth(150) gives {
    // alternativeStyleProperties: { maxWidth: 150 } }.
    const greetingWidth = (maxWidth: number) => ({ alternativeStyleProperties: { maxWidth } });
    const bottomCorner = borderRadius.micro;
    // The two transitions cover the properties by which scrollEffectStyles differs from default,
    // the corner radius and the shadow. Animating a further property on scroll means adding it to
    // scrollEffectStyles, to the transition list and to willChange.
    return {
      container: {
        defaultHeaderHeight: height,
        default: {
          top: 0,
          left: 0,
          right: 0,
          position: 'fixed',
          width: '100%',
          flexDirection: 'column',
          transition: composeTransition([
            { ...transition.transition3, transitionProperty: 'borderRadius' },
            { ...transition.transition3, transitionProperty: 'boxShadow' },
          ]),
          willChange: 'border-radius, box-shadow',
          backgroundColor: neutral[50],
          boxShadow: 'none',
        },
        scrollEffectStyles: { borderBottomRightRadius: spacing.s6, boxShadow },
      },
      subElement: { container: { paddingLeft: 120, paddingRight: 40 } },
      animations: { duration: 300 },
      main: {
        container: { height, paddingLeft: 120 },
        startContent: {
          container: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-between' },
          greeting: {
            container: { alignItems: 'start', flexDirection: 'column', marginRight: spacing.s7 },
            title: {
              text: { appearance: 'subtitle-100-04', numberOfLines: 1 },
              dimensions: { laptop: greetingWidth(150), laptopMedium: greetingWidth(180) },
            },
            description: {
              text: { appearance: 'microcopy-100-02', alternativeStyleProperties: { color: neutral[100] } },
              element: { icon: { source: glyphs.NavRight.Fill, svgProps: { fill: neutral[100] } }, mode: 'inner', size: 'xSmall' },
            },
          },
          search: {
            container: { flexGrow: 1, alignItems: 'center', justifyContent: 'end', height },
            content: { laptop: { width: 200 }, laptopMedium: { width: 310 }, laptopHuge: { width: 480 } },
            expanded: { marginRight: spacing.s7 },
            collapsed: { height },
          },
          icons: {
            wrapper: { alignItems: 'center', height },
            container: { width: '100%', justifyContent: 'space-evenly', alignSelf: 'flex-start' },
            content: {
              styles: {
                padding: space('s7', 's4', 's6'),
                marginLeft: spacing.s2,
                marginRight: spacing.s2,
                borderBottomLeftRadius: bottomCorner,
                borderBottomRightRadius: bottomCorner,
              },
              status: {
                default: { backgroundColor: 'transparent' },
                hover: { backgroundColor: neutral[80] },
                selected: { backgroundColor: palette.color_02[100] },
              },
            },
            element: {
              root: { size: 'small', mode: 'full' },
              status: { default: { fill: neutral[400] }, hover: { fill: neutral[400] }, selected: { fill: neutral[50] } },
            },
            list: {
              search: glyphs.Search.Fill,
              group: glyphs.UserGroup.Fill,
              notification: glyphs.Notifications.Fill,
              clock: glyphs.Clock.Fill,
              calendar: glyphs.Calendar.Fill,
            },
            bulletContainer: { left: '50%' },
            bullet: {
              base: { size: 'xxxSmall' },
              default: { appearance: { backgroundColor: 'color_01.80', contentColor: 'color_01.400' } },
              selected: { appearance: { backgroundColor: 'color_01.400', contentColor: 'color_01.50' } },
            },
          },
        },
        endContent: { container: { marginLeft: spacing.s7 } },
      },
    };
  };

/**
 * ReturnType is applied twice because the first call returns a function; once would describe that
 * function instead of the record.
 */
export type HeaderNavBarRecord = ReturnType<ReturnType<typeof headerNavBarTheme>>;
