import { useInsets } from '../kit/useInsets';
import { View } from '../kit/View';
import { PaginationStep } from '../pager/PaginationStep';

interface WizardStepsProps {
  /** In the order in which they come. */
  labels: readonly string[];
  current: number;
}

/** Below a task in several steps: how far it has come. */
export function WizardSteps({ labels, current }: WizardStepsProps) {
  const { bottom } = useInsets();
  return (
    <View paddingH="pagePad" style={{ paddingBottom: bottom }}>
      <PaginationStep
        currentPage={current}
        steps={labels.map((label, place) => ({ label, isFinished: place < current }))}
      />
    </View>
  );
}
