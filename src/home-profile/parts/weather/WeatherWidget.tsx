import { memo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { formatTime } from '@/language/dates';

import { useWeatherPosition } from '../../useWeatherPosition';
import { useWeatherHook } from '../../weatherQuery';
import { countAlerts, placeNameOf } from '../../weatherReport';
import { SyncDialog } from './SyncDialog';
import { WeatherDetails } from './WeatherDetails';
import { WeatherInvitation } from './WeatherInvitation';
import { WeatherSummaryCard } from './WeatherSummaryCard';

/** Today's weather with advice for the skin, or an invitation to share the position. */
export const WeatherWidget = memo(function WeatherWidget() {
  const t = useTranslate();
  const { position, isDenied, enable } = useWeatherPosition();
  const { data: report, isFetching, refetch } = useWeatherHook(position);
  const details = useDisclose();
  const sync = useDisclose();
  if (!position) return <WeatherInvitation isDenied={isDenied} onEnable={enable} />;

  const place = (report && placeNameOf(report)) ?? t('weather.yourCity');
  const updated = report?.full_output.current?.last_updated;
  return (
    <>
      <WeatherSummaryCard
        place={place}
        lastUpdate={updated && formatTime(updated)}
        alerts={report ? countAlerts(report) : null}
        isLoading={isFetching}
        onPress={report ? details.onOpen : sync.onOpen}
        onSync={sync.onOpen}
      />
      {report && (
        <WeatherDetails isOpen={details.isOpen} onClose={details.onClose} place={place} report={report} />
      )}
      <SyncDialog
        isOpen={sync.isOpen}
        onClose={sync.onClose}
        onSync={() => {
          void refetch();
          sync.onClose();
        }}
      />
    </>
  );
});
