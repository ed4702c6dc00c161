import { gql, type TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useEffect, useRef, useState } from "react";
import { useLocalErrorUpdaterContext } from "@/components/LoadAndError";
import { IncompleteVisitDecisionEnum } from "@/graphql/enums";
import { useIsWriteWaiting, VISIT_COMPLETION_MUTATION_SERIALIZATION_KEY } from "@/graphql/offline";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import type { BottomSheetHandle } from "@/tessaline";
import { CloseJobBottomSheet, type IncompleteVisits } from "./CloseJobBottomSheet";
import type {
	JobCloseVisitInfoQuery,
	JobCloseVisitInfoQueryVariables,
} from "./useCloseJobWorker.generated";
import { useJobClose } from "./useJobStatusChange";

export const JOB_CLOSE_QUERY: TypedDocumentNode<
	JobCloseVisitInfoQuery,
	JobCloseVisitInfoQueryVariables
> = gql`
	query jobCloseVisitInfo($jobId: EncodedId!) {
		job(id: $jobId) {
			id
			jobNumber
			visitsInfo {
				...JobCloseVisitsInfo
			}
		}
	}
	fragment JobCloseVisitsInfo on VisitsInfo {
		futureCount
		pastCount
		incompleteTotal
	}
`;

/** Answers a function that waits until the service knows of every visit that was completed on this phone. */
function useVisitCompletionsSent(): () => Promise<void> {
	const isWaiting = useIsWriteWaiting(VISIT_COMPLETION_MUTATION_SERIALIZATION_KEY);
	const state = useRef({ isWaiting, goOn: () => {} });
	useEffect(() => {
		state.current.isWaiting = isWaiting;
		if (!isWaiting) state.current.goOn();
	}, [isWaiting]);
	return () =>
		new Promise((resolve) => {
			if (!state.current.isWaiting) return resolve();
			state.current.goOn = resolve;
		});
}

/** Closes a job, and asks first what becomes of its incomplete visits. */
export function useCloseJobWorker(jobId: string) {
	const client = useApolloClient();
	const onError = useLocalErrorUpdaterContext();
	const visitCompletionsSent = useVisitCompletionsSent();
	const { handleSubmit, loading: isClosing } = useJobClose(jobId);
	const sheet = useRef<BottomSheetHandle>(null);
	const [visits, setVisits] = useState<IncompleteVisits>();

	const [handleCloseJobSheetOpen, isStarting] = useOneAtATime(async () => {
		// The service would count a visit as incomplete, and remove it, that was completed without a network.
		await visitCompletionsSent();
		let found: IncompleteVisits | undefined;
		try {
			const { data } = await client.query({
				query: JOB_CLOSE_QUERY,
				variables: { jobId },
				fetchPolicy: "network-only",
			});
			found = data?.job?.visitsInfo;
			if (!found) throw new Error();
		} catch (error) {
			onError(error as Error);
			return;
		}
		if (found.incompleteTotal === 0) {
			await handleSubmit(IncompleteVisitDecisionEnum.DESTROY_ALL);
			return;
		}
		setVisits(found);
		sheet.current?.open();
	});

	return {
		handleCloseJobSheetOpen,
		loading: isStarting || isClosing,
		closeJobSheet: (
			<CloseJobBottomSheet
				visits={visits}
				loading={isClosing}
				onSubmit={handleSubmit}
				closeJobBottomSheetRef={sheet}
			/>
		),
	};
}
