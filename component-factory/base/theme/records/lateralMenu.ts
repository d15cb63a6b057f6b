/*
 * Builds the styles of a side menu that is either a narrow rail or a wide panel, with a submenu
 * and a footer drawer placed beside it. lateralMenuTheme is the entry point: it sets up the
 * containers and header itself and merges in the records of mainItems, subMenu and footer, which
 * read the same tokens. Hover, pressed and selected versions of a menu item are derived by copying
 * its resting form, so a change there carries into its states. The rail width also fixes the
 * header's height and the offset of what is placed below it.
 */
import type { StyleRecord } from '#styles/types.ts';
import { colorWithAlpha } from '../blocks/colors.ts';
import type { BrandTokens, Glyphs } from '../builders.ts';
import type { ElementSizeKey, PlainColor } from '../tokens.ts';
import type { TextLook } from './looks.ts';

type MenuGlyphs = Glyphs<'Call' | 'Config' | 'Doc' | 'Email' | 'Info' | 'NavRight' | 'Pin' | 'Several'>;
type Item = {
  wrapper: { base: StyleRecord };
  container: { styles: StyleRecord };
  composedElement: { size: ElementSizeKey; fill: PlainColor; container?: { styles: StyleRecord } };
  label: TextLook;
  description?: TextLook;
};

/**
 * Returns a copy and leaves the item as it was. The colour comes after the spread so that it
 * replaces an existing one, such as 'transparent'; put first, it would be overwritten. Wrapper,
 * icon and label objects are still shared with the original.
 */
const painted = (item: Item, backgroundColor: PlainColor): Item => ({
  ...item,
  container: { styles: { ...item.container.styles, backgroundColor } },
});
/**
 * Keeps the typography and replaces the colour level. The argument is optional because an item may
 * lack a description; onDark(undefined) gives an object with just the colour level.
 */
const onDark = (text?: TextLook): TextLook => ({ ...text, colorsLevel: 'backDarkPrimary' });

const mainItems = ({ palette: { color_01: neutral, color_02: brand }, space, border, spacing, elementSize, borderRadius }: BrandTokens) => {
  const side = elementSize.medium.container;
  // Hover is a 15 percent tint of neutral[50], whereas pressed and selected use palette colours as
  // they are. Selected also switches the label, which matters for tiles, since they rest at
  // 'neutralPrimary'; a row's label is 'backDarkPrimary' already.
  const states = (item: Item) => ({
    default: item,
    hover: painted(item, colorWithAlpha(neutral[50], 0.15)),
    pressed: painted(item, neutral[300]),
    selected: { ...painted(item, brand[100]), label: onDark(item.label) },
  });
  const row: Item = {
    wrapper: { base: { margin: space('s2', 's4', 's2', 's0') } },
    container: {
      styles: {
        backgroundColor: 'transparent',
        borderRadius: border('0', 'micro', 'micro', '0'),
        padding: '0 0 0 28px',
        height: side,
        alignItems: 'center',
        flex: 1,
        justifyContent: 'space-between',
      },
    },
    composedElement: { size: 'xSmall', fill: neutral[50] },
    label: {
      appearance: 'body-75-02',
      colorsLevel: 'backDarkPrimary',
      alternativeStyleProperties: { flexGrow: 1, textOverflow: 'ellipsis', whiteSpace: 'nowrap' },
    },
  };
  const tile: Item = {
    wrapper: { base: { margin: space('s2', 's4', 's2', 's4') } },
    container: {
      styles: {
        backgroundColor: 'transparent',
        borderRadius: borderRadius.micro,
        padding: spacing.s4,
        height: side,
        width: side,
        alignItems: 'center',
        flex: 1,
        justifyContent: 'center',
        flexDirection: 'column',
        textAlign: 'center',
      },
    },
    composedElement: { size: 'xSmall', fill: neutral[50], container: { styles: { marginBottom: spacing.s1 } } },
    label: { appearance: 'microcopy-15-01', colorsLevel: 'neutralPrimary' },
  };
  // Has no background at rest, so the states that paint it add the key instead of replacing it.
  // Its height is the xLarge container, not the medium one of rows and tiles.
  const pinned: Item = {
    wrapper: { base: { margin: spacing.s4, flex: 1 } },
    container: {
      styles: {
        borderRadius: borderRadius.micro,
        padding: spacing.s4,
        height: elementSize.xLarge.container,
        minWidth: 80,
        alignItems: 'center',
        justifyContent: 'center',
        flexDirection: 'column',
        flex: 1,
      },
    },
    composedElement: { size: 'medium', fill: neutral[50], container: { styles: { marginBottom: spacing.s2 } } },
    label: { appearance: 'microcopy-15-02', colorsLevel: 'neutralPrimary', alternativeStyleProperties: { textAlign: 'center' } },
  };

  const closedRow = states(row);
  // Differs from closedRow in giving the icon a container with empty styles. The nested spreads
  // keep the shared row untouched.
  const openedRow = states({ ...row, composedElement: { ...row.composedElement, container: { styles: {} } } });
  const compact = states(tile);
  // base and hamburger refer to the same object, and so do the two compact entries; changing one
  // in place would show up in the other.
  return {
    mainMenuItem: {
      closed: { base: closedRow, compact, hamburger: closedRow },
      opened: { base: openedRow, compact, hamburger: openedRow },
    },
    mainMenuPinnedItem: states(pinned),
  };
};

