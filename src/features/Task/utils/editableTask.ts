import { getAssignedTeam, type TeamMember } from "@/components/AssignedTeamCard";
import type { TaskRecord } from "../hooks/useTaskQuery";

/** A task as its screen passes it to the forms that edit it. */
export interface EditableTask
	extends Pick<
		TaskRecord,
		"id" | "title" | "instructions" | "startAt" | "endAt" | "allDay" | "isRecurring"
	> {
	recurrenceSchedule?: TaskRecord["recurrenceSchedule"];
	assignedUsers: TeamMember[];
}

export const toEditableTask = ({
	id,
	title,
	instructions,
	startAt,
	endAt,
	allDay,
	isRecurring,
	recurrenceSchedule,
	assignedUsers,
}: TaskRecord): EditableTask => ({
	id,
	title,
	instructions,
	startAt,
	endAt,
	allDay,
	isRecurring,
	recurrenceSchedule,
	assignedUsers: getAssignedTeam(assignedUsers.nodes),
});
