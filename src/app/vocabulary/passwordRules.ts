export const MINIMUM_PASSWORD_LENGTH = 8;

export const DECIMAL_DIGIT_REGEX = /[0-9]/;
/** The 32 printable ASCII punctuation characters. */
export const SPECIAL_CHARACTER_REGEX = /[!-/:-@[-`{-~]/;
export const CAPITAL_LETTER_REGEX = /[A-Z]/;
export const LOWERCASE_LETTER_REGEX = /[a-z]/;
