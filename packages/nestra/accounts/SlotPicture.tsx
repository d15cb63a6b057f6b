import type { ImageSource } from '@component-factory/base';
import { ComposedElement } from '@component-factory/components';
import { AccountImageHelper } from '@vantor/core/screen-kit/images';
import { useImageVault } from '#images/useImageVault.ts';
import type { MoneySlot } from '#records/types.ts';

const Picture = ({ source, shape }: { source?: ImageSource; shape: 'round' | 'square' }) => (
  <ComposedElement
    mode="full"
    size="large"
    containerShape={shape}
    icon={source ? { source, resizeMode: 'cover' } : undefined}
    container={{ styles: { overflow: 'hidden' } }}
  />
);

const VaultPicture = ({ path }: { path: string }) => <Picture shape="square" source={useImageVault(path).image} />;

export const SlotPicture = ({ slot }: { slot: MoneySlot }) =>
  slot.isAccount ? <Picture shape="round" source={AccountImageHelper.getImage(slot)} /> : <VaultPicture path={slot.image} />;
