/*
 * Stands in for the steps while there is nothing to show of them yet or a request is being sent.
 * It repeats the first step's title under a head whose back button calls `leave`, and passes the
 * indicator an explicit null child when nothing is being sent.
 */
import { translate } from '../../../core/i18n/translate';
import { LoadingIndicator } from '../../../ui/basics/LoadingIndicator';
import { JourneyHead } from '../../../ui/pages/JourneyHead';
import { JourneyTitle } from '../../../ui/pages/JourneyTitle';

type Props = { isSending: boolean; leave: () => void };

/** Only a request that is on its way keeps the member. */
export const Waiting = ({ isSending, leave }: Props) => (
  <>
    <JourneyHead back={leave}>
      <JourneyTitle
        line={translate('create_pec_title')}
        title={translate('create_pec_sub_title_first_step')}
        letters="asWritten"
      />
    </JourneyHead>
    {isSending ? (
      <LoadingIndicator isLoading />
    ) : (
      <LoadingIndicator isLoading>{null}</LoadingIndicator>
    )}
  </>
);
