import { workOnTasks } from '../../frame/workerThread';
import { learnAll } from './knowledge';

workOnTasks(learnAll);
