/*
 * Derives the team page's spacing and its row of work without a time from the number of members
 * and their counts.
 */
import { useMemo } from "react";
import type { ScheduleMember } from "@/providers/ScheduleStore";
import type { AnytimeCounts } from "./types";

/** The space beside a member's name and work without a time. */
export const getSpacingByMemberCount = (members: number): number => (members > 2 ? 5 : 4);

/**
 * The leading 0 covers an empty selection, for which Math.max would return -Infinity; a member
 * without a count is taken as 0.
 */
export const findHighestCountOfSelected = (
	anytimeCountPerUser: AnytimeCounts,
	users: readonly ScheduleMember[],
): number => Math.max(0, ...users.map(({ id }) => anytimeCountPerUser[id] ?? 0));

export const useAnytimeConditionals = (
	anytimeCountPerUser: AnytimeCounts,
	users: readonly ScheduleMember[],
) =>
	useMemo(() => {
		const highest = findHighestCountOfSelected(anytimeCountPerUser, users);
		return { someUserHasAny: highest > 0, someUserHasMultiple: highest > 1, highest };
	}, [anytimeCountPerUser, users]);
