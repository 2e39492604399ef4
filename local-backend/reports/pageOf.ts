/*
 * Cuts one page, counted from 1, out of a complete list.
 */
import type { PaginationAttributes } from '../generated/schema.ts';

export function pageOf<T>(all: T[], pagination?: PaginationAttributes | null) {
  const pageNumber = pagination?.pageNumber ?? 1;
  const size = pagination?.resultsPerPage ?? 25;
  // Page 2 of size 25 takes indexes 25 to 49. A page past the end is empty, while the totals still
  // describe the whole list.
  const items = all.slice((pageNumber - 1) * size, pageNumber * size);
  return {
    items,
    paginationMetadata: {
      pageNumber,
      count: items.length,
      totalCount: all.length,
      totalPageCount: Math.ceil(all.length / size),
    },
  };
}
