import { useSeriousObjections } from '../../useSeriousObjections';
import { InfoBox } from './InfoBox';

/** Says of a product without a score what otherwise stands below the score. */
export function AvoidedBox() {
  const objections = useSeriousObjections();
  return objections ? <InfoBox text={objections} isWarning /> : null;
}
