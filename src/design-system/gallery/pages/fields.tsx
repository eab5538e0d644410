import { useState } from 'react';

import { Form } from '../../form/Form';
import { FormButton } from '../../form/FormButton';
import { FormField } from '../../form/FormField';
import { isFilled } from '../../form/formRules';
import { Checkbox } from '../../fields/Checkbox';
import { DateField } from '../../fields/DateField';
import { Icon } from '../../kit/Icon';
import { NumberField } from '../../fields/NumberField';
import { Picker } from '../../fields/Picker';
import { RadioButton } from '../../fields/RadioButton';
import { SegmentedControl } from '../../fields/SegmentedControl';
import { Slider } from '../../fields/Slider';
import { StarRating } from '../../fields/StarRating';
import { Switch } from '../../fields/Switch';
import { Text } from '../../kit/Text';
import { TextField } from '../../fields/TextField';
import { TimeField } from '../../fields/TimeField';
import { View } from '../../kit/View';
import { Wheel } from '../../fields/Wheel';
import { Example } from '../Example';
import type { GalleryPage } from '../GalleryPage';

const skinTypes = ['Normal', 'Oily', 'Dry', 'Combination'].map((label) => ({
  label,
  value: label.toLowerCase(),
}));
const countries = Array.from({ length: 250 }, (_, index) => ({
  value: index,
  label: `País número ${index + 1}`,
}));

function Fields() {
  const [text, setText] = useState('Crema hidratante');
  const [number, setNumber] = useState<number | null>(30);
  const [segment, setSegment] = useState(0);
  const [isOn, setOn] = useState(true);
  const [level, setLevel] = useState(0.4);
  const [skinType, setSkinType] = useState<string | null>(null);
  const [chosen, setChosen] = useState<number[]>([2, 999]);
  const [day, setDay] = useState('1994-05-17');
  const [time, setTime] = useState('20:00');
  const [minutes, setMinutes] = useState(5);
  const [stars, setStars] = useState(0);
  return (
    <>
      <Example name="Text fields">
        <TextField label="Name" placeholder="How shall we call you?" />
        <TextField
          label="Product"
          value={text}
          onChangeText={setText}
          hasClearButton
          hasCounter
          maxLength={40}
        />
        <TextField placeholder="Search" leading={<Icon name="search" />} trailing={<Icon name="barcode" />} />
        <TextField label="E-mail" defaultValue="nobody" error="This is no e-mail address" />
        <TextField label="Password" secureTextEntry defaultValue="secret" hint="At least six characters" />
        <TextField label="Note" multiline placeholder="How did your skin feel today?" />
        <NumberField label="Price" value={number} onChangeNumber={setNumber} trailing={<Text>€</Text>} />
      </Example>
      <Example name="A form with rules">
        <Form
          initialValues={{ subject: '', message: '' }}
          rules={{ subject: [{ passes: isFilled, message: 'chat.subjectError' }] }}
          onSubmit={({ subject }) => setText(subject)}
        >
          <FormField hasErrorAbove name="subject" label="Subject" />
          <FormField hasErrorAbove multiline name="message" label="Message" />
          <FormButton label="Send" />
        </Form>
      </Example>
      <Example name="Pickers">
        <Picker label="Skin type" isSheet items={skinTypes} value={skinType} onChange={setSkinType} />
        <Picker
          label="Countries"
          mode="multi"
          search="Search"
          items={countries}
          value={chosen}
          onChange={setChosen}
          isDoneDisabled={(selection) => selection.length === 0}
        />
        <DateField aria-label="Date of birth" value={day} onChange={setDay} latest="2030-01-01" />
        <TimeField aria-label="Reminder" value={time} onChange={setTime} />
        <View row style={{ width: 120 }}>
          <Wheel label="Minutes" last={59} value={minutes} onChange={setMinutes} />
        </View>
      </Example>
      <Example name="Choices">
        <SegmentedControl
          aria-label="Time of day"
          segments={[{ label: 'Morning' }, { label: 'Evening' }, { label: 'Both' }]}
          index={segment}
          onChangeIndex={setSegment}
        />
        <View row gap="xl" wrap>
          <RadioButton label="On" isSelected={isOn} onPress={() => setOn(true)} />
          <RadioButton label="Off" isSelected={!isOn} onPress={() => setOn(false)} />
          <RadioButton label="Disabled" disabled isSelected={false} onPress={() => undefined} />
          <Checkbox label="Checked" value={isOn} onValueChange={setOn} />
          <Checkbox label="Disabled" disabled value onValueChange={setOn} />
        </View>
        <View row gap="xl">
          <Switch aria-label="Reminders" value={isOn} onValueChange={setOn} />
          <Switch aria-label="Disabled" disabled value={isOn} onValueChange={setOn} />
        </View>
        <Slider aria-label="Level" value={level} onValueChange={setLevel} />
        <StarRating aria-label="Your rating" size={48} value={stars} onChange={setStars} />
        <StarRating aria-label="Average" size={24} value={3.4} />
      </Example>
    </>
  );
}

export const fields: GalleryPage = { title: 'Fields', Examples: Fields };