const subMenu = ({ palette, space, border, spacingNumeric, elementSize }: BrandTokens, { Doc, Pin }: MenuGlyphs) => {
  const { color_01: neutral, color_02: brand } = palette;
  // minHeight leaves out the vertical padding: with a container of 40 and an s3 of 6 it would be
  // 40 - 2 * 6 = 28, and the padding brings the entry back to 40 where it counts outside the
  // height. Text beyond the giant container's height is cut off.
  const item: Item = {
    wrapper: { base: { margin: space('s1', 's0', 's1', 's4') } },
    container: {
      styles: {
        backgroundColor: 'transparent',
        borderRadius: border('micro', '0', '0', 'micro'),
        padding: space('s3', 's6'),
        minHeight: elementSize.medium.container - 2 * spacingNumeric.s3,
        maxHeight: elementSize.giant.container,
        overflow: 'hidden',
        alignItems: 'center',
        flex: 1,
      },
    },
    composedElement: { size: 'xSmall', fill: neutral[90], container: { styles: { margin: space('s0', 's2') } } },
    label: {
      appearance: 'body-75-02',
      colorsLevel: 'primary',
      alternativeStyleProperties: { flexGrow: 1, textOverflow: 'ellipsis', whiteSpace: 'nowrap' },
    },
    description: {
      appearance: 'microcopy-75-02',
      colorsLevel: 'primary',
      alternativeStyleProperties: { flexGrow: 1, textOverflow: 'ellipsis' },
    },
  };
  // The container sits at the right edge of its parent and moves by its own width: a translateX of
  // 0% leaves it over the menu's area, 100% puts it just outside. Its width follows the content
  // between 222 and 464. An entry can have two texts, so selected recolours label and description.
  return {
    subMenuItem: {
      default: item,
      hover: painted(item, neutral[70]),
      pressed: painted(item, neutral[90]),
      selected: { ...painted(item, brand[200]), label: onDark(item.label), description: onDark(item.description) },
    },
    subMenuSeparator: {
      wrapper: { base: { margin: space('s6', 's0', 's2', 's0'), backgroundColor: neutral[70], height: 28, alignItems: 'center' } },
      container: { styles: { margin: space('s2', 's0', 's2', 's7'), flex: 1 } },
      label: { appearance: 'microcopy-25-06', colorsLevel: 'neutralPrimary' },
    },
    subMenuTitle: {
      container: { styles: { margin: space('s8', 's6', 's7', 's7') } },
      label: { appearance: 'body-100-04', colorsLevel: 'primary' },
    },
    subMenuActions: {
      pin: {
        defaultIcon: Pin.Outline,
        styles: { pinnedSelected: { fill: neutral[50] }, pinned: { fill: neutral[200], transform: 'rotate(45deg)' } },
      },
      draft: { defaultIcon: Doc.Outline },
    },
    subMenuContainer: {
      styles: {
        flexDirection: 'column',
        padding: space('s4', 's0'),
        height: '80%',
        backgroundColor: neutral[50],
        overflow: 'hidden',
        overflowY: 'auto',
        borderRadius: border('0', 'xxxSmall', 'xxxSmall', '0'),
        position: 'absolute',
        top: '50%',
        right: 0,
        minWidth: 222,
        maxWidth: 464,
        width: 'max-content',
      },
      visibilityState: { closed: { translateX: '0%' }, opened: { translateX: '100%' } },
    },
  };
};

/**
 * The start of the footer is split by open state, its end into base, dark and light. base holds
 * layout and typography, the other two add colours and link appearances, so neither part is
 * complete alone. Link icons appear in light only.
 */
