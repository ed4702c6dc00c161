import { useApolloClient, useMutation } from "@apollo/client/react";
import { apolloFormSubmitPromise, sendOnce } from "@/graphql/submit";
import type { WorkObjectEnum } from "../utils/vocabulary";
import {
	type LineItemsResult,
	useDeleteLineItemMutationDefinition,
	useLineItemsQuery,
} from "./lineItemMutations";
import { useLineItemProgressInvoicingScheduleUpdate } from "./useLineItemProgressInvoicingScheduleUpdate";

interface LineItemDelete {
	lineItem?: { id: string } | null;
	workObjectId: string;
	workObjectType: WorkObjectEnum;
}

/** Removes a line item from a saved work object. Rejects with a `FormSubmitError`. */
export function useLineItemDelete({ lineItem, workObjectId, workObjectType }: LineItemDelete) {
	const apollo = useApolloClient();
	const lineItemId = lineItem?.id ?? "";
	const { handleOnCompleted } = useLineItemProgressInvoicingScheduleUpdate({ workObjectType });
	const { mutation, variablesFor } = useDeleteLineItemMutationDefinition(workObjectType);
	const [remove, { loading, error }] = useMutation(mutation, { onCompleted: handleOnCompleted });
	const lineItemsQuery = useLineItemsQuery(workObjectType, workObjectId);

	function sendRemoval(): Promise<LineItemsResult> {
		const variables = variablesFor({ workObjectId, lineItemId });
		return apolloFormSubmitPromise(() => remove({ variables }));
	}

	/** After a lost response: returns the result if the work object doesn't have the line item any more. */
	async function findResult(): Promise<LineItemsResult | undefined> {
		const { data } = await apollo.query({ ...lineItemsQuery, fetchPolicy: "network-only" });
		const workObject = data?.[workObjectType];
		if (!workObject || workObject.allLines.nodes.some(({ id }) => id === lineItemId)) {
			return undefined;
		}
		const result = { data: { userErrors: [], [workObjectType]: workObject } };
		handleOnCompleted(result);
		return result;
	}

	const handleRemove = () => sendOnce<LineItemsResult>(sendRemoval, findResult);
	return { handleRemove, loading, error };
}
