import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { formatString } from './formatString';

describe('formatString', () => {
  it.each([
    ['fills by position', '{1} then {0}', ['a', 'b'], 'b then a'],
    ['repeats a value', '{0} and {0}', ['a'], 'a and a'],
    ['writes numbers, zero included', '${0} or ${1}', [25.5, 0], '$25.5 or $0'],
    ['ignores spare values', ' As it\u00a0is\n', ['a'], ' As it\u00a0is\n'],
    ['takes dollar signs literally', '$$ {0} $&', ["$& $1 $$ $'"], "$$ $& $1 $$ $' $&"],
    ['does not fill placeholders inside a value', '{0} {1}', ['{1}', 'b'], '{1} b'],
    ['leaves a gap for what is missing', '[{0}|{1}|{2}|{3}]', [null, undefined, NaN], '[|||]'],
  ])('%s', (_name, text, values, expected) => {
    expect(formatString(text, ...values)).toBe(expected);
  });

  it('sets elements between the pieces of text, with keys of their own', async () => {
    const complain = jest.spyOn(console, 'error');
    const link = <Text role="link">Free</Text>;

    await render(<Text>{formatString('Get a {0} Account for ${1}: {0}', link, 0)}</Text>);

    expect(screen.getByText('Get a Free Account for $0: Free')).toBeTruthy();
    expect(screen.getAllByRole('link')).toHaveLength(2);
    expect(complain).not.toHaveBeenCalled();
    complain.mockRestore();
  });
});
