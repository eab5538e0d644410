import { useTranslate } from '@/language/useTranslate';
import { useColor, useKitMode } from '@/design-system/colors/colorMode';
import { Sheet } from '@/design-system/overlays/Sheet';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import type { WeatherLevel, WeatherParameter } from '../../weatherMappers';
import { adviceOf, type WeatherReport } from '../../weatherReport';

const emojis: Record<WeatherParameter, string> = {
  uv: '☀️',
  aqi: '🏭',
  humidity: '💧',
  temperature: '🌡️',
  wind: '🌬️',
};

const ramps = { green: 'green', yellow: 'amber', orange: 'orange', red: 'red' } as const;

/** One weather condition, such as the humidity, with its advice for the skin. */
function WeatherParameterRow({ parameter, level }: { parameter: WeatherParameter; level: WeatherLevel }) {
  const t = useTranslate();
  const isLight = useKitMode() === 'light';
  const color = useColor();
  const ramp = ramps[level.color];
  return (
    <View
      gap="xs"
      padding="lg"
      br="br40"
      style={{ backgroundColor: isLight ? color(`${ramp}70`, 0.7) : color(`${ramp}30`, 0.2) }}
    >
      <View row centerV gap="lg">
        <Text type="text70M" style={{ flexShrink: 0, maxWidth: '60%' }}>
          {`${emojis[parameter]}  ${t(`weather.${parameter}`)}`}
        </Text>
        <Text
          type="text70BO"
          color={isLight ? `${ramp}10` : `${ramp}60`}
          on={isLight ? `${ramp}70` : undefined}
          right
          shrink
          style={{ marginLeft: 'auto' }}
        >
          {t<string>(`weather.weatherResults.${level.title}`)}
        </Text>
      </View>
      <Text type="text80R" color="$textNeutralHeavy">
        {t<string>(`weather.weatherResults.${level.comment}`)}
      </Text>
    </View>
  );
}

interface WeatherDetailsProps {
  isOpen: boolean;
  onClose: () => void;
  place: string;
  report: WeatherReport;
}

export function WeatherDetails({ isOpen, onClose, place, report }: WeatherDetailsProps) {
  return (
    <Sheet isOpen={isOpen} onClose={onClose} title={place}>
      <View gap="md">
        {adviceOf(report).map(({ parameter, level }) => (
          <WeatherParameterRow key={parameter} parameter={parameter} level={level} />
        ))}
      </View>
    </Sheet>
  );
}
