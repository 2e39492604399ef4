import type { BlockProps } from '@/app/ui/layout/Block';
import { PaginationArrows } from './PaginationArrows';

interface PaginationProps extends BlockProps {
  /** Counted from 1. */
  currentPage?: number | null;
  totalPageCount?: number | null;
  setPageNumber: (page: number) => void;
  /** Outlined in place of filled. */
  clearStyle?: boolean;
}

/** The pager under a list. The list owns the page number. */
export function PaginationWithPageNumber({
  currentPage,
  totalPageCount,
  setPageNumber,
  ...props
}: PaginationProps) {
  const page = currentPage ?? 0;
  const pageCount = totalPageCount ?? 0;

  return (
    <PaginationArrows
      currentPage={page}
      pageCount={pageCount}
      showPrev={page > 1}
      showNext={page < pageCount}
      prevOnPress={() => setPageNumber(page - 1)}
      nextOnPress={() => setPageNumber(page + 1)}
      {...props}
    />
  );
}
