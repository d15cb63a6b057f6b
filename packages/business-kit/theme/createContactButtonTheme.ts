import type { ImageSource, StyleRecord } from '@component-factory/base';
import type { TypographyProps } from '@component-factory/components';
import type { ContactButtonTheme, ContactFeedback } from './types/ContactButtonTheme.ts';

type Glyphs = Record<'down' | 'calling' | 'failed' | 'scheduled', ImageSource>;

const errorTitle: TypographyProps = {
  sx: {
    type: 'responsive',
    '@base': { appearance: 'headline-100-02', margin: '16px 0px' },
    '@tablet': { appearance: 'headline-300-03' },
  },
};
const errorSubtitle: TypographyProps = { appearance: 'headline-75-01', styles: { marginBottom: '24px' } };

const feedback = (
  source: ImageSource,
  texts: Pick<ContactFeedback, 'title' | 'subtitle'>,
  buttons: StyleRecord = { justifyContent: 'flex-end', gap: '16px' },
): ContactFeedback => ({
  container: { styles: { flex: 1, flexDirection: 'column', justifyContent: 'space-between' } },
  content: { container: { styles: { flexDirection: 'column' } } },
  icon: { icon: { source }, fill: '#D1005D', sizeOverride: { width: 74, height: 74 } },
  ...texts,
  buttons: { container: { styles: { flex: 1, flexDirection: 'column', padding: '0px 14px', ...buttons } } },
});

/** White teeth over what lies behind the ticket. */
const torn = [135, 225].map((angle) => `linear-gradient(${angle}deg, #FFFFFF 25%, transparent 25%)`).join(', ');

/** The brands differ in their glyphs and in where the ticket has a shadow. */
export const createContactButtonTheme = (glyphs: Glyphs, hasShadowOnPhones: boolean): ContactButtonTheme => {
  const shadow = { boxShadow: '0px 16px 32px 0px #2E364114' };
  return {
    appInputPhone: {
      icons: { navDown: { icon: { source: glyphs.down }, fill: '#2E3641', sizeOverride: { width: 16, height: 16 } } },
    },
    click2CallContactFeedbackCalling: feedback(glyphs.calling, {
      title: { appearance: 'headline-300-03', styles: { margin: '16px 0px' } },
      subtitle: { appearance: 'headline-75-04', styles: { marginBottom: '24px' } },
    }),
    click2CallContactFeedbackError: feedback(glyphs.failed, { title: errorTitle, subtitle: errorSubtitle }),
    scheduleContactFeedbackError: feedback(glyphs.failed, {
      title: { appearance: 'headline-300-03', ...errorTitle },
      subtitle: errorSubtitle,
    }),
    scheduleContactFeedbackSuccess: {
      ...feedback(
        glyphs.scheduled,
        {
          title: {
            sx: {
              type: 'responsive',
              '@base': { appearance: 'headline-100-02', margin: '20px 0px 0px' },
              '@tablet': { appearance: 'headline-300-03', margin: '16px 0px' },
            },
          },
          subtitle: {
            appearance: 'headline-75-01',
            sx: { type: 'responsive', '@base': { marginBottom: '41px' }, '@tablet': { marginBottom: '37px' } },
          },
        },
        { alignItems: 'flex-end' },
      ),
      scheduleBox: {
        container: {
          styles: {
            backgroundColor: '#FFFFFF',
            borderRadius: '8px 8px 0px 0px',
            flexDirection: 'column',
            height: '263px',
            padding: '32px 16px',
            alignItems: 'center',
            marginBottom: '24px',
            ...(hasShadowOnPhones && shadow),
          },
          web: { styles: shadow },
        },
        title: { appearance: 'body-75-02', textAlign: 'center', styles: { marginBottom: '16px' } },
        backgroundColorDivider: '#E9EAF2',
        dateAndHourContainer: { styles: { flexDirection: 'column', gap: 8, marginTop: '40px' } },
        date: { appearance: 'body-100-04', textAlign: 'center' },
        hour: { appearance: 'headline-75-01', textAlign: 'center' },
        effectContainer: {
          styles: { position: 'absolute', bottom: -14, left: 0, right: 0, height: 16, backgroundImage: torn, backgroundSize: '16px 16px' },
        },
      },
    },
  };
};
