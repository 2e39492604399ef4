/*
 * Introduces the grade and draws one labelled bar for each entry of gradeScores. The label is also
 * the React key, so it must be unique, and it names the meter for screen readers. Only entries
 * with info get a tooltip handler.
 */
import { Block } from '@/app/ui/layout/Block';
import { strings } from '@/app/vocabulary';
import type { SectionProps } from '../Loan';
import { PanelText } from '../panel/PanelText';
import { GradeBar } from './GradeBar';
import { gradeScores } from './gradeScores';

export function GradeFactors({ loan, onPressInfo }: SectionProps) {
  return (
    <>
      <PanelText small light>
        {strings.LRO_DETAILS.GRADE_FACTORS_DESCRIPTION}
      </PanelText>
      {gradeScores(loan).map(({ label, info, score, maximum }) => (
        <Block key={label} mt2>
          <PanelText mb1 onPressTooltip={info ? () => onPressInfo(info) : undefined}>
            {label}
          </PanelText>
          <GradeBar label={label} score={score} maximum={maximum} />
        </Block>
      ))}
    </>
  );
}
