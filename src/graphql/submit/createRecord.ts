import type { ApolloClient, OperationVariables, TypedDocumentNode } from "@apollo/client";
import { apolloFormSubmitPromise } from "./apolloFormSubmitPromise";

/** Sends a mutation that creates a record, and returns its field `name`. Rejects with a `FormSubmitError`. */
export async function createRecord<
	Payload,
	Name extends keyof Payload & string,
	Variables extends OperationVariables,
>(
	apollo: ApolloClient,
	mutation: TypedDocumentNode<{ data: Payload | null }, Variables>,
	variables: Variables,
	name: Name,
) {
	const { data } = await apolloFormSubmitPromise(() =>
		apollo.mutate<{ data: Payload | null }>({ mutation, variables }),
	);
	const created = data?.[name];
	if (!created) throw new Error(`The service made no ${name}`);
	return created;
}
