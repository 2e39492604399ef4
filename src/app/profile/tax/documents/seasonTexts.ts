import { formatString, strings } from '@/app/vocabulary';

const { TAX_CENTER } = strings;

const MAY = 4;
const OCTOBER = 9;

/** Whether the year that is being reported has its documents yet. The summer has no banner. */
export function seasonTexts(today: Date, newestTaxYear: number | null | undefined) {
  const isFilingSeason = today.getMonth() <= MAY;
  const showsBanner = isFilingSeason || today.getMonth() >= OCTOBER;
  const reportingYear = today.getFullYear() - (isFilingSeason ? 1 : 0);
  const isAvailable = newestTaxYear === reportingYear;
  const banner = isAvailable ? TAX_CENTER.NOW_AVAILABLE : TAX_CENTER.AVAILABLE_SOON;

  return {
    banner: showsBanner ? formatString(banner, reportingYear) : null,
    detail: isAvailable ? TAX_CENTER.TAX_DOCUMENT_DETAIL : TAX_CENTER.EMAIL_WHEN_AVAILABLE,
  };
}
