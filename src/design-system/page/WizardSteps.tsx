import { useInsets } from '../kit/useInsets';
import { View } from '../kit/View';
import { PaginationStep } from '../pager/PaginationStep';

interface WizardStepsProps {
  /** The names of the steps, in their order. */
  labels: readonly string[];
  current: number;
}

/** Shows the steps of a task and which of them is the current one; stands at the screen's lower edge. */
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
