import { EditAssignedTeam } from "@/components/EditAssignedTeam";
import { needsParams } from "@/components/NeedsParams";
import { navigateBack, useParams } from "@/navigation/routes";
import { SaveRecurringTask } from "../../components/SaveRecurringTask";
import { useFetchNewestTask, useTaskEdit } from "../../hooks";

/** Assigns a task, or it and all later ones of its series. */
export const TaskEditAssignedTeam = needsParams(["task"], () => {
	const { task } = useParams("TaskEditAssignedTeam");
	const editTask = useTaskEdit(task.id);
	const fetchTask = useFetchNewestTask(task.id);
	return (
		<EditAssignedTeam
			initialAssignedUserIds={task.assignedUsers.map(({ id }) => id)}
			renderStickySection={(submit, label, isSubmitting) => (
				<SaveRecurringTask {...{ submit, label, isSubmitting }} mustAsk={() => task.isRecurring} />
			)}
			savedRecord={{ id: task.id, fetchTeam: async () => (await fetchTask())?.assignedUsers.nodes }}
			onSubmit={(users, editFutureRecurring) =>
				editTask({ assignedTo: users.map(({ id }) => id), editFutureRecurring })
			}
			onSubmitSuccess={navigateBack}
		/>
	);
});
