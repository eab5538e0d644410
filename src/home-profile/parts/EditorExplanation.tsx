import { SwirlSeparator } from '@/design-system/page/SwirlSeparator';
import { TextBold } from '@/design-system/components/TextBold';

/** Below the choice: what it is about, and how to be sure of it. */
export const EditorExplanation = ({ text }: { text: string }) => (
  <>
    <SwirlSeparator height={50} />
    <TextBold thinBold lineHeight={24} textAlign="center" text={text} />
  </>
);
