import type { AlertType } from '@component-factory/base';
import type { ReactNode } from 'react';
import { Alert, type AlertProps } from './Alert.tsx';
import type { AlertLinkProps } from './AlertLink.tsx';

export type AlertSimpleProps = Pick<AlertProps, 'iconPosition'> & {
  severity?: AlertType;
  title?: string;
  text?: string;
  /** An inline link ends the text; any other stands below it. */
  linkProps?: AlertLinkProps;
  buttons?: ReactNode;
  /** Shows a close button. */
  onPressClose?: () => void;
};

const Content = ({ text, linkProps }: Pick<AlertSimpleProps, 'text' | 'linkProps'>) => {
  if (text && linkProps?.inline) {
    return <Alert.Description text={`${text} <inlineLink />`} tags={{ inlineLink: <Alert.Link {...linkProps} /> }} />;
  }
  return (
    <>
      {text && <Alert.Description text={text} />}
      {linkProps && <Alert.Link {...linkProps} />}
    </>
  );
};

/** An alert in its usual arrangement. */
export const AlertSimple = ({ severity = 'info', title, text, linkProps, buttons, iconPosition, onPressClose }: AlertSimpleProps) => (
  <Alert type={severity} iconPosition={iconPosition ?? (title && text ? 'top' : 'center')}>
    {title && <Alert.Title text={title} />}
    <Content text={text} linkProps={linkProps} />
    {buttons && <Alert.ButtonGroup>{buttons}</Alert.ButtonGroup>}
    {onPressClose && <Alert.CloseButton onPress={onPressClose} />}
  </Alert>
);
