import { memo, useEffect, useMemo, useState, type ReactNode } from 'react';

import type { ColorToken } from '@/design-system/colors/colorTable';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { TextBold } from '@/design-system/texts/TextBold';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import type { FilledIconName } from '@/design-system/kit/useIconPath';
import { View } from '@/design-system/kit/View';

import { ContentButton, type ContentButtonProps } from './ContentButton';
import { linesOf, readLine, type MarkupLine } from './markupLines';
import { isOwnPicture } from './isOwnPicture';
import type { PictureLine } from './pictureMarks';
import { YoutubeEmbed } from './YoutubeEmbed';

/** Text for reading: a little more air between its lines than in the rest of the app. */
const reading = { lineHeight: 24 } as const;

/** A list item, whose marker stands beside the first line, however long the text gets. */
function MarkedLine({ marker, children }: { marker?: ReactNode; children: ReactNode }) {
  return (
    <View row gap="md">
      <View center style={{ width: 20, height: reading.lineHeight }}>
        {marker}
      </View>
      <View flex>{children}</View>
    </View>
  );
}

const dot = (
  <View center br="br100" bg="$backgroundPrimaryHeavy" style={{ width: 18, height: 18 }}>
    <Icon name="sparkle" size={12} color="$textDefaultLight" />
  </View>
);

const verdicts = {
  good: { icon: 'success', color: '$iconSuccessLight' },
  bad: { icon: 'alert_info', color: '$iconDangerLight' },
} as const satisfies Record<string, { icon: FilledIconName; color: ColorToken }>;

interface MarkupPictureProps extends PictureLine {
  isFirst: boolean;
}

function MarkupPicture({ address, alt, isFirst }: MarkupPictureProps) {
  const [ratio, setRatio] = useState(4 / 3);
  return (
    <View hidden br="br40" style={isFirst ? { height: 200 } : { aspectRatio: ratio }}>
      <CacheImage
        source={address}
        alt={alt}
        onLoad={({ source: { width, height } }) => width && height && setRatio(width / height)}
        style={{ flex: 1 }}
      />
    </View>
  );
}

interface ElementProps {
  line: MarkupLine;
  isFirst: boolean;
  isForeign?: boolean;
  button?: ContentButtonProps;
}

function Element({ line, isFirst, isForeign, button }: ElementProps) {
  switch (line.kind) {
    case 'picture':
      return isForeign && !isOwnPicture(line.address) ? null : <MarkupPicture {...line} isFirst={isFirst} />;
    case 'heading':
      return (
        <Text
          type={line.rank === 2 ? 'text50M' : 'text65M'}
          color="$textPrimary"
          heading={line.rank}
          {...(isFirst && line.rank === 2 ? { center: true } : { marginT: 'md', marginB: 'xs' })}
        >
          {line.text}
        </Text>
      );
    case 'bullet':
      return (
        <MarkedLine marker={dot}>
          <TextBold thinBold text={line.text} mainColor="$textDefault" {...reading} />
        </MarkedLine>
      );
    case 'indented':
      return (
        <MarkedLine>
          <TextBold text={`- ${line.text}`} {...reading} />
        </MarkedLine>
      );
    case 'good':
    case 'bad': {
      const { icon, color } = verdicts[line.kind];
      return (
        <MarkedLine marker={<Icon group="icons.filled" name={icon} size={20} color={color} />}>
          <TextBold thinBold text={line.text} mainColor="$textDefault" boldColor={color} {...reading} />
        </MarkedLine>
      );
    }
    case 'box':
      return (
        <View bg="$backgroundGeneralLight" br="br40" padding="lg" marginV="md">
          <TextBold
            text={line.text}
            mainColor="$textDefault"
            fontSize={line.fontSize}
            lineHeight={line.fontSize + 8}
          />
        </View>
      );
    case 'bold':
      return <TextBold thinBold text={line.text} mainColor="$textDefault" {...reading} />;
    case 'button':
      return <ContentButton {...button} />;
    case 'video':
      return <YoutubeEmbed video_id={line.id} isStory={line.isStory} />;
    case 'italic':
      return (
        <Text italic color="$textNeutral" {...reading}>
          {line.text}
        </Text>
      );
    case 'text':
      return <Text {...reading}>{line.text}</Text>;
  }
}

interface LineProps extends Omit<ElementProps, 'line'> {
  text: string;
}

/** Memoised: while a text streams in, only its last line re-renders. */
const Line = memo(function Line({ text, ...props }: LineProps) {
  const line = useMemo(() => readLine(text), [text]);
  return line ? <Element line={line} {...props} /> : null;
});

const linesAtOnce = 12;

/** The number of lines to render so far: long texts are rendered in portions, so that the screen stays responsive. */
function useGrowing(total: number): number {
  const [drawn, setDrawn] = useState(linesAtOnce);
  useEffect(() => {
    // The timer isn't cleared: new lines may come faster than it fires on a slow phone.
    if (drawn <= total) setTimeout(() => setDrawn((now) => Math.max(now, drawn + linesAtOnce)));
  }, [drawn, total]);
  return drawn;
}

interface MarkdownToReactProps {
  content: string;
  /** The buttons in the text, by the line that stands for each. */
  btn_mapper?: Readonly<Record<string, ContentButtonProps>> | null;
  /** For texts by others: pictures on foreign hosts aren't loaded, because they can track the reader. */
  isForeign?: boolean;
}

/** A text in the app's own markup, one element a line. */
export const MarkdownToReact = memo(function MarkdownToReact({
  content,
  btn_mapper,
  isForeign,
}: MarkdownToReactProps) {
  const lines = useMemo(() => linesOf(content), [content]);
  const drawn = useGrowing(lines.length);
  return (
    <View gap="lg">
      {lines.slice(0, drawn).map((text, index) => (
        <Line
          key={index}
          text={text}
          isFirst={!index}
          isForeign={isForeign}
          button={btn_mapper && Object.hasOwn(btn_mapper, text) ? btn_mapper[text] : undefined}
        />
      ))}
    </View>
  );
});
