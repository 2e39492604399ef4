import { cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';

type StepElement = ReactElement<{ name?: string; children?: ReactNode }>;

export interface DeclaredStep {
  name: string;
  /** The step's place among the flow's children, absent ones included: one index for each level. */
  slot: number[];
  /** The screen element, inside the groups that hold it. */
  element: ReactElement;
}

/** The steps present among a flow's children, in order. */
export function declaredSteps(children: ReactNode, slot: number[] = []): DeclaredStep[] {
  if (Array.isArray(children)) {
    return children.flatMap((child: ReactNode, index) => declaredSteps(child, [...slot, index]));
  }
  if (!isStepOrGroup(children)) return [];

  const { name, children: members } = children.props;
  if (name) return [{ name, slot, element: children }];

  return declaredSteps(members, slot).map((step) => ({
    ...step,
    element: cloneElement(children, undefined, step.element),
  }));
}

/**
 * Puts the step on show back in its slot after it has left the list. A step that has taken that
 * slot is its alternative and not its successor, so it is left out meanwhile.
 */
export function keepShownStep(steps: DeclaredStep[], shown: DeclaredStep | undefined) {
  if (!shown || steps.some((step) => step.name === shown.name)) return steps;

  return [
    ...steps.filter((step) => compareSlots(step.slot, shown.slot) < 0),
    shown,
    ...steps.filter((step) => compareSlots(step.slot, shown.slot) > 0),
  ];
}

function compareSlots(slot: number[], other: number[]) {
  const differences = slot.map((index, level) => index - (other[level] ?? index));
  return differences.find((difference) => difference !== 0) ?? 0;
}

function isStepOrGroup(node: ReactNode): node is StepElement {
  return isValidElement(node);
}
