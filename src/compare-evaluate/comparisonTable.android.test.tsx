import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { ComparisonTable } from './parts/ComparisonTable';
import { ComparisonTableRow } from './parts/ComparisonTableRow';

const ids = Array.from({ length: 50 }, (_, id) => id);

it('draws on a phone what is near the view, wherever it is scrolled to', () => {
  render(
    <ComparisonTable cellWidth={100}>
      <ComparisonTableRow fixed height={50} data={ids} comparing={(id) => `Column ${id}`} />
      {ids.map((row) => (
        <ComparisonTableRow key={row} height={90} data={ids} comparing={(column) => `${row}/${column}`} />
      ))}
    </ComparisonTable>,
  );
  expect(screen.getByText('0/0')).toBeTruthy();
  expect(screen.queryByText('49/49')).toBeNull();
  fireEvent.scroll(screen.getByText('0/0'), { nativeEvent: { contentOffset: { x: 4600, y: 0 } } });
  expect(screen.getByText('0/49')).toBeTruthy();
  expect(screen.queryByText('0/0')).toBeNull();
});

it('marks the best cells unless the table marks none, and says where there is no value', () => {
  const products = [{ score: 80 }, { score: 0 }, {}];
  const table = (isHighlightBest: boolean) => (
    <ComparisonTable isHighlightBest={isHighlightBest}>
      {false}
      <ComparisonTableRow
        headerCellContent="Score"
        data={products}
        comparing="score"
        getBestBy="desc"
        bestCellTextStyle={{ color: '$textDanger' }}
      />
    </ComparisonTable>
  );
  const colorOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style).color;
  render(table(true));
  expect(colorOf('80')).not.toBe(colorOf('0'));
  expect(screen.getByText('-')).toBeTruthy();
  screen.rerender(table(false));
  expect(colorOf('80')).toBe(colorOf('0'));
});
