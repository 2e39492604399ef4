import { useState } from 'react';

/** The page that a `DayList` is on. `onPageCount` takes the count of each answer. */
export function usePager() {
  const [currentPage, setPageNumber] = useState(1);
  // Outlives its page, so that the pager stays while the next one loads, and after that fails.
  const [totalPageCount, setTotalPageCount] = useState<number | null>();

  function onPageCount(pageCount: number | null | undefined) {
    setTotalPageCount(pageCount);
    // A list that has shrunk may no longer have this page.
    setPageNumber((page) => Math.max(1, Math.min(page, pageCount ?? page)));
  }

  return { currentPage, totalPageCount, setPageNumber, onPageCount };
}
