import { useMutation } from "@apollo/client/react";
import { useLocalErrorUpdaterContext } from "@/components/LoadAndError";
import {
	ARCHIVE_REQUEST,
	ASSESSMENT_COMPLETE,
	ASSESSMENT_CREATE_WAYPOINT,
	ASSESSMENT_UNCOMPLETE,
	UNARCHIVE_REQUEST,
} from "@/graphql/documents";
import { RequestStatusTypeEnum } from "@/graphql/enums";
import { apolloFormSubmitPromise, sendOnce } from "@/graphql/submit";
import { useLocation } from "@/hooks/useLocation";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { useAuthorize } from "@/providers/Authorization";
import type { FormSubmitError } from "@/tessaline";
import { useFreshRequest } from "./useRequestQuery";

type Mutate = Parameters<typeof apolloFormSubmitPromise>[0];
type NewestRequest = Awaited<ReturnType<ReturnType<typeof useFreshRequest>>>;

/**
 * Sends one change at a time, and resolves with whether it succeeded. After a lost response, the refetched request
 * decides that. The screen's banner shows why a change failed.
 */
function useStatusChange(
	requestId: string,
	mutate: Mutate,
	isDone: (request: NewestRequest) => boolean,
) {
	const onError = useLocalErrorUpdaterContext();
	const fetchRequest = useFreshRequest(requestId);

	async function isChangeStored(): Promise<boolean> {
		const newestRequest = await fetchRequest();
		return isDone(newestRequest);
	}

	return useOneAtATime(async (): Promise<boolean> => {
		onError(undefined);
		try {
			await sendOnce<unknown>(() => apolloFormSubmitPromise(mutate), isChangeStored);
			return true;
		} catch (error) {
			onError(error as FormSubmitError);
			return false;
		}
	});
}

const isArchived = (request: NewestRequest) =>
	request?.requestStatus === RequestStatusTypeEnum.ARCHIVED;

/** The changes of a request that take one press. Their responses update the status on every screen. */
export function useRequestStatusChanges(requestId: string, assessmentId = "") {
	const { can } = useAuthorize();
	const { getCurrentLocation } = useLocation();
	const [archive] = useMutation(ARCHIVE_REQUEST);
	const [unarchive] = useMutation(UNARCHIVE_REQUEST);
	const [complete] = useMutation(ASSESSMENT_COMPLETE);
	const [uncomplete] = useMutation(ASSESSMENT_UNCOMPLETE);
	const [createWaypoint] = useMutation(ASSESSMENT_CREATE_WAYPOINT);

	async function recordPosition() {
		// As for visits: only some businesses have their workers' positions recorded.
		if (!can("createWaypoint")) return;
		const { latitude, longitude, accuracy } = await getCurrentLocation();
		const input = { lat: String(latitude), lng: String(longitude), accuracy };
		await createWaypoint({ variables: { assessmentId, input } });
	}

	const [markAsComplete, isCompleting] = useStatusChange(
		requestId,
		() => complete({ variables: { assessmentId } }),
		(request) => request?.assessment?.isComplete === true,
	);
	const [uncompleteAssessment, isUncompleting] = useStatusChange(
		requestId,
		() => uncomplete({ variables: { assessmentId } }),
		(request) => request?.assessment?.isComplete === false,
	);
	const [archiveRequest, isArchiving] = useStatusChange(
		requestId,
		() => archive({ variables: { requestId } }),
		isArchived,
	);
	const [unarchiveRequest, isUnarchiving] = useStatusChange(
		requestId,
		() => unarchive({ variables: { requestId } }),
		(request) => Boolean(request) && !isArchived(request),
	);

	async function completeAssessment() {
		const isComplete = await markAsComplete();
		// The position isn't awaited, and a failure is ignored.
		if (isComplete) recordPosition().catch(() => undefined);
	}

	return {
		archiveRequest,
		unarchiveRequest,
		completeAssessment,
		uncompleteAssessment,
		runningActions: {
			archive: isArchiving,
			unarchive: isUnarchiving,
			completeAssessment: isCompleting,
			uncompleteAssessment: isUncompleting,
		},
	};
}
