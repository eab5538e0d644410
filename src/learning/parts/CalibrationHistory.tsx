import { useNavigation } from '@react-navigation/native';

import { formatDateToFull } from '@/language/dates';
import { useTranslate } from '@/language/useTranslate';
import { ListRow } from '@/design-system/cards/ListRow';
import { Icon } from '@/design-system/kit/Icon';

import { useJourneyLogs } from '../journeyLogs';
import { words } from '../programWords';
import { History, HistoryRows } from './History';

/** The history of the tracker's summaries. */
export function CalibrationHistory() {
  const t = useTranslate();
  return <History title={t(words.history.calibrations)}>{(close) => <Calibrations close={close} />}</History>;
}

function Calibrations({ close }: { close: () => void }) {
  const t = useTranslate();
  const { navigate } = useNavigation();
  return (
    <HistoryRows
      query={useJourneyLogs('log_journey_calibrations')}
      empty={t(words.history.noCalibrations)}
      renderRow={({ id, calibration_date }) => (
        <ListRow
          icon="chart"
          tone="primary"
          title={formatDateToFull(calibration_date)}
          trailing={<Icon name="chev_right" />}
          onPress={() => {
            navigate('ProgramsStack', { screen: 'CalibrationEvaluation', params: { id } });
            close();
          }}
        />
      )}
    />
  );
}
