import type { AnalyticsTag } from '../../core/analytics/AnalyticsTags';
import { fireTag } from '../../core/analytics/fireTag';

type Act = () => void;

/** By then the drawer has slid out, and what opens on the screen below it is seen to open. */
const drawerIsGone = 400;

/** What presses in a drawer do: they count, close the drawer, then act. */
export function drawerActions(closeDrawer: () => void) {
  const press = (event: AnalyticsTag | null, act: Act) => () => {
    if (event) fireTag(event);
    closeDrawer();
    act();
  };
  return {
    atOnce: press,
    onceClosed: (event: AnalyticsTag | null, act: Act) =>
      press(event, () => setTimeout(act, drawerIsGone)),
  };
}
