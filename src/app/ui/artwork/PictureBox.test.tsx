import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { lightTheme } from '@/app/ui/theme/lightTheme';
import { ThemeProvider } from '@/app/ui/theme/ThemeProvider';
import { PictureBox, type PictureBoxProps } from './PictureBox';

function show(props: Partial<PictureBoxProps>) {
  return render(
    <ThemeProvider theme={lightTheme}>
      <PictureBox testID="picture" canvas={[200, 100]} {...props} />
    </ThemeProvider>,
  );
}

test.each([
  [undefined, { width: 200, height: 100 }],
  [
    { width: 150, maxHeight: 150 },
    { width: 150, aspectRatio: 2 },
  ],
  [{ height: 40 }, { height: 40, aspectRatio: 2 }],
  [
    { width: 30, height: 30 },
    { width: 30, height: 30 },
  ],
])('completes the size %j from the canvas', async (style, expected) => {
  await show({ style });

  const box = screen.getByTestId('picture', { includeHiddenElements: true });
  const { width, height, aspectRatio } = StyleSheet.flatten(box.props.style);
  expect({ width, height, aspectRatio }).toEqual(expected);
});

test('only a labelled picture reaches screen readers', async () => {
  await show({});
  expect(screen.queryByTestId('picture')).toBeNull();

  await show({ 'aria-label': 'Alderquay' });
  expect(screen.getByRole('img', { name: 'Alderquay' })).toBeOnTheScreen();
});
