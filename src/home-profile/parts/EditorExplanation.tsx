import { SwirlSeparator } from '@/design-system/page/SwirlSeparator';
import { TextBold } from '@/design-system/texts/TextBold';

/** The text below an editor of the profile: what the field is about, and how to find out the right value. */
export const EditorExplanation = ({ text }: { text: string }) => (
  <>
    <SwirlSeparator height={50} />
    <TextBold thinBold lineHeight={24} textAlign="center" text={text} />
  </>
);
