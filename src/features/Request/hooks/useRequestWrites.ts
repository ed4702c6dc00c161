import { gql, type TypedDocumentNode } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useLocalErrorUpdaterContext } from "@/components/LoadAndError";
import {
	ARCHIVE_REQUEST,
	ASSESSMENT_COMPLETE,
	ASSESSMENT_CREATE_WAYPOINT,
	ASSESSMENT_UNCOMPLETE,
	UNARCHIVE_REQUEST,
} from "@/graphql/documents";
import { useLocation } from "@/hooks/useLocation";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { useAuthorize } from "@/providers/Authorization";
import type {
	RequestDeleteMutation,
	RequestDeleteMutationVariables,
} from "./useRequestWrites.generated";

export const REQUEST_DELETE: TypedDocumentNode<
	RequestDeleteMutation,
	RequestDeleteMutationVariables
> = gql`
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

interface Answer {
	data?: { data: { userErrors: { message: string }[] } | null } | null;
}

/** Sends one change at a time. The answer says whether it is done; a failure stands in the screen's banner. */
function useChange(send: () => Promise<Answer>) {
	const onError = useLocalErrorUpdaterContext();
	return useOneAtATime(async (): Promise<boolean> => {
		onError(undefined);
		try {
			const { data } = await send();
			if (!data?.data) throw new Error();
			const [refusal] = data.data.userErrors;
			if (refusal) throw new Error(refusal.message);
			return true;
		} catch (error) {
			onError(error as Error);
			return false;
		}
	});
}

/** The changes of a request that take a press. Their answers bring the new status to every screen. */
export function useRequestWrites(requestId: string, assessmentId = "") {
	const { can } = useAuthorize();
	const { getCurrentLocation } = useLocation();
	const [archive] = useMutation(ARCHIVE_REQUEST);
	const [unarchive] = useMutation(UNARCHIVE_REQUEST);
	const [complete] = useMutation(ASSESSMENT_COMPLETE);
	const [uncomplete] = useMutation(ASSESSMENT_UNCOMPLETE);
	const [createWaypoint] = useMutation(ASSESSMENT_CREATE_WAYPOINT);

	const recordPosition = async () => {
		if (!can("createWaypoint")) return;
		const { latitude, longitude, accuracy } = await getCurrentLocation();
		const input = { lat: String(latitude), lng: String(longitude), accuracy };
		await createWaypoint({ variables: { assessmentId, input } });
	};
	const [markComplete, isCompleting] = useChange(() => complete({ variables: { assessmentId } }));
	const [archiveRequest, isArchiving] = useChange(() => archive({ variables: { requestId } }));
	const [unarchiveRequest, isUnarchiving] = useChange(() =>
		unarchive({ variables: { requestId } }),
	);
	const [uncompleteAssessment, isReopening] = useChange(() =>
		uncomplete({ variables: { assessmentId } }),
	);
	return {
		archiveRequest,
		unarchiveRequest,
		uncompleteAssessment,
		async completeAssessment() {
			// Nobody waits for the position, and nobody misses one.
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
