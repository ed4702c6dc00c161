import type { ApolloLink } from "@apollo/client";
import { isArray, isRecord } from "@/utils/typeGuards";

const payloadsOf = ({ data }: ApolloLink.Result) => Object.values(data ?? {}).filter(isRecord);

/** The service's reasons for refusing a mutation. */
export const userErrorsOf = (answer: ApolloLink.Result): { message: string }[] =>
	payloadsOf(answer).flatMap((payload) => (payload.userErrors ?? []) as { message: string }[]);

/** Whether a mutation's answer contains the record that was created or changed. */
export const hasRecord = (answer: ApolloLink.Result): boolean =>
	payloadsOf(answer)
		.flatMap(Object.values)
		.some((one) => isRecord(one) && !isArray(one));
