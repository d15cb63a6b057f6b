/*
 * Shows alerts by severity, with links, with buttons and with free content. Most are fixed; one
 * can be closed and brought back, and it keeps that state itself, so closing it leaves the others
 * as they are.
 */
import { type AlertType, View } from '@component-factory/base';
import { Alert, AlertSimple, Button, Typography } from '@component-factory/components';
import { useState } from 'react';

/**
 * Each name serves as React key, severity and part of the text, so none may appear twice.
 */
const TYPES: readonly AlertType[] = ['info', 'success', 'warning', 'error', 'hint'];
const TEXT = 'Payments of the next days are an estimate of what you usually pay.';

const Closable = () => {
  const [isOpen, setOpen] = useState(true);
  // The return comes after useState, so the hook runs in both states, as React requires. The link
  // and the close button both lead here.
  if (!isOpen) return <Button onPress={() => setOpen(true)}>Show it again</Button>;
  return (
    <AlertSimple
      title="Forecast"
      text={TEXT}
      linkProps={{ middleContent: 'How it works', onPress: () => setOpen(false) }}
      onPressClose={() => setOpen(false)}
    />
  );
};

export const Page = () => (
  <View sx={{ bg: 'color_01.50', radius: 'xxxSmall', w: '100%', maxWidth: 390 }} styles={{ flexDirection: 'column', gap: 16, padding: 16 }}>
    {TYPES.map((severity) => (
      <AlertSimple key={severity} severity={severity} text={`This is ${severity}.`} />
    ))}
    <Closable />
    <AlertSimple severity="warning" text={TEXT} linkProps={{ inline: true, middleContent: 'Call us', link: 'tel:+351210000000' }} />
    <AlertSimple
      severity="error"
      title="The payment failed"
      text="Nothing has been moved."
      buttons={[<Button key="later">Later</Button>, <Button key="retry">Retry</Button>]}
    />
    <Alert type="info" iconPosition="center">
      <Typography appearance="body-100-01">Free content of any kind</Typography>
    </Alert>
  </View>
);
