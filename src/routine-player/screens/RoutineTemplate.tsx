import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Loaded } from '@/design-system/loading/Loaded';
import { LoadingVelora } from '@/design-system/loading/LoadingVelora';
import { StateScreen } from '@/design-system/loading/StateScreen';

import { TemplateBuilder } from '../parts/TemplateBuilder';
import { readTemplate } from '../routineTemplate';
import type { PlayerRoutes } from '../routes';
import { templateQuery } from '../templateQueries';

type Props = NativeStackScreenProps<PlayerRoutes['HomeStack'], 'RoutineTemplate'>;

function NoData() {
  const t = useTranslate();
  return <StateScreen title={t('controls.messages.noData')} />;
}

/** Turns a template into a routine of the user's own. */
export function RoutineTemplate({ route: { params } }: Props) {
  const { data, isPersonalized = true } = params ?? {};
  const given = useMemo(() => readTemplate(data), [data]);
  const isWhole = typeof data === 'object' && data !== null && 'product_filter' in data;
  const stored = useQuery({ ...templateQuery(given?.id), enabled: given !== undefined && !isWhole });
  if (!given) return <NoData />;
  if (isWhole) return <TemplateBuilder template={given} isPersonalized={isPersonalized} />;
  return (
    <Loaded size="screen" query={stored} skeleton={<LoadingVelora />} empty={<NoData />}>
      {(template) => <TemplateBuilder template={template} isPersonalized={isPersonalized} />}
    </Loaded>
  );
}
