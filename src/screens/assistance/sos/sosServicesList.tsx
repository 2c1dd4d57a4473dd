/*
 * Describes the services that the accordion on the assistance page shows, as fixed data built once
 * when the module loads. The accordion draws the rows, and LumoSosView fires the event of the row
 * that is pressed.
 */
import { type AnalyticsTag, AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import type { IconName } from '../../../ui/icon/glyphs';
import { Icon } from '../../../ui/icon/Icon';
import type { AccordionRow } from '../kit/Accordion';

/**
 * The tag travels with its row, so the press handler needs no index or second list that would have
 * to keep the same order.
 */
type SosService = AccordionRow & { event: AnalyticsTag };

/**
 * Gives the icons one size and colour; a name outside IconName does not compile.
 */
const drawing = (name: IconName) => <Icon name={name} size={scale(22)} color={color.forestGreen} />;

/** What the assistance does for members. */
export const sosServicesList: readonly SosService[] = [
  {
    title: 'lumo_sos_service_1_label',
    content: 'lumo_sos_service_1_description',
    icon: drawing('headset'),
    event: AnalyticsTags.lumoSosHelpline,
  },
  {
    title: 'lumo_sos_service_2_label',
    content: 'lumo_sos_service_2_description',
    icon: drawing('doctor'),
    event: AnalyticsTags.lumoSosAdvice,
  },
  {
    title: 'lumo_sos_service_3_label',
    content: 'lumo_sos_service_3_description',
    icon: drawing('ambulance'),
    event: AnalyticsTags.lumoSosTransport,
  },
  {
    title: 'lumo_sos_service_4_label',
    content: 'lumo_sos_service_4_description',
    icon: drawing('hospital-building'),
    event: AnalyticsTags.lumoSosAccompaniment,
  },
];
