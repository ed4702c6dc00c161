import type { TeamMember } from "@/components/AssignedTeamCard";
import { withLocalStartDate } from "@/components/InputDateTime";
import type { PickedProperty, SelectedClient } from "@/modules/SelectClientAndProperty";
import { idsOf } from "@/utils/mergeListChanges";
import { correctedNow } from "@/utils/network";
import type { TaskCreateMutationVariables } from "../../hooks/documents.generated";
import {
	getInitialScheduleValues,
	type TaskSchedule,
	writeRule,
	writeSchedule,
} from "../../utils/taskSchedule";

/** The values of the form for a new task. */
export interface TaskCreateValues {
	title?: string;
	instructions?: string;
	selectedClient?: SelectedClient;
	selectedProperty?: PickedProperty;
	schedule: TaskSchedule;
	/** Part of the draft. Otherwise, a worker's restored task would be assigned to nobody. */
	team: TeamMember[];
}

interface TaskSources {
	/** The start of a slot in the schedule. */
	date?: Date | string;
	/** The slot is a whole day. */
	anytime?: boolean;
	users?: readonly Partial<TeamMember>[];
	creator: Partial<TeamMember>;
	/** The account's time zone. */
	timeZone: string;
}

const isMember = (user: Partial<TeamMember>): user is TeamMember => Boolean(user.id && user.name);

/** The initial values of a new task. */
export function createInitialTask({
	date,
	anytime = !date,
	users = [],
	creator,
	timeZone,
}: TaskSources): TaskCreateValues {
	const team = users.filter(isMember);
	const creatorAlone = [{ id: creator.id, name: creator.name }].filter(isMember);
	return {
		// A task without a day would be in no list.
		schedule: getInitialScheduleValues(
			{ startTime: date ?? correctedNow(), allDay: anytime },
			timeZone,
		),
		// The schedule only shows work that has a team, so a task starts with its creator.
		team: team.length > 0 ? team : creatorAlone,
	};
}

/** The form's values as the service expects them. */
export function buildTaskCreateInput(
	values: TaskCreateValues,
	timeZone: string,
): TaskCreateMutationVariables {
	const schedule = withLocalStartDate(values.schedule);
	return {
		clientId: values.selectedClient?.id,
		propertyId: values.selectedProperty?.id,
		input: {
			title: values.title ?? "",
			instructions: values.instructions,
			assignedTo: idsOf(values.team),
			...writeSchedule(schedule, timeZone),
			recurrenceRule: writeRule(schedule) ?? undefined,
		},
	};
}
