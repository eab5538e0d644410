import { FlashList } from '@shopify/flash-list';
import dayjs from 'dayjs';
import { useMemo, useState } from 'react';

import { asTitle } from '@/language/asTitle';
import { useTranslate } from '@/language/useTranslate';
import { MonthGrid } from '@/design-system/calendar/MonthGrid';
import { Loaded } from '@/design-system/loading/Loaded';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';
import { Card } from '@/design-system/kit/Card';
import { showAlert } from '@/design-system/overlays/showAlert';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useToday } from '@/platform/clock/useToday';
import { pageWidth } from '@/platform/device/screen';

import type { PhotoDay } from '../photoLogs';
import { useGetAllPhotosQuery } from '../photoQueries';
import { usePagesBackTo } from '../usePagesBackTo';

interface PhotoCalendarProps {
  /** The chosen day, whose month shows first. */
  initialDate: string;
  onChoose: (day: PhotoDay) => void;
}

interface PhotoCompareCalendarModalProps extends PhotoCalendarProps {
  isOpen: boolean;
  onClose: () => void;
}

/** The days that have photos, month below month. */
export function PhotoCompareCalendarModal({ isOpen, onClose, ...calendar }: PhotoCompareCalendarModalProps) {
  const title = useTranslate()('selectDate');
  return (
    <SimpleModalFullScreen useSafeArea isOpen={isOpen} header={asTitle(title)} onClose={onClose}>
      <PhotoCalendar {...calendar} />
    </SimpleModalFullScreen>
  );
}

const pastMonths = 50;

const column = { width: '100%', maxWidth: pageWidth, alignSelf: 'center' } as const;

function PhotoCalendar({ initialDate, onChoose }: PhotoCalendarProps) {
  const t = useTranslate();
  const today = useToday();
  const months = useMemo(() => {
    const first = dayjs(today).startOf('month').subtract(pastMonths, 'month');
    return Array.from({ length: pastMonths + 2 }, (_, by) => first.add(by, 'month').format('YYYY-MM'));
  }, [today]);
  const initialMonth = initialDate.slice(0, 7);
  const [earliest, setEarliest] = useState(initialMonth);
  const query = useGetAllPhotosQuery();
  usePagesBackTo(`${earliest}-01`, query.data?.at(-1)?.date, query);

  const label = t('routineCalendar.photos');
  const dots = useMemo(() => {
    const dot = { key: 'photos', color: '$iconSuccessLight', label } as const;
    return Object.fromEntries(query.data?.map(({ date }) => [date, [dot]]) ?? []);
  }, [query.data, label]);
  const choose = (date: string) => {
    const day = query.data?.find((other) => other.date === date);
    if (day) onChoose(day);
    else showAlert(t('routines.photoTracker.emptyCompare'));
  };

  return (
    <Loaded size="screen" query={query}>
      {() => (
        <View flex aria-busy={query.isFetchingNextPage}>
          <FlashList
            data={months}
            initialScrollIndex={Math.max(0, months.indexOf(initialMonth))}
            extraData={dots}
            keyExtractor={(month) => month}
            onViewableItemsChanged={({ viewableItems: [first] }) => first && setEarliest(first.item)}
            renderItem={({ item: month }) => (
              <View paddingH="pagePad" paddingB="md" style={column}>
                <Card gap="md" paddingH="sm">
                  <Text center capitalize type="text70BO" color="$textNeutral" heading={3}>
                    {dayjs(`${month}-01`).format('MMMM YYYY')}
                  </Text>
                  <MonthGrid
                    month={month}
                    selected={initialDate}
                    today={today}
                    latest={today}
                    dots={dots}
                    ink="$textDefault"
                    onDayPress={choose}
                  />
                </Card>
              </View>
            )}
          />
        </View>
      )}
    </Loaded>
  );
}
