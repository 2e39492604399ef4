/*
 * Lists a loan's scores with their labels and maximums, and works out what percentage of its
 * maximum a score fills. gradeScores builds the full list first and filters it last, so the
 * written order survives.
 */
import { strings } from '@/app/vocabulary';
import type { Loan } from '../Loan';

const copy = strings.LRO_DETAILS;

interface GradeScore {
  label: string;
  info?: string;
  score: number | null | undefined;
  maximum: number;
  /** By default, whenever there is a score. */
  isShown?: boolean;
}

/** The scores behind a loan's grade, the most important first. */
export function gradeScores(loan: Loan): GradeScore[] {
  const scores: GradeScore[] = [
    {
      label: copy.LOAN_TO_ARV_SCORE,
      info: copy.LOAN_TO_ARV_SCORE_INFO,
      score: loan.loanToValueScore,
      maximum: 10,
    },
    {
      label: copy.QUALITY_OF_REPORT_SCORE,
      score: loan.qualityOfValuationReportScore,
      maximum: 4,
      isShown: Boolean(loan.qualityOfValuationReportScore),
    },
    {
      label: copy.SKIN_IN_THE_GAME_SCORE,
      info: copy.SKIN_IN_THE_GAME_INFO,
      score: loan.skinInTheGameScore,
      maximum: 10,
    },
    {
      label: copy.LOCATION_SCORE,
      score: loan.locationScore,
      maximum: 8,
      isShown: typeof loan.borrowerExperienceScore === 'number',
    },
    { label: copy.BORROWER_EXPERIENCE_SCORE, score: loan.borrowerExperienceScore, maximum: 5 },
    {
      label: copy.BORROWER_COMMITMENT_SCORE,
      info: copy.BORROWER_COMMITMENT_INFO,
      score: loan.borrowerCommitmentScore,
      maximum: 1,
    },
  ];
  // The ?? falls back to the score check when a row sets no isShown; an explicit false hides the
  // row. A score of 0 passes that fallback.
  return scores.filter(({ score, isShown }) => isShown ?? typeof score === 'number');
}

/**
 * A missing score counts as 0. 7 of 8 is 87.5 and rounds to 88; 12 of 10 is cut to 100. The
 * maximum must not be 0.
 */
export const filledPercent = (score: number | null | undefined, maximum: number) =>
  Math.min(100, Math.max(0, Math.round(((score ?? 0) / maximum) * 100)));