const footer = ({ palette, space, border, spacing }: BrandTokens, { Call, Config, Email, Info, NavRight }: MenuGlyphs) => {
  const neutral = palette.color_01;
  const { s2, s4, s5, s6, s7 } = spacing;
  // Goes on the wrapper while the menu is closed and on the icon's container when it is open, so
  // the margin is applied once in each state.
  const around = space('s0', 's4', 's0', 's4');
  // The two callers swap the colours: neutral[400] on neutral[70] in dark, neutral[70] on
  // neutral[400] in light.
  const info = (fill: PlainColor, backgroundColor: PlainColor) => ({
    fill,
    icon: { source: Info.Fill },
    container: { styles: { backgroundColor } },
  });
  // The percentages in subDrawer's transform refer to the drawer's own size: it moves right by its
  // width less s7, which leaves an overlap of s7, and up by half its height. A width of 300 and an
  // s7 of 24px give a shift of 276px.
  return {
    wrapper: { styles: { margin: `${s6} 0 ${s6} 0` } },
    container: { styles: { marginBottom: s7 } },
    elementStartContent: {
      closed: {
        wrapper: { borderRadius: s5, margin: around },
        container: { padding: space('s3', 's5', 's3', 's5') },
        composedElement: { size: 'medium' },
      },
      opened: {
        wrapper: { borderRadius: s5 },
        container: { padding: space('s3', 's5', 's3', 's5') },
        composedElement: { size: 'medium', container: { styles: { margin: around } } },
      },
    },
    elementEndContent: {
      base: {
        container: { flexDirection: 'column' },
        title: { appearance: 'microcopy-75-04', alternativeStyleProperties: { marginBottom: s2 } },
        subTitle: {
          container: { marginBottom: s5, justifyContent: 'flex-start', alignItems: 'center' },
          startContent: { appearance: 'microcopy-75-02', alternativeStyleProperties: { marginRight: s4 } },
          endContent: { size: 'xxxSmall' },
        },
        body: {
          container: { flexDirection: 'column', marginBottom: s5 },
          link: { size: 'small' },
          contactList: { size: 'xSmall' },
        },
        footer: {
          iconContainer: { marginRight: 5 },
          singleContactContainer: { marginTop: 5 },
          contactLink: { size: 'xxSmall' },
          link: { size: 'xSmall', endContent: NavRight.Fill },
        },
      },
      dark: {
        title: { colorsLevel: 'backDarkPrimary' },
        subTitle: { startContent: { colorsLevel: 'backDarkLinkDisabled' }, endContent: info(neutral[400], neutral[70]) },
        body: { link: { appearance: 'primary' }, contactList: { dividerColor: 'white' } },
        footer: { link: { variant: 'dark', appearance: 'primary' } },
      },
      light: {
        title: { colorsLevel: 'primary' },
        subTitle: { startContent: { colorsLevel: 'neutralPrimary' }, endContent: info(neutral[70], neutral[400]) },
        body: {
          link: { appearance: 'secondary' },
          linkIcon: { base: { size: 'xSmall', fill: neutral[90] }, tel: { source: Call.Fill }, email: { source: Email.Fill } },
          contactList: { dividerColor: neutral[50] },
        },
        footer: { link: { variant: 'light', appearance: 'secondary' } },
      },
    },
    subDrawer: {
      styles: {
        flexDirection: 'column',
        padding: space('s6', 's9'),
        transform: `translate(calc(100% - ${s7}),-50%)`,
        backgroundColor: neutral[50],
        borderRadius: border('0', 'xxxSmall', 'xxxSmall', '0'),
        position: 'absolute',
        top: 0,
        right: 0,
        minWidth: 222,
        width: 'max-content',
      },
    },
    config: { container: { marginTop: s6 }, iconSource: Config.Fill },
  };
};

/**
 * Used in the scroll bar selector and handed out under misc, so the scrolling submenu element must
 * carry exactly this class to get the thin bar.
 */
const SUB_MENU_CLASS = 'v-sub-menu';

const scrollBar = (color: PlainColor) => {
  // backgroundClip has to follow background, because the shorthand resets the clip. With its 1px
  // transparent border the thumb then paints 2px wide inside the 4px bar. The hover rule applies
  // while the pointer is over the scrolling element, not just over its thumb.
  const rules = {
    '::-webkit-scrollbar': { width: '4px' },
    '::-webkit-scrollbar-track': { background: 'transparent', marginBlock: '8px' },
    '::-webkit-scrollbar-thumb': {
      background: colorWithAlpha(color, 0.6),
      borderRadius: '2px',
      border: '1px solid transparent',
      backgroundClip: 'padding-box',
    },
    ':hover::-webkit-scrollbar-thumb': { background: color },
  };
  // Crosses two targets with four rules into eight selectors, for example '&
  // .v-sub-menu:hover::-webkit-scrollbar-thumb'. The parts are joined without a space, since a
  // space would make the pseudo-element match descendants instead of the target.
  return Object.fromEntries(
    ['&', `& .${SUB_MENU_CLASS}`].flatMap((target) => Object.entries(rules).map(([part, styles]) => [target + part, styles])),
  );
};

