import { asInput, fetchNewest } from "@/graphql/submit";
import { useAccountDateInfo } from "@/hooks/useAccountFormats";
import { useParams } from "@/navigation/routes";
import { useFetchNewestTask, useTaskEdit } from "../../hooks";
import {
	type TaskSchedule,
	type TaskScheduleAttributes,
	writeSchedule,
} from "../../utils/taskSchedule";

/** What the screen edits: a stored task, or a schedule that the opening screen saves by itself. */
export function useEditedSchedule() {
	const { timeZoneName } = useAccountDateInfo();
	const params = useParams("TaskScheduleEdit");
	const taskId = "task" in params ? params.task.id : "";
	const editTask = useTaskEdit(taskId);
	const fetchTask = useFetchNewestTask(taskId);

	if ("task" in params)
		return {
			task: params.task,
			fetchNewestTask: () => fetchNewest(fetchTask),
			async save(_: TaskSchedule, { editFuture, ...changes }: Partial<TaskScheduleAttributes>) {
				if (Object.keys(changes).length === 0) return undefined;
				return editTask(asInput({ ...changes, editFutureRecurring: editFuture }));
			},
		};
	const { taskStartAt, taskEndAt, taskAllDay, callback } = params;
	return {
		task: {
			startAt: taskStartAt,
			endAt: taskEndAt,
			allDay: taskAllDay,
			isRecurring: false,
			recurrenceSchedule: undefined,
		},
		save: async (schedule: TaskSchedule, changes: Partial<TaskScheduleAttributes>) =>
			callback({ ...writeSchedule(schedule, timeZoneName), ...changes }),
	};
}
