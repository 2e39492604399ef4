import { screen, userEvent } from '@testing-library/react-native';
import { renderUi } from '@/testing/renderUi';
import { Dropdown } from './Dropdown';
import { placeList } from './placeList';

const ITEMS = [
  { label: 'Canada', value: 'CA' },
  { label: 'Côte d’Ivoire', value: 'CI', testID: 'ivoryCoast' },
];

test('reports the item found by a search, closes, and leaves the shown choice to the caller', async () => {
  const onSelectItem = jest.fn();
  await renderUi(
    <Dropdown
      aria-label="Country"
      searchable
      items={ITEMS}
      value="CA"
      onSelectItem={onSelectItem}
    />,
  );

  await userEvent.press(screen.getByRole('button', { name: 'Country, Canada' }));
  await userEvent.type(screen.getByLabelText('Search'), "COTE D'IV");
  await userEvent.press(screen.getByRole('radio'));

  expect(onSelectItem.mock.calls).toEqual([[{ label: 'Côte d’Ivoire', value: 'CI' }]]);
  expect(screen.getByRole('button', { name: 'Country, Canada' })).toBeCollapsed();
});

test('only asks to open when the caller holds the flag', async () => {
  const setOpen = jest.fn();
  await renderUi(<Dropdown aria-label="Country" items={ITEMS} open={false} setOpen={setOpen} />);

  await userEvent.press(screen.getByRole('button', { name: 'Country' }));
  expect(setOpen.mock.calls).toEqual([[]]);
  expect(screen.queryByRole('radio')).toBeNull();
});

test.each([
  ['under its box', 'BOTTOM', 300, 800, { top: 344, height: 200 }],
  ['over its box when asked', 'TOP', 300, 800, { top: 96, height: 200 }],
  ['over a box near the bottom', 'AUTO', 700, 800, { top: 496, height: 200 }],
  ['under a box near the top', 'TOP', 20, 800, { top: 64, height: 200 }],
  ['clear of a keyboard that covers its box', 'BOTTOM', 700, 500, { top: 300, height: 200 }],
  ['shorter where neither side has room', 'BOTTOM', 100, 300, { top: 144, height: 156 }],
] as const)('the list opens %s', (_, direction, y, bottom, place) => {
  const box = { x: 16, y, width: 300, height: 40 };
  const room = { top: 0, bottom, right: 390 };
  expect(placeList({ box, room, height: 200, minWidth: 200, direction })).toMatchObject(place);
});
