import { GeneralViewDetailsDisplayGroup } from '../GeneralViewDetailsDisplayGroup.tsx';
import { GeneralViewDetailReceived } from './GeneralViewDetailReceived.tsx';

/** All that a cycle brought in, day by day. */
export const GeneralViewDetailReceivedPage = () => (
  <GeneralViewDetailsDisplayGroup>
    <GeneralViewDetailReceived />
  </GeneralViewDetailsDisplayGroup>
);
