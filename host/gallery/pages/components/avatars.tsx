/*
 * Shows avatars by size and content, then with a background or border, in groups and inside chips.
 * The contents are constants handed to all three kinds of component, so a change to one of them
 * shows up in several places.
 */
import { type ElementSizeKey, View } from '@component-factory/base';
import { Avatar, ChipAvatar, MultiAvatar } from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';
import { picture } from '../../picture.ts';

const SIZES: readonly ElementSizeKey[] = ['xSmall', 'small', 'medium', 'large', 'xLarge', 'xxLarge'];
const ROW = { gap: 16, alignItems: 'center', flexWrap: 'wrap' } as const;
/**
 * 'as const' keeps the type as the literal 'image' instead of string, which lets the compiler tell
 * the kinds of content apart.
 */
const PERSON = { type: 'image', image: picture } as const;
const INITIALS = { type: 'placeholder', placeholder: 'Marta Sousa' } as const;
const VAULT = { type: 'svg', image: AurelleIconSet.Calendar.Outline, color: '#FFFFFF', backgroundColor: '#2D3440' } as const;

/**
 * The first pass has no content at all, to show what an avatar draws by itself. It has no type to
 * use as a key, so it takes 'glyph'; the other two rows are keyed 'placeholder' and 'image'. A
 * second content of either type would repeat a key.
 */
export const Page = () => (
  <View styles={{ flexDirection: 'column', gap: 16, maxWidth: 560 }}>
    {[undefined, INITIALS, PERSON].map((content) => (
      <View key={content?.type ?? 'glyph'} styles={ROW}>
        {SIZES.map((size) => (
          <Avatar key={size} size={size} content={content} />
        ))}
      </View>
    ))}
    <View styles={ROW}>
      <Avatar size="xLarge" background={{ source: picture, styles: { opacity: 0.5 } }} content={INITIALS} />
      <Avatar size="xLarge" content={INITIALS} contentBorder={{ borderWidth: 2, borderStyle: 'solid', borderColor: '#CD0067' }} />
      <MultiAvatar mode="two" items={[PERSON, VAULT]} />
      <MultiAvatar mode="multiple" items={[PERSON, VAULT, INITIALS]} />
      <MultiAvatar mode="multiple" items={[PERSON, VAULT, PERSON]} placeholder={7} />
      <MultiAvatar mode="multiple" items={[PERSON, VAULT, PERSON]} placeholder={12} />
    </View>
    <View styles={ROW}>
      <ChipAvatar text="Marta Sousa" avatar={INITIALS} icon="navDown" />
      <ChipAvatar text="Marta Sousa" avatar={PERSON} size="large" icon="check" variant="white" />
      <ChipAvatar mode="group" text="Family" description="4 people" />
      <ChipAvatar mode="group" text="Family" description="4 people" size="large" icon="navClose" />
    </View>
  </View>
);
