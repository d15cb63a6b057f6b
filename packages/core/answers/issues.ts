import * as v from 'valibot';

export type Issue = v.BaseIssue<unknown>;

/** Adds the faults of a part, told from the record or list that holds it. */
export const within = (input: unknown, key: string | number, issues: readonly Issue[], earlier: Issue[] = []): Issue[] => {
  const item: v.UnknownPathItem = { type: 'unknown', origin: 'value', input, key, value: undefined };
  for (const issue of issues) earlier.push({ ...issue, path: [item, ...(issue.path ?? [])] });
  return earlier;
};

const MOST_TOLD = 5;

/** Where the faults are and what was expected there; never what the answer holds. */
export const describeIssues = (issues: readonly Issue[]): string => {
  const told = issues.slice(0, MOST_TOLD).map((issue) => `"${v.getDotPath(issue) ?? ''}" is no ${issue.expected ?? issue.type}`);
  return [...told, ...(issues.length > MOST_TOLD ? [`${issues.length - MOST_TOLD} more`] : [])].join(', ');
};
