import { workOnTasks } from '../frame/workerThread';
import type { Label } from './labelsOf';
import { recognizePacks, type Pack } from './recognizePacks';

export interface PackTask {
  labels: readonly Label[];
  catalogue: readonly Pack[];
}

workOnTasks(({ labels, catalogue }: PackTask) => recognizePacks(labels, catalogue));
