import { useSeriousObjections } from '../../useSeriousObjections';
import { InfoBox } from './InfoBox';

/** Names the ingredients that the user avoids. For a product with a score, the score card does so. */
export function AvoidedBox() {
  const objections = useSeriousObjections();
  return objections ? <InfoBox text={objections} isWarning /> : null;
}
