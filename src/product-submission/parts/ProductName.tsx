import { useStore } from '../addProductContext';
import { isLongEnough, Pack, SingleInput, usePageTexts } from './formParts';
import type { FormPageProps } from './FormScreen';
import { Slide } from './Slide';

export function ProductName({ onNext }: FormPageProps) {
  const { label, helper } = usePageTexts('name');
  const name = useStore((state) => state.product.name);
  const setProduct = useStore((state) => state.setProduct);
  return (
    <Slide title={label} explanation={helper} isValid={isLongEnough(name)} onNext={onNext}>
      <Pack />
      <SingleInput value={name} onChange={(name) => setProduct({ name })} label={label} />
    </Slide>
  );
}
