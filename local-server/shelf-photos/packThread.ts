import { workOnTasks } from '../frame/workerThread';
import { recognizePacks, type Pack } from './recognizePacks';

export interface PackTask {
  texts: readonly string[];
  catalogue: readonly Pack[];
}

workOnTasks(({ texts, catalogue }: PackTask) => recognizePacks(texts, catalogue));
