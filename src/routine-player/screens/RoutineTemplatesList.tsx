import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import type { PlayerRoutes } from '../routes';
import { TemplateList } from '../TemplateList';

type Props = NativeStackScreenProps<PlayerRoutes['HomeStack'], 'RoutineTemplatesList'>;

export const RoutineTemplatesList = ({ route }: Props) => <TemplateList {...route.params} />;
