import type { UiInteractionName } from '../generated/schema.ts';
import type { Account, User } from './types.ts';
import { nextId } from './users.ts';

/** Recording one again only moves its `updatedAt`. */
export function recordUiInteraction(
  user: User,
  interaction: UiInteractionName,
  account: Account | null,
  at = new Date(),
) {
  const accountSecureId = account?.id ?? null;
  let record = user.uiInteractions.find(
    (other) => other.interaction === interaction && other.accountSecureId === accountSecureId,
  );
  if (!record) {
    record = { id: nextId(user), interaction, userId: user.id, accountSecureId, createdAt: at };
    user.uiInteractions.push(record);
  }
  record.updatedAt = at;
  return record;
}
