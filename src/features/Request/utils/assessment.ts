import type { TeamMember } from "@/components/AssignedTeamCard";
import type { NamedForm } from "@/components/FormSelector";
import {
	type ChosenSchedule,
	getDefaultEndTime,
	moveWholeDays,
	readChosenSchedule,
} from "@/components/InputDateTime";

/** Which part of an assessment a form changes. */
export const AssessmentFieldType = {
	Assessment: "assessment",
	Instructions: "instructions",
	Schedule: "schedule",
	AssignedUsers: "assignedUsers",
} as const;
export type AssessmentFieldType = (typeof AssessmentFieldType)[keyof typeof AssessmentFieldType];

/** An assessment as the service returns it, and as the form of a new request contains it. */
export interface AssessmentValue {
	/** Empty for an unsaved assessment. */
	id: string;
	instructions?: string | null;
	startAt?: string | null;
	endAt?: string | null;
	allDay?: boolean;
	assignedUsers?: { nodes: readonly { id: string; fullName: string }[] };
	jobForms?: { nodes: readonly NamedForm[] };
}

/** The values of an assessment's form. */
export interface AssessmentFormValues {
	instructions: string;
	schedule: ChosenSchedule;
	assignedUsers: TeamMember[];
	/** Undefined if no forms were selected. */
	selectedForms?: NamedForm[];
}

export const getTeam = (assessment: AssessmentValue | null | undefined): TeamMember[] =>
	(assessment?.assignedUsers?.nodes ?? []).map(({ id, fullName }) => ({ id, name: fullName }));

export const toAssignedUsers = (team: readonly TeamMember[]) => ({
	nodes: team.map(({ id, name }) => ({ id, fullName: name })),
});

/** The reverse of `convertAssessmentData`. */
export const toFormValues = (
	assessment: AssessmentValue | null | undefined,
	timeZone: string,
): Required<AssessmentFormValues> => ({
	instructions: assessment?.instructions ?? "",
	schedule: readChosenSchedule(assessment ?? {}, timeZone),
	assignedUsers: getTeam(assessment),
	selectedForms: [...(assessment?.jobForms?.nodes ?? [])],
});

/** Converts the values of an assessment's form to what a new request's form contains. The reverse of `toFormValues`. */
export function convertAssessmentData(
	{ instructions, schedule, assignedUsers, selectedForms }: AssessmentFormValues,
	assessmentBefore: AssessmentValue | undefined,
	timeZone: string,
): AssessmentValue {
	const { startDate, startTime, endTime, wholeDays } = schedule;
	const wholeDayPeriod = startDate && moveWholeDays(startDate, wholeDays, timeZone);
	const start = startDate && (startTime ?? wholeDayPeriod?.startAt);
	const end = startTime ? endTime : wholeDayPeriod?.endAt;
	return {
		id: "",
		...assessmentBefore,
		instructions,
		startAt: start?.toISOString(),
		endAt: startDate && end?.toISOString(),
		allDay: !startTime && !endTime,
		assignedUsers: toAssignedUsers(assignedUsers),
		jobForms: selectedForms ? { nodes: selectedForms } : assessmentBefore?.jobForms,
	};
}

export interface ScheduleSlot {
	/** The start of a slot in the schedule. */
	date?: string;
	/** The slot is a whole day. */
	anytime?: boolean;
	users?: readonly { id?: string; name: { full: string } }[];
	currentUser: { id?: string; name: string };
}

/** The initial assessment of a request that was begun from the schedule. */
export function buildAssessment({
	date,
	anytime = false,
	users = [],
	currentUser,
}: ScheduleSlot): AssessmentValue | undefined {
	if (!date && !users.length) return undefined;
	const start = date ? new Date(date) : undefined;
	const currentMember = { id: currentUser.id ?? "", fullName: currentUser.name };
	const team = users.map(({ id = "", name }) => ({ id, fullName: name.full }));
	return {
		id: "",
		startAt: start?.toISOString(),
		endAt: start && !anytime ? getDefaultEndTime(start).toISOString() : undefined,
		allDay: anytime,
		assignedUsers: { nodes: team.length > 0 ? team : [currentMember] },
	};
}
