import { Grade } from '@/app/vocabulary';
import { Colors } from './Colors';

export function gradeColor(grade: string | null | undefined): string {
  return Colors[Object.values(Grade).find((known) => known === grade) ?? Grade.A];
}