/** `logos` stand at the top of the narrow and of the wide menu. */
export const lateralMenuTheme = <Logo>(tokens: BrandTokens, glyphs: MenuGlyphs, logos: { closed: Logo; opened: Logo }) => {
  const { palette, space, border, spacing, spacingNumeric, borderRadius, elementSize, transition } = tokens;
  const { color_01: neutral, color_02: brand } = palette;
  // One number ties the layout together: width of the closed menu, minimum height of the header,
  // height of the opened logo and start of bigMac's top offset. The numeric s7 is added there
  // because a spacing string would be concatenated.
  const railWidth = elementSize.big.container;
  const column = { flexDirection: 'column', flex: 1 };
  const header = (backgroundColor: PlainColor, source: Logo) => ({
    container: {
      minHeight: railWidth,
      backgroundColor,
      borderRadius: border('0', 'xSmall', '0', 'xSmall'),
      justifyContent: 'center',
      alignItems: 'center',
      marginBottom: spacing.s4,
    },
    logo: { fill: neutral[50], size: 'large', icon: { source } },
  });
  // Held in a variable because the opened logo is extended by a size override; the nested spread
  // keeps fill and icon, which replacing logo outright would drop.
  const opened = header(neutral[400], logos.opened);

  // The zIndex differences share one base: submenu and footer drawer at -1 lie behind the main
  // container, the overlay at -2 behind those, and the tooltip at 1 on top. The closed width is
  // the same for regular and large, while opened they are 256 and 375. mainItems and subMenu are
  // spread in as siblings, so their keys must stay distinct from one another and from those
  // written here.
  return {
    zIndexDiffToMenuZIndex: { mainMenuContainer: 0, footerSubDrawer: -1, subMenuContainer: -1, overlay: -2, tooltip: 1 },
    mainWrapper: { alignItems: 'center', boxSizing: 'border-box' },
    animations: {
      visibilityState: transition.transition1,
      mouseEvents: transition.transition2,
      typographySpecialFx: { translateXValue: -16, position: 68 },
    },
    menuElements: {
      customScrollBar: scrollBar(neutral[100]),
      mainMenuContainer: {
        styles: {
          flexDirection: 'column',
          height: '100%',
          backgroundColor: neutral[400],
          overflow: 'hidden',
          borderRadius: border('0', 'xSmall', 'xSmall', '0'),
        },
        visibilityState: {
          closed: { regular: { width: railWidth }, large: { width: railWidth } },
          opened: { regular: { width: 256 }, large: { width: 375 } },
        },
      },
      mainMenuContentContainer: {
        opened: { base: { styles: column }, compact: { styles: column }, hamburger: { styles: { ...column, opacity: 1 } } },
        closed: { base: { styles: column }, compact: { styles: column }, hamburger: { styles: { ...column, opacity: 0 } } },
      },
      mainMenuShortcutContainer: {
        default: {
          wrapper: {
            base: {
              flexWrap: 'wrap',
              justifyContent: 'space-between',
              alignItems: 'center',
              margin: spacing.s4,
              borderRadius: borderRadius.micro,
            },
            opened: { backgroundColor: 'transparent' },
            closed: { backgroundColor: colorWithAlpha(neutral[500], 0.15) },
          },
          container: {
            styles: {
              justifyContent: 'center',
              alignItems: 'center',
              flex: 1,
              borderRadius: borderRadius.micro,
              backgroundColor: brand[100],
            },
          },
          composedElement: { size: 'xSmall', fill: neutral[50], icon: { source: glyphs.Several.Fill } },
        },
        compact: { container: { styles: { flexDirection: 'column', marginBottom: spacing.s6 } } },
      },
      header: {
        closed: header(brand[100], logos.closed),
        opened: { ...opened, logo: { ...opened.logo, sizeOverride: { width: '100%', height: railWidth } } },
      },
      ...mainItems(tokens),
      ...subMenu(tokens, glyphs),
      scrollView: { margin: space('s4', 's0'), flex: 1 },
      bigMac: {
        container: {
          styles: { position: 'absolute', top: railWidth + spacingNumeric.s7, width: '100%', justifyContent: 'center' },
        },
        composedElement: { size: 'small', fill: neutral[50] },
        label: { appearance: 'microcopy-25-06', colorsLevel: 'backDarkPrimary' },
      },
      footer: footer(tokens, glyphs),
    },
    misc: { virtualizedSubMenuClassName: SUB_MENU_CLASS },
  };
};

/**
 * ReturnType of a generic function replaces its type parameter with unknown, so the logo sources
 * have that type here; direct calls to lateralMenuTheme keep the concrete one.
 */
export type LateralMenuRecord = ReturnType<typeof lateralMenuTheme>;
