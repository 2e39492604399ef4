/*
 * Gives SectionHeader the look of the dark panel and pads its content. A top-level section is
 * ruled off at the bottom, while a nested one is a rounded, tinted box. Folding is left to
 * SectionHeader, as no open or closed state is held here.
 */
import type { ReactNode } from 'react';
import { Touchable } from '@/app/ui/buttons/Touchable';
import { SectionHeader } from '@/app/ui/cards/SectionHeader';
import { Block } from '@/app/ui/layout/Block';
import { makeStyles } from '@/app/ui/theme/makeStyles';

interface PanelSectionProps {
  title: string;
  /** For a section inside another. */
  nested?: boolean;
  children: ReactNode;
}

/** A collapsible section of the dark panel. */
export function PanelSection({ title, nested, children }: PanelSectionProps) {
  const styles = useStyles();

  // The control props are spread before the style, so the style chosen here wins.
  return (
    <SectionHeader
      unmask
      title={title}
      subSectionHeader={nested}
      textStyle={nested ? styles.nestedTitle : styles.title}
      style={nested ? styles.nested : styles.section}
      renderControl={(row, control) => (
        <Touchable {...control} style={nested ? styles.nestedControl : styles.control}>
          {row}
        </Touchable>
      )}
    >
      <Block container pb2>
        {children}
      </Block>
    </SectionHeader>
  );
}

/**
 * The nested box hides its overflow so that content is cut to the rounded corners. With a base of
 * 8, its header moves 26 to the left.
 */
const useStyles = makeStyles(({ colors, sizes }) => ({
  section: { borderBottomWidth: 1, borderBottomColor: colors.secondary },
  control: { paddingVertical: sizes.base / 2 },
  title: { color: colors.gray2, letterSpacing: 0.8 },
  nested: {
    marginTop: sizes.base,
    overflow: 'hidden',
    borderRadius: sizes.base,
    backgroundColor: colors.secondary,
  },
  // The tinted box already sets it apart, so the header's own indent is taken back.
  nestedControl: { marginLeft: -(sizes.base * 3 + 2) },
  nestedTitle: { color: colors.gray2 },
}));
