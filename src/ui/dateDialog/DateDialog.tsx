import { Layer } from '../layer/Layer';
import { useLater } from '../layer/useLater';
import type { DateCardProps } from './DateCard';

/** Asks for a day between two others. */
export const DateDialog = ({ isOpen, ...card }: DateCardProps & { isOpen: boolean }) => (
  <Layer visible={isOpen}>
    <OpenCard {...card} />
  </Layer>
);

/** The login form has no use for it. */
const loadCard = async () => (await import('./DateCard')).DateCard;

function OpenCard(props: DateCardProps) {
  const Card = useLater(loadCard, props.onCancel);
  return Card && <Card {...props} />;
}
