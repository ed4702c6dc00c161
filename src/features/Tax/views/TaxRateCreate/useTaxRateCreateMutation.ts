import { gql, type TypedDocumentNode } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import type {
	TaxCreateInput,
	TaxCreateMutation,
	TaxCreateMutationVariables,
} from "./useTaxRateCreateMutation.generated";

export const TAX_RATE_CREATE: TypedDocumentNode<TaxCreateMutation, TaxCreateMutationVariables> =
	gql`
		mutation TaxCreate($taxRateAttributes: TaxCreateInput!) {
			data: taxCreate(input: $taxRateAttributes) {
				tax {
					id
					name
					label
					tax
					default
				}
				userErrors {
					path
					message
				}
			}
		}
	`;

export function useTaxRateCreateMutation() {
	const [create] = useMutation(TAX_RATE_CREATE);
	const handleCreate = (taxRateAttributes: TaxCreateInput) =>
		apolloFormSubmitPromise(() => create({ variables: { taxRateAttributes } }));
	return { handleCreate };
}
