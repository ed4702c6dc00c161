import { useMutation } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { useLocalErrorUpdaterContext } from "@/components/LoadAndError";
import { apolloFormSubmitPromise, sendOnce } from "@/graphql/submit";
import { useLocation } from "@/hooks/useLocation";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { useAuthorize } from "@/providers/Authorization";
import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import { TASK_COMPLETE_MUTATION, TASK_CREATE_WAYPOINT } from "./documents";
import { messages } from "./messages";
import { useFetchNewestTask } from "./useTaskQuery";

interface Task {
	id: string;
	isComplete: boolean;
}

/**
 * Completes or reopens a task; a failure shows in the screen's banner. Returns the function, and whether a change is under
 * way.
 */
export function useTaskCompletion({ id: taskId, isComplete }: Task) {
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const setScreenError = useLocalErrorUpdaterContext();
	const { updateLocation } = useLocation();
	const [sendCompletion] = useMutation(TASK_COMPLETE_MUTATION);
	const fetchTask = useFetchNewestTask(taskId);
	const [createWaypoint] = useMutation(TASK_CREATE_WAYPOINT);

	function showFailure(failure: FormSubmitError): void {
		if (failure.errorType !== FormSubmitErrorType.UserError) return setScreenError(failure);
		const reason = failure.userErrors.task;
		setScreenError({ message: reason ?? formatMessage(messages.completionError) });
	}

	return useOneAtATime(async () => {
		setScreenError(undefined);
		const completed = !isComplete;
		try {
			await sendOnce<unknown>(
				() => apolloFormSubmitPromise(() => sendCompletion({ variables: { taskId, completed } })),
				async () => {
					const newestTask = await fetchTask();
					return newestTask?.isComplete === completed;
				},
			);
		} catch (failure) {
			showFailure(failure as FormSubmitError);
			return;
		}
		// As for visits: only some businesses have their workers' positions recorded.
		if (!completed || !can("createWaypoint")) return;
		// The position isn't awaited, and a failure is ignored.
		void updateLocation(({ latitude, longitude, accuracy }) => {
			const input = { lat: String(latitude), lng: String(longitude), accuracy };
			createWaypoint({ variables: { taskId, input } }).catch(() => undefined);
		});
	});
}
