import type { ReactNode } from 'react';
import { Section } from '@/app/ui/cards/Section';
import { Block } from '@/app/ui/layout/Block';
import { strings } from '@/app/vocabulary';
import { EdgeToEdge } from '../page/EdgeToEdge';
import { ActiveLoans } from './ActiveLoans';
import { OutlinedPill } from './OutlinedPill';

export const PREVIEW_LENGTH = 5;

interface HistoryPreviewProps {
  activeLoans: number | null | undefined;
  onViewAll: () => void;
  /** The start of a list whose rows run from edge to edge. */
  children: ReactNode;
}

export function HistoryPreview({ activeLoans, onViewAll, children }: HistoryPreviewProps) {
  return (
    <Section noFlex label={strings.PORTFOLIO_SCREEN.INVESTMENT_HISTORY}>
      <ActiveLoans count={activeLoans} />
      <EdgeToEdge>{children}</EdgeToEdge>
      <Block alignCenter mt3>
        <OutlinedPill title={strings.PORTFOLIO_SCREEN.VIEW_ALL} onPress={onViewAll} />
      </Block>
    </Section>
  );
}
