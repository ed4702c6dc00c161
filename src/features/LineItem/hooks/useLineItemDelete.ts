import { useApolloClient, useMutation } from "@apollo/client/react";
import { apolloFormSubmitPromise, sendOnce } from "@/graphql/submit";
import type { WorkObjectEnum } from "../utils/vocabulary";
import {
	type LineItemsResult,
	useDeleteLineItemMutationDefinition,
	useLinesQuery,
} from "./lineItemMutations";
import { useLineItemProgressInvoicingScheduleUpdate } from "./useLineItemProgressInvoicingScheduleUpdate";

interface LineItemDelete {
	lineItem?: { id: string } | null;
	workObjectId: string;
	workObjectType: WorkObjectEnum;
}

/** Removes a line from a stored work object; rejects with a `FormSubmitError`. */
export function useLineItemDelete({ lineItem, workObjectId, workObjectType }: LineItemDelete) {
	const client = useApolloClient();
	const lineItemId = lineItem?.id ?? "";
	const { handleOnCompleted } = useLineItemProgressInvoicingScheduleUpdate({ workObjectType });
	const { mutation, variablesFor } = useDeleteLineItemMutationDefinition(workObjectType);
	const [remove, { loading, error }] = useMutation(mutation, { onCompleted: handleOnCompleted });
	const lines = useLinesQuery(workObjectType, workObjectId);

	const findWithout = async (): Promise<LineItemsResult | undefined> => {
		const { data } = await client.query({ ...lines, fetchPolicy: "network-only" });
		const found = data?.[workObjectType];
		const isGone = found && !found.allLines.nodes.some(({ id }) => id === lineItemId);
		return isGone ? { data: { userErrors: [], [workObjectType]: found } } : undefined;
	};

	const handleRemove = () =>
		sendOnce<LineItemsResult>(
			() =>
				apolloFormSubmitPromise(() =>
					remove({ variables: variablesFor({ workObjectId, lineItemId }) }),
				),
			async () => {
				const done = await findWithout();
				if (done) handleOnCompleted(done);
				return done;
			},
		);
	return { handleRemove, loading, error };
}
