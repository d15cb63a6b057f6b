import { type ToastStatus, View } from '@component-factory/base';
import { Button, ToastProvider, type ToastProps, useToast } from '@component-factory/components';
import { useEffect, useState } from 'react';

const STATUSES: readonly ToastStatus[] = ['success', 'error', 'warning', 'neutral'];
const IN_A_ROW = ['First', 'Second', 'Third'];

const Triggers = ({ placement }: Pick<ToastProps, 'placement'>) => {
  const { show, hide } = useToast();
  const [row, setRow] = useState<readonly string[]>([]);
  useEffect(() => {
    const [title, ...rest] = row;
    if (!title) return undefined;
    show?.({ title, placement, dismissTimer: 1200 });
    const timer = setTimeout(() => setRow(rest), 1500);
    return () => clearTimeout(timer);
  }, [row, show, placement]);
  const buttons: readonly (ToastProps & { label: string })[] = [
    ...STATUSES.map((feedbackStatus) => ({ label: feedbackStatus, feedbackStatus, title: 'The vault is yours', progressBar: true })),
    {
      label: 'Long',
      feedbackStatus: 'error',
      title: 'The money could not be moved',
      description: 'The account’s balance is lower than the amount that you chose. Nothing has been moved.',
      dismissTimer: 10_000,
    },
    {
      label: 'Action',
      title: 'The payments of this month could not be loaded',
      dismissTimer: 10_000,
      actionButtonProps: { label: 'Retry', onPress: hide },
    },
  ];
  return (
    <View styles={{ gap: 12, flexWrap: 'wrap' }}>
      {buttons.map(({ label, ...toast }) => (
        <Button key={label} size="small" appearance="outline" onPress={() => show?.({ ...toast, placement })}>
          {label}
        </Button>
      ))}
      <Button size="small" onPress={() => setRow(IN_A_ROW)}>
        Three in a row
      </Button>
      <Button size="small" appearance="ghost" onPress={hide}>
        Hide
      </Button>
    </View>
  );
};

const TOP = { vertical: 'top' } as const;
const BOTTOM = { vertical: 'bottom' } as const;

export const Page = () => (
  <View
    styles={{ position: 'relative', width: '100%', maxWidth: 390, height: 640, overflow: 'hidden' }}
    sx={{ bg: 'color_01.50', radius: 'xxxSmall' }}
  >
    <ToastProvider>
      <View styles={{ flexDirection: 'column', width: '100%', gap: 48, padding: 16, paddingTop: 200 }}>
        <Triggers placement={TOP} />
        <Triggers placement={BOTTOM} />
      </View>
    </ToastProvider>
  </View>
);
