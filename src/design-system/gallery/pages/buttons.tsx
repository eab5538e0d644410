import { Button } from '../../kit/Button';
import { Example } from '../Example';
import type { GalleryPage } from '../GalleryPage';

const press = () => undefined;

export const buttons: GalleryPage = {
  title: 'Buttons',
  Examples: () => (
    <>
      <Example name="Sizes" row>
        <Button size="xSmall" label="Extra small" onPress={press} />
        <Button size="small" label="Small" onPress={press} />
        <Button label="Medium" onPress={press} />
        <Button size="large" label="Large" onPress={press} />
        <Button size="huge" icon="play" label="Huge" onPress={press} />
      </Example>
      <Example name="Looks" row>
        <Button label="Filled" onPress={press} />
        <Button label="Outline" outline onPress={press} />
        <Button label="Outline in a colour" outline="$outlineGeneral" onPress={press} />
        <Button label="Ghost" ghost onPress={press} />
        <Button label="Disabled" disabled onPress={press} />
        <Button label="Disabled" outline disabled onPress={press} />
        <Button label="Busy" busy onPress={press} />
      </Example>
      <Example name="Grounds" row>
        <Button label="Success" bg="$backgroundSuccessHeavy" onPress={press} />
        <Button label="Warning" bg="$backgroundWarningHeavy" onPress={press} />
        <Button label="Danger" bg="$backgroundDangerHeavy" onPress={press} />
        <Button label="General" bg="$backgroundGeneralHeavy" onPress={press} />
        <Button label="Primary light" bg="$violet" onPress={press} />
        <Button label="Neutral" bg="$backgroundNeutral" onPress={press} />
        <Button label="Inverted" bg="$backgroundInverted" onPress={press} />
      </Example>
      <Example name="Icons" row>
        <Button label="Left" icon="search" onPress={press} />
        <Button label="Right" icon="success" iconRight onPress={press} />
        <Button icon="close" aria-label="Close" onPress={press} />
        <Button ghost icon="close" aria-label="Close" onPress={press} />
      </Example>
      <Example name="Full width, with a long label">
        <Button
          fullWidth
          label="Añadir este producto a mi rutina de la mañana y de la noche"
          onPress={press}
        />
      </Example>
    </>
  ),
};
