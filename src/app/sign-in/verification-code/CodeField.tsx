/*
 * Puts a code input above its error text.
 */
import type { ComponentProps } from 'react';
import { CodeInput } from '@/app/ui/inputs/code/CodeInput';
import { TextInputHint } from '@/app/ui/inputs/text/TextInputHint';
import { Block } from '@/app/ui/layout/Block';

export type CodeFieldProps = ComponentProps<typeof CodeInput> & { error?: string };

/**
 * `error` is split off because the input takes only a flag. `isError` follows the spread, so it
 * wins over one passed by the caller.
 */
export function CodeField({ error, ...input }: CodeFieldProps) {
  return (
    <Block mt2>
      <CodeInput {...input} isError={Boolean(error)} />
      <Block alignCenter mt1>
        <TextInputHint errorHint errorText={error} />
      </Block>
    </Block>
  );
}
