/*
 * Checks for four kinds of request that pressing the confirm button twice moves on by one step and
 * fires one analytics tag. Each starter below runs the real hook of a request and reduces it to
 * `journey` and `confirm`, so one test body serves them all.
 */
import { act, renderHook } from '@testing-library/react';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import { useCreatePec } from '../approval/useCreatePec';
import { useAmcDeposit } from '../deposits/amc/useAmcDeposit';
import { useDevisDeposit } from '../deposits/quote/useDevisDeposit';
import { usePecOffline } from '../visitor/usePecOffline';

// The automatic mock sends nothing but records its calls, which the last check counts.
jest.mock('../../../core/analytics/fireTag');
jest.mock('../../../core/navigation/useBackButton');

const props = { componentId: 'request' };

/**
 * This hook has a general `goOn` that takes the step being left, so the starter binds it to
 * "benifit". The others already have a function without arguments.
 */
const confirmQuote = () => {
  const { journey, goOn } = useDevisDeposit(props);
  return { journey, confirm: () => goOn('benifit') };
};
const confirmClaim = () => {
  const { journey, confirmSelectedBenifit: confirm } = useAmcDeposit(props);
  return { journey, confirm };
};
const confirmApproval = () => {
  const { journey, confirmSelectedBenifit: confirm } = useCreatePec(props);
  return { journey, confirm };
};
const startVisit = () => {
  const { journey, startPecRequest: confirm } = usePecOffline(props);
  return { journey, confirm };
};

// Each row gives the name, the starter, the step expected after two presses, and the tag of the
// first step.
test.each([
  ['quote', confirmQuote, 'form', AnalyticsTags.devisSelectBenef],
  ['claim', confirmClaim, 'form', AnalyticsTags.amcDepotValidateChoiceBenef],
  ['prior approval', confirmApproval, 'form', AnalyticsTags.pecCreation1],
  ['visitor’s request', startVisit, 'phone', AnalyticsTags.pecExternRequestNow],
])('a second press skips no step of a %s', async (_, useRequest, next, event) => {
  // The asynchronous `act` lets work that the hook starts at mount settle before the first press.
  const { result } = await act(async () =>
    renderHook<ReturnType<typeof useRequest>, unknown>(useRequest),
  );
  // `result.current` is read anew for each press, so the second one calls the function of the
  // render that followed the first.
  act(() => result.current.confirm());
  act(() => result.current.confirm());
  expect(result.current.journey.step).toBe(next);
  // Other tags may fire too; only those of this step are counted.
  expect(jest.mocked(fireTag).mock.calls.filter(([tag]) => tag === event)).toHaveLength(1);
});
