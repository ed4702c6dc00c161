import type { ApolloLink } from "@apollo/client";
import { isArray, isRecord } from "@/utils/typeGuards";

const payloadsOf = ({ data }: ApolloLink.Result) => Object.values(data ?? {}).filter(isRecord);

/** The service's reasons for refusing a mutation. */
export const userErrorsOf = (result: ApolloLink.Result): { message: string }[] =>
	payloadsOf(result).flatMap((payload) => (payload.userErrors ?? []) as { message: string }[]);

/** Whether a mutation's result contains the record that was created or changed. */
export const hasRecord = (result: ApolloLink.Result): boolean =>
	payloadsOf(result)
		.flatMap(Object.values)
		.some((one) => isRecord(one) && !isArray(one));

/** Builds a mutation's result from the members of its payload. */
export const mutationResult = (field: string, members: object): ApolloLink.Result => ({
	data: { [field]: { __typename: `${field}Payload`, userErrors: [], ...members } },
});
