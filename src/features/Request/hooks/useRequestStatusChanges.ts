import { gql } from "@apollo/client";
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
import type { RequestDeleteDocument } from "./useRequestStatusChanges.generated";

export const REQUEST_DELETE: RequestDeleteDocument = gql`
	mutation RequestDelete($requestId: EncodedId!) {
		data: requestDelete(requestId: $requestId) {
			deletedRequest {
				__typename
				id
				assessment {
					__typename
					id
				}
			}
			userErrors {
				path
				message
			}
		}
	}
`;

type Send = Parameters<typeof apolloFormSubmitPromise>[0];
type FreshRequest = Awaited<ReturnType<ReturnType<typeof useFreshRequest>>>;

/**
 * Sends one change at a time, and resolves with whether it succeeded. After a lost answer, the refetched request
 * tells that; a failure shows in the screen's banner.
 */
function useChange(requestId: string, send: Send, isDone: (request: FreshRequest) => boolean) {
	const onError = useLocalErrorUpdaterContext();
	const fetchRequest = useFreshRequest(requestId);
	return useOneAtATime(async (): Promise<boolean> => {
		onError(undefined);
		try {
			await sendOnce<unknown>(
				() => apolloFormSubmitPromise(send),
				async () => isDone(await fetchRequest()),
			);
			return true;
		} catch (failure) {
			onError(failure as FormSubmitError);
			return false;
		}
	});
}

const isArchived = (request: FreshRequest) =>
	request?.requestStatus === RequestStatusTypeEnum.ARCHIVED;

/** The changes of a request that take one press. Their answers update the status on every screen. */
export function useRequestStatusChanges(requestId: string, assessmentId = "") {
	const { can } = useAuthorize();
	const { getCurrentLocation } = useLocation();
	const [archive] = useMutation(ARCHIVE_REQUEST);
	const [unarchive] = useMutation(UNARCHIVE_REQUEST);
	const [complete] = useMutation(ASSESSMENT_COMPLETE);
	const [uncomplete] = useMutation(ASSESSMENT_UNCOMPLETE);
	const [createWaypoint] = useMutation(ASSESSMENT_CREATE_WAYPOINT);

	const recordPosition = async () => {
		// As for visits: only some businesses have their workers' positions recorded.
		if (!can("createWaypoint")) return;
		const { latitude, longitude, accuracy } = await getCurrentLocation();
		const input = { lat: String(latitude), lng: String(longitude), accuracy };
		await createWaypoint({ variables: { assessmentId, input } });
	};
	const [markComplete, isCompleting] = useChange(
		requestId,
		() => complete({ variables: { assessmentId } }),
		(request) => request?.assessment?.isComplete === true,
	);
	const [archiveRequest, isArchiving] = useChange(
		requestId,
		() => archive({ variables: { requestId } }),
		isArchived,
	);
	const [unarchiveRequest, isUnarchiving] = useChange(
		requestId,
		() => unarchive({ variables: { requestId } }),
		(request) => Boolean(request) && !isArchived(request),
	);
	const [uncompleteAssessment, isReopening] = useChange(
		requestId,
		() => uncomplete({ variables: { assessmentId } }),
		(request) => request?.assessment?.isComplete === false,
	);
	return {
		archiveRequest,
		unarchiveRequest,
		uncompleteAssessment,
		async completeAssessment() {
			// The position isn't awaited, and a failure is ignored.
			if (await markComplete()) recordPosition().catch(() => undefined);
		},
		running: {
			archive: isArchiving,
			unarchive: isUnarchiving,
			completeAssessment: isCompleting,
			uncompleteAssessment: isReopening,
		},
	};
}
