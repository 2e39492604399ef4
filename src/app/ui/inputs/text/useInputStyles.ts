import { makeStyles } from '@/app/ui/theme/makeStyles';

/** The look that every typed field, and every box that resembles one, has in common. */
export const useInputStyles = makeStyles(({ colors, fonts, sizes }) => ({
  inputBorder: { borderWidth: 1, borderRadius: 7 },
  input: {
    fontSize: sizes.inputText,
    fontFamily: fonts.body,
    color: colors.bodyText,
    // The frame draws the focus, so the browser's own ring is turned off.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  inputContainer: {
    minHeight: 45,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: sizes.base * 2,
    paddingVertical: sizes.base,
    borderRadius: sizes.inputTextRadius,
  },
}));
