/*
 * Draws one filled blob, pale blue unless a colour is given. Without ink it has no outline.
 */
import { Path } from 'react-native-svg';
import { Drawing, type TintedPictureProps } from './Drawing';

const PALE_BLUE = '#DCEAFA';

export function BlobShape({ color = PALE_BLUE, ...props }: TintedPictureProps) {
  return (
    <Drawing canvas={[121, 119]} {...props}>
      <Path
        d="M66 1c29 2 52 22 54 52s-14 58-46 64C40 123 6 104 1 70-3 35 28-2 66 1Z"
        fill={color}
      />
    </Drawing>
  );
}
