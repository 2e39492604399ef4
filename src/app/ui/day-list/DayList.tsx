import type { ReactNode } from 'react';
import { LoadFailure } from '@/app/ui/banners/LoadFailure';
import { PaginationWithPageNumber } from '@/app/ui/banners/PaginationWithPageNumber';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { DayListHeader } from './DayListHeader';

interface DayListProps {
  loading: boolean;
  /** Shown in place of the whole list, once its first page has stopped loading. */
  emptyText?: string;
  /** Shown in place of the rows of a page that failed to load. */
  error: string | null;
  onRetry: () => unknown;
  currentPage: number;
  /** Without it there is no pager. */
  totalPageCount?: number | null;
  setPageNumber: (page: number) => void;
  children: ReactNode;
}

/** A page of `DayRow`s. The list does not scroll: the screen around it does. */
export function DayList({ loading, emptyText, error, onRetry, children, ...pager }: DayListProps) {
  if (emptyText && !loading && pager.currentPage === 1) {
    return (
      <CustomText unmask textCenter p3>
        {emptyText}
      </CustomText>
    );
  }

  return (
    <Block fullWidth>
      <DayListHeader loading={loading} />
      {!loading && <LoadFailure message={error} onRetry={onRetry} />}
      {children}
      {typeof pager.totalPageCount === 'number' && (
        <PaginationWithPageNumber clearStyle my1={false} my2 {...pager} />
      )}
    </Block>
  );
}
