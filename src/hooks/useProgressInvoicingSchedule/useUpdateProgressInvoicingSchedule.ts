import { gql } from "@apollo/client";
import { useApolloClient, useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import { submitChange } from "@/graphql/submit";
import type {
	EditProgressInvoicingScheduleDocument,
	EditProgressInvoicingScheduleInput,
	EditProgressInvoicingScheduleMutationVariables,
} from "./useUpdateProgressInvoicingSchedule.generated";

export const PROGRESS_INVOICING_SCHEDULE_UPDATE: EditProgressInvoicingScheduleDocument = gql`
	mutation EditProgressInvoicingSchedule($input: EditProgressInvoicingScheduleInput!) {
		editProgressInvoicingSchedule(input: $input) {
			success
			userErrors {
				message
				path
			}
		}
	}
`;

/** The names of the queries whose screens show the instalments. */
const queriesWithInstalments = ["Quote", "Job"];

/** Saves the instalments of a quote or a job. Rejects with a `FormSubmitError`. */
export function useUpdateProgressInvoicingSchedule() {
	const client = useApolloClient();
	const [update, { loading, error }] = useMutation(PROGRESS_INVOICING_SCHEDULE_UPDATE);
	const handleSubmit = useCallback(
		async (input: EditProgressInvoicingScheduleInput) => {
			const save = async (options: {
				variables: EditProgressInvoicingScheduleMutationVariables;
			}) => {
				const { data, error } = await update(options);
				const payload = data?.editProgressInvoicingSchedule;
				return { error, data: payload && { data: payload } };
			};
			const result = await submitChange(input.id, save, { input });
			for (const query of client.getObservableQueries("active")) {
				// The query shows its own error.
				if (queriesWithInstalments.includes(query.queryName ?? ""))
					query.refetch().catch(() => undefined);
			}
			return result;
		},
		[client, update],
	);
	return { handleSubmit, loading, error };
}
