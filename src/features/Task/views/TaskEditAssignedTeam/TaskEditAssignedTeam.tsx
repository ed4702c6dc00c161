import { EditAssignedTeam } from "@/components/EditAssignedTeam";
import { needsParams } from "@/components/NeedsParams";
import { navigateBack, useParams } from "@/navigation/routes";
import { idsOf } from "@/utils/mergeListChanges";
import { SaveRecurringTask } from "../../components/SaveRecurringTask";
import { useFetchNewestTask, useTaskEdit } from "../../hooks";

/** Assigns a task, or it and all later ones of its series. */
export const TaskEditAssignedTeam = needsParams(["task"], () => {
	const { task } = useParams("TaskEditAssignedTeam");
	const editTask = useTaskEdit(task.id);
	const fetchTask = useFetchNewestTask(task.id);
	return (
		<EditAssignedTeam
			initialAssignedUserIds={idsOf(task.assignedUsers)}
			renderStickySection={(submit, label, isSubmitting) => (
				<SaveRecurringTask
					submit={submit}
					label={label}
					isSubmitting={isSubmitting}
					mustChooseTasks={() => task.isRecurring}
				/>
			)}
			savedRecord={{ id: task.id, fetchTeam: async () => (await fetchTask())?.assignedUsers.nodes }}
			onSubmit={(users, editFutureRecurring) =>
				editTask({ assignedTo: idsOf(users), editFutureRecurring })
			}
			onSubmitSuccess={navigateBack}
		/>
	);
});
