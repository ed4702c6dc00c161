import { useMutation } from "@apollo/client/react";
import { createInMemoryCache, readVisit } from "@/graphql/cache";
import { JobStatusTypeEnum, VisitStatusTypeEnum } from "@/graphql/enums";
import {
	type StoredWrite,
	useRetryableMutation,
	VISIT_COMPLETE_OBJECT_TYPE,
	VISIT_COMPLETION_MUTATION_SERIALIZATION_KEY,
	VISIT_UNCOMPLETE_OBJECT_TYPE,
	withdrawUnsentWrite,
} from "@/graphql/offline";
import { useLocation } from "@/hooks/useLocation";
import type { Coordinates } from "@/platform/location";
import { useAuthorize } from "@/providers/Authorization";
import { correctedNow } from "@/utils/network";
import { startProfilingFlow } from "@/utils/profiling";
import { VISIT_COMPLETE, VISIT_CREATE_WAYPOINT, VISIT_UNCOMPLETE } from "./documents";
import type { Visit } from "./useVisitQuery";

/**
 * Completes and reopens a visit. Both are optimistic updates and work offline. Refusals are reported by the queue of
 * writes.
 */
export function useVisitCompletion({
	id: visitId,
	job,
	invoice,
}: Pick<Visit, "id" | "job" | "invoice">) {
	const { can } = useAuthorize();
	const canViewJobs = can("viewJobs");
	const { getCurrentLocation } = useLocation();
	const [sendComplete] = useRetryableMutation(VISIT_COMPLETE);
	const [sendUncomplete] = useRetryableMutation(VISIT_UNCOMPLETE);
	const [sendWaypoint] = useMutation(VISIT_CREATE_WAYPOINT);

	/** What the list of waiting writes needs to send this one in order, and to describe it to the user. */
	const buildWriteContext = (objectType: string, date: Date) => ({
		serializationKey: VISIT_COMPLETION_MUTATION_SERIALIZATION_KEY,
		objectType,
		tempObjectCreatedAt: date.toISOString(),
		visit: readVisit(createInMemoryCache(), visitId),
		shown: can("viewInvoices") ? { isBilled: Boolean(invoice) } : {},
	});

	function buildOptimisticResponse(
		payloadType: "VisitCompletePayload" | "VisitUncompletePayload",
		completion: Pick<Visit, "isComplete" | "visitStatus" | "completedAt">,
		jobStatus: JobStatusTypeEnum,
	) {
		const visibleJob =
			canViewJobs && job ? { __typename: "Job", id: job.id, jobStatus } : undefined;
		return {
			data: {
				__typename: payloadType,
				userErrors: [],
				visit: {
					__typename: "Visit",
					id: visitId,
					...completion,
					...(visibleJob && { job: visibleJob }),
				},
			},
		};
	}

	const isCompletionOfVisit = ({ operation, serializationKey }: StoredWrite): boolean =>
		serializationKey === VISIT_COMPLETION_MUTATION_SERIALIZATION_KEY &&
		operation.variables.visitId === visitId;

	async function recordPosition(positionPromise: Promise<Coordinates>, fetchedAt: string) {
		if (!can("createWaypoint")) return;
		const { latitude, longitude, accuracy } = await positionPromise;
		await sendWaypoint({
			variables: {
				visitId,
				input: { lat: String(latitude), lng: String(longitude), accuracy, fetchedAt },
			},
		});
	}

	/** Resolves, possibly much later, to whether the service has the visit as complete. */
	async function markVisitComplete(date: Date): Promise<boolean> {
		// Reopened a moment ago, which the service doesn't know yet: there is nothing to send.
		if (withdrawUnsentWrite(VISIT_UNCOMPLETE_OBJECT_TYPE, isCompletionOfVisit)) return true;
		startProfilingFlow("VISIT_COMPLETE");
		const positionPromise = getCurrentLocation();
		// Nothing awaits the position of a completion that the service refuses.
		positionPromise.catch(() => undefined);
		const completedAt = date.toISOString();
		try {
			const { data } = await sendComplete({
				variables: { visitId, canViewJobs, input: { completedAt } },
				context: buildWriteContext(VISIT_COMPLETE_OBJECT_TYPE, date),
				errorPolicy: "all",
				optimisticResponse: buildOptimisticResponse(
					"VisitCompletePayload",
					{ isComplete: true, visitStatus: VisitStatusTypeEnum.COMPLETED, completedAt },
					JobStatusTypeEnum.ACTION_REQUIRED,
				),
			});
			const { visit, userErrors = [] } = data?.data ?? {};
			if (userErrors.length > 0 || !visit?.isComplete) return false;
			// The position is optional, so the completion doesn't wait for it.
			recordPosition(positionPromise, visit.completedAt ?? completedAt).catch(() => undefined);
			return true;
		} catch {
			// The completion stays queued until the same user signs in again.
			return false;
		}
	}

	function markVisitUncomplete(): void {
		if (withdrawUnsentWrite(VISIT_COMPLETE_OBJECT_TYPE, isCompletionOfVisit)) return;
		sendUncomplete({
			variables: { visitId, canViewJobs },
			context: buildWriteContext(VISIT_UNCOMPLETE_OBJECT_TYPE, correctedNow()),
			errorPolicy: "all",
			optimisticResponse: buildOptimisticResponse(
				"VisitUncompletePayload",
				{ isComplete: false, visitStatus: VisitStatusTypeEnum.ACTIVE, completedAt: null },
				job?.jobStatus ?? JobStatusTypeEnum.ACTIVE,
			),
		}).catch(() => undefined);
	}

	return { markVisitComplete, markVisitUncomplete };
}
