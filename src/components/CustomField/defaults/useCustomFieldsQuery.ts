import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useEffect, useRef, useState } from "react";
import { useFormContext } from "react-hook-form";
import { useFormQuestion } from "@/components/Form";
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
 * change of the selection, and takes them back when nothing is selected any more. Answers to an earlier selection are
 * dropped, and typed values stay.
 */
export function useCustomFieldsQuery<Variables extends OperationVariables>(
	query: TypedDocumentNode<DefaultValues, Variables>,
	/** Undefined while the selection is incomplete. */
	variables: Variables | undefined,
): void {
	const apollo = useApolloClient();
	const form = useLatest(useFormContext());
	/** The fields before the service's first proposal. */
	const blank = useRef<CustomFieldValue[]>(undefined);
	const choice = variables && JSON.stringify(variables);
	const [answered, setAnswered] = useState<string>();
	const [failure, setFailure] = useState<unknown>();
	const fetch = useRef<() => Promise<void>>(async () => undefined);
	useFormQuestion({
		what: "copiedFields",
		isAnswered: !choice || answered === choice,
		error: failure,
		refetch: () => fetch.current(),
	});

	useEffect(() => {
		const propose = (proposed: CustomFieldValue[]) => {
			blank.current ??= getDefaultValues(form.current.control).customFields;
			fillInList(form.current, "customFields", proposed, updateFieldDefaults);
		};
		if (!choice) {
			if (blank.current) propose(blank.current);
			return;
		}
		let isCurrent = true;
		setFailure(undefined);
		const write = (data: DefaultValues | null | undefined) => {
			if (!isCurrent || !data) return;
			setAnswered(choice);
			propose(data.defaults.nodes);
		};
		const options = { query, variables: JSON.parse(choice) as Variables };
		write(apollo.readQuery(options));
		// Until there is an answer the fields stay as they are.
		fetch.current = async () => {
			try {
				const { data } = await apollo.query({
					...options,
					fetchPolicy: "network-only",
					context: { mayRetry: true },
				});
				write(data as DefaultValues | undefined);
			} catch (error) {
				if (isCurrent) setFailure(error);
				throw error;
			}
		};
		const end = queryWithRetry(fetch.current);
		return () => {
			isCurrent = false;
			end();
		};
	}, [apollo, query, choice]);
}
