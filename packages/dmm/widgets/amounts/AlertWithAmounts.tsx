import type { ElementSizeKey, TypographyAppearance } from '@component-factory/base';
import { Alert, TextBlock } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { TextWithAmounts } from './TextWithAmounts.tsx';

interface AlertWithAmountsProps {
  text: string;
  /** By the tags that stand for them in the text. */
  amounts: Readonly<Record<string, number>>;
  amountSize: ElementSizeKey;
  /** Below the text. */
  children?: ReactNode;
}

interface Look {
  text: TypographyAppearance;
  bold: TypographyAppearance;
}

const useLook = createLook<Look>({
  tvq: { text: 'microcopy-100-02', bold: 'microcopy-100-04' },
  qx: { text: 'body-100-01', bold: 'body-100-01' },
});

/** Tells something about amounts of money. */
export const AlertWithAmounts = ({ text, amounts, amountSize, children }: AlertWithAmountsProps) => {
  const { t } = useTranslation();
  const look = useLook();
  return (
    <Alert type="info">
      <TextWithAmounts
        text={text}
        amounts={amounts}
        toElement={(floatValue) => <TextBlock content={{ type: 'values', size: amountSize, floatValue, suffix: t('DMM.suffixValue') }} />}
        baseProps={{ appearance: look.text }}
        tags={{ b: { appearance: look.bold } }}
      />
      {children}
    </Alert>
  );
};
