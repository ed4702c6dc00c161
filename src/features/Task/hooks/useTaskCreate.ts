import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import isEqual from "fast-deep-equal";
import { createRecord } from "@/graphql/submit";
import { type FormAttempts, type Saving, useCreateOnce } from "@/hooks/useSaveOnce";
import { isSameText } from "@/utils/isSameText";
import { idsOf } from "@/utils/mergeListChanges";
import { SAVED_TASKS, TASK_CREATE_MUTATION } from "./documents";
import type { SavedTasksQuery, TaskCreateMutationVariables } from "./documents.generated";
import { messages } from "./messages";

type CreatedTask = { id: string; client?: { name: string } | null };

type ScheduledItem = SavedTasksQuery["scheduledItems"]["nodes"][number];
type ListedTask = Extract<ScheduledItem, CreatedTask>;
const isTask = (item: ScheduledItem): item is ListedTask => "id" in item;

const MAX_LISTED_TASKS = 250;
const ONE_MINUTE_MS = 60_000;

const toTimestamp = (instant: string | null | undefined) =>
	instant ? Date.parse(instant) : undefined;

/** Finds equal tasks at the same time; one without a date, among those listed after all others. */
async function findSameTasks(
	apollo: ApolloClient,
	{ clientId, propertyId, input }: TaskCreateMutationVariables,
) {
	const { startAt, endAt, recurrenceRule } = input;
	const assignedTo = input.assignedTo ?? [];
	const hasTeam = assignedTo.length > 0;
	const startMinute = startAt
		? { startAt, endAt: new Date(Date.parse(startAt) + ONE_MINUTE_MS).toISOString() }
		: undefined;
	const { data } = await apollo.query({
		query: SAVED_TASKS,
		variables: {
			filter: {
				scheduleItemType: "TASK",
				occursWithin: startMinute,
				assignedTo: hasTeam ? assignedTo : undefined,
				includeUnassigned: !hasTeam,
			},
			...(startAt ? { first: MAX_LISTED_TASKS } : { last: MAX_LISTED_TASKS }),
		},
		fetchPolicy: "no-cache",
	});
	const tasks = (data?.scheduledItems.nodes ?? []).filter(isTask);
	return tasks.filter(
		(task) =>
			isSameText(task.title, input.title) &&
			isSameText(task.instructions, input.instructions) &&
			// The client must match, since many clients may have a task "Call back".
			task.client?.id === (clientId ?? undefined) &&
			(!propertyId || task.property?.id === propertyId) &&
			toTimestamp(task.startAt) === toTimestamp(startAt) &&
			(!endAt || toTimestamp(task.endAt) === toTimestamp(endAt)) &&
			Boolean(task.isRecurring) === Boolean(recurrenceRule) &&
			isEqual(idsOf(task.assignedUsers.nodes).sort(), [...assignedTo].sort()),
	);
}

/** How a task is created, and found again after a lost response. */
export const taskSaving = (
	apollo: ApolloClient,
): Saving<TaskCreateMutationVariables, CreatedTask> => ({
	save: (variables) => createRecord(apollo, TASK_CREATE_MUTATION, variables, "task"),
	findCandidates: (variables) => findSameTasks(apollo, variables),
	listExistingIds: async (variables) => idsOf(await findSameTasks(apollo, variables)),
	// A task without a client may be the same one, whose client was added later.
	isOtherRecord(sentTask, newTask) {
		const haveClients = Boolean(sentTask.clientId && newTask.clientId);
		return haveClients && sentTask.clientId !== newTask.clientId;
	},
});

/** Creates the task once, even if responses get lost; rejects with a `FormSubmitError`. */
export function useTaskCreate(attempts: FormAttempts) {
	const apollo = useApolloClient();
	const { saveOnce, isCheckingDraft } = useCreateOnce(taskSaving(apollo), attempts, {
		nameOf: (_, { input }) => input.title,
		texts: messages,
	});
	return { createTask: saveOnce, isCheckingDraft };
}
