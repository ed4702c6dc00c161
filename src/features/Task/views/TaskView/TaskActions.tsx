import { useMutation } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { useLocalErrorUpdaterContext } from "@/components/LoadAndError";
import { useDeleteRecord } from "@/hooks/useDeleteRecord";
import { useAuthorize } from "@/providers/Authorization";
import { ButtonGroup } from "@/tessaline";
import { type TaskRecord, useTaskCompletion } from "../../hooks";
import { TASK_DELETE_MUTATION } from "../../hooks/documents";
import { messages } from "./messages";

interface TaskDeletion {
	id: string;
	/** Whether all later tasks of the series are deleted too. */
	deleteFutureRecurring: boolean;
}

function useTaskDelete({ id, deleteFutureRecurring }: TaskDeletion) {
	const { formatMessage } = useIntl();
	const setScreenError = useLocalErrorUpdaterContext();
	const [deleteTask] = useMutation(TASK_DELETE_MUTATION, {
		variables: { taskIds: [id], deleteFutureRecurring },
	});
	return useDeleteRecord({
		record: { __typename: "Task", id },
		send: () => deleteTask(),
		texts: {
			title: formatMessage(
				deleteFutureRecurring
					? messages.taskDeleteFutureAlertHeading
					: messages.taskDeleteAlertHeading,
			),
			description: formatMessage(
				deleteFutureRecurring
					? messages.taskDeleteFutureAlertSubHeading
					: messages.taskDeleteAlertSubHeading,
			),
			deleted: formatMessage(messages.deleteTaskToast),
		},
		onError: setScreenError,
	});
}

export function TaskActions({ task }: { task: TaskRecord }) {
	const { formatMessage } = useIntl();
	const canDelete = useAuthorize().can("deleteTasks");
	const { id, isComplete, isRecurring } = task;
	const [toggleCompleteness, isToggling] = useTaskCompletion(task);
	const deleteTask = useTaskDelete({ id, deleteFutureRecurring: false });
	const deleteFutureTasks = useTaskDelete({ id, deleteFutureRecurring: true });
	return (
		<ButtonGroup
			bottomSheetHeading={
				isRecurring ? formatMessage(messages.recurringTaskBottomSheetHeader) : undefined
			}
			showCancelInBottomSheet={isRecurring}
		>
			<ButtonGroup.PrimaryAction
				label={formatMessage(isComplete ? messages.completedTask : messages.incompleteTask)}
				icon={isComplete ? "checkmark" : undefined}
				// A completed task is rarely reopened, so its button is less prominent.
				buttonType={isComplete ? "secondary" : "primary"}
				loading={isToggling}
				onPress={() => void toggleCompleteness()}
			/>
			{canDelete ? (
				<ButtonGroup.SecondaryAction
					label={formatMessage(isRecurring ? messages.deleteSingleTask : messages.deleteTask)}
					icon="trash"
					destructive
					onPress={deleteTask}
				/>
			) : null}
			{canDelete && isRecurring ? (
				<ButtonGroup.SecondaryAction
					label={formatMessage(messages.deleteFutureTasks)}
					icon="future"
					destructive
					onPress={deleteFutureTasks}
				/>
			) : null}
		</ButtonGroup>
	);
}
