import { Alert } from '@component-factory/components';

/** A warning within a page. */
export const DisclaimerBase = ({ text }: { text: string }) => (
  <Alert type="warning">
    <Alert.Description text={text} />
  </Alert>
);
