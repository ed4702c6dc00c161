/*
 * Chooses between the one-member page and the team page by the number of users, and gives both the
 * same props. The expanded state is held here, above both pages, so it survives a change from one
 * member to several.
 */
import { memo } from "react";
import type { ScheduleMember } from "@/providers/ScheduleStore";
import { DayView } from "./DayView";
import { TeamView } from "./TeamView";
import type { AnytimeCounts, DayProps } from "./types";
import { useDayView } from "./useDayView";

interface Props extends Omit<DayProps, "anytimeExpanded" | "onToggleAnytime" | "currentDate"> {
	/** At least one. */
	users: readonly ScheduleMember[];
	selectedDate: Date;
	anytimeCountPerUser: AnytimeCounts;
}

/** One member's day, or those of several side by side. */
export const DayViewLoader = memo(function DayViewLoader({
	users,
	selectedDate,
	anytimeCountPerUser,
	...scheduleProps
}: Props) {
	const anytimeState = useDayView();
	const dayProps = { ...scheduleProps, ...anytimeState, currentDate: selectedDate };
	const [user] = users;
	if (users.length > 1) {
		return <TeamView {...dayProps} users={users} anytimeCountPerUser={anytimeCountPerUser} />;
	}
	// An empty selection renders nothing.
	return user ? <DayView {...dayProps} user={user} /> : null;
});
