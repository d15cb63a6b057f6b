import { ContainerWhiteGrow, withMultiApp } from '@vantor/core/screen-kit';
import type { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraRoute } from '#routes/useNestraRoute.ts';
import { GetPdfButton } from './GetPdfButton.tsx';
import { TransferDetailsQx } from './TransferDetailsQx.tsx';
import { TransferDetailsTvq } from './TransferDetailsTvq.tsx';

const TransferDetails = withMultiApp({ tvq: TransferDetailsTvq, qx: TransferDetailsQx });

/** A movement of money into a vault or out of it. */
export const TransferDetailsPage = () => {
  const { item } = useNestraRoute<typeof NestraPaths.NESTRA_TRANSFER_DETAILS>().params;
  const { hasProof, id } = item.transactionHistory ?? {};
  return (
    <ContainerWhiteGrow>
      <TransferDetails item={item} />
      {hasProof && id ? <GetPdfButton transactionId={id} /> : null}
    </ContainerWhiteGrow>
  );
};
