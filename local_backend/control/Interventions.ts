/** What happens to a request in place of, or besides, its usual answer. */
export interface Intervention {
  verb: string;
  /** Below /api/v1; a member in braces stands for any: "/app/session/{id}/end". "*" is every path. */
  path: string;
  /** Answers with this status, without doing what was asked. */
  status?: number;
  /** Goes with `status`. A text is sent as it stands, even if it is broken JSON. */
  body?: unknown;
  /** The request waits at the gate of this name before anything else happens; `hold` of the control client sets it. */
  gate?: string;
  /** Does what was asked, then closes the connection without an answer. */
  loseAnswer?: boolean;
  /** For how many requests it holds; 1 when missing. */
  times?: number;
}

const matches = (pattern: string, path: string): boolean => {
  if (pattern === '*') return true;
  const [patternParts, parts] = [pattern.split('/'), path.split('/')];
  return (
    patternParts.length === parts.length &&
    patternParts.every((part, index) => part.startsWith('{') || part === parts[index])
  );
};

export class Interventions {
  pending: Intervention[] = [];

  add(intervention: Intervention): void {
    this.pending.push(intervention);
  }

  /** The oldest intervention for this request. Taking it counts as one use. */
  take(verb: string, path: string): Intervention | undefined {
    const found = this.pending.find((each) => each.verb === verb && matches(each.path, path));
    if (found) {
      found.times = (found.times ?? 1) - 1;
      if (found.times < 1) this.pending = this.pending.filter((each) => each !== found);
    }
    return found;
  }

  clear(): void {
    this.pending = [];
  }
}
