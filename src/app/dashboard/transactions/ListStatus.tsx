import { Spinner } from '@/app/ui/buttons/Spinner';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { strings } from '@/app/vocabulary';

interface ListStatusProps {
  isAwaited: boolean;
  failed: boolean;
  isEmpty: boolean;
}

/** What stands under a list of transactions, or in its place. */
export function ListStatus({ isAwaited, failed, isEmpty }: ListStatusProps) {
  if (isAwaited) {
    return (
      <Block py2>
        <Spinner size="small" />
      </Block>
    );
  }
  if (!failed && !isEmpty) return null;

  return (
    <CustomText unmask small textCenter py2>
      {failed ? strings.RESULTS.ERROR_MESSAGE : 'No transactions'}
    </CustomText>
  );
}
