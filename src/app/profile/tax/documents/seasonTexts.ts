import { formatString, strings } from '@/app/vocabulary';

const { TAX_CENTER } = strings;

const JANUARY = 0;
const MAY = 4;
const OCTOBER = 9;

/**
 * Whether the year that is being reported has its documents yet. There is no banner in summer, nor
 * after January for whoever has none by then: those who joined this year never get them.
 */
export function seasonTexts(today: Date, newestTaxYear: number | null | undefined) {
  const isFilingSeason = today.getMonth() <= MAY;
  const reportingYear = today.getFullYear() - (isFilingSeason ? 1 : 0);
  const isAvailable = newestTaxYear === reportingYear;
  const isExpected = today.getMonth() === JANUARY || today.getMonth() >= OCTOBER;
  const showsBanner = isExpected || (isAvailable && isFilingSeason);
  const banner = isAvailable ? TAX_CENTER.NOW_AVAILABLE : TAX_CENTER.AVAILABLE_SOON;

  return {
    banner: showsBanner ? formatString(banner, reportingYear) : null,
    detail: isAvailable
      ? formatString(TAX_CENTER.TAX_DOCUMENT_DETAIL, reportingYear)
      : TAX_CENTER.EMAIL_WHEN_AVAILABLE,
  };
}
