import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useEffect, useRef, useState } from "react";
import { useFormContext } from "react-hook-form";
import { useFormDependency } from "@/components/Form";
import { queryWithRetry } from "@/graphql/recovery";
import { fillInList, getDefaultValues } from "@/tessaline";
import type { CustomFieldValue } from "@/utils/customFields";
import { updateFieldDefaults } from "@/utils/customFields";
import { useLatest } from "@/utils/useLatest";

interface DefaultValues {
	defaults: { nodes: CustomFieldValue[] };
}

/**
 * Fills in the custom fields that the service proposes for the selected client, job etc., again after each
 * change of the selection, and removes them when nothing is selected any more. Results for an earlier selection are
 * dropped, and typed values stay.
 */
export function useCustomFieldsQuery<Variables extends OperationVariables>(
	query: TypedDocumentNode<DefaultValues, Variables>,
	/** Undefined while the selection is incomplete. */
	variables: Variables | undefined,
): void {
	const apollo = useApolloClient();
	const latestForm = useLatest(useFormContext());
	/** The fields before the service's first proposal. */
	const initialFields = useRef<CustomFieldValue[]>(undefined);
	const selectionKey = variables && JSON.stringify(variables);
	const [loadedSelectionKey, setLoadedSelectionKey] = useState<string>();
	const [loadError, setLoadError] = useState<unknown>();
	const fetchProposal = useRef<() => Promise<void>>(async () => undefined);
	useFormDependency({
		name: "copiedFields",
		isLoaded: !selectionKey || loadedSelectionKey === selectionKey,
		error: loadError,
		refetch: () => fetchProposal.current(),
	});

	useEffect(() => {
		const fillInProposal = (proposedFields: CustomFieldValue[]) => {
			initialFields.current ??= getDefaultValues(latestForm.current.control).customFields;
			fillInList(latestForm.current, "customFields", proposedFields, updateFieldDefaults);
		};
		if (!selectionKey) {
			if (initialFields.current) fillInProposal(initialFields.current);
			return;
		}
		let isSelectionCurrent = true;
		setLoadError(undefined);
		const applyResult = (data: DefaultValues | null | undefined) => {
			if (!isSelectionCurrent || !data) return;
			setLoadedSelectionKey(selectionKey);
			fillInProposal(data.defaults.nodes);
		};
		const options = { query, variables: JSON.parse(selectionKey) as Variables };
		applyResult(apollo.readQuery(options));
		// Until there is a result the fields stay as they are.
		fetchProposal.current = async () => {
			try {
				const { data } = await apollo.query({
					...options,
					fetchPolicy: "network-only",
					context: { mayRetry: true },
				});
				applyResult(data as DefaultValues | undefined);
			} catch (error) {
				if (isSelectionCurrent) setLoadError(error);
				throw error;
			}
		};
		const stopRetrying = queryWithRetry(fetchProposal.current);
		return () => {
			isSelectionCurrent = false;
			stopRetrying();
		};
	}, [apollo, query, selectionKey]);
}
