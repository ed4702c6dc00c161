import type { ApolloLink } from "@apollo/client";
import { isArray, isRecord } from "@/utils/typeGuards";

const payloadsOf = ({ data }: ApolloLink.Result) => Object.values(data ?? {}).filter(isRecord);

/** What the service has against a write. */
export const userErrorsOf = (answer: ApolloLink.Result): { message: string }[] =>
	payloadsOf(answer).flatMap((payload) => (payload.userErrors ?? []) as { message: string }[]);

/** The service tells what it has made or changed. */
export const hasRecord = (answer: ApolloLink.Result): boolean =>
	payloadsOf(answer)
		.flatMap(Object.values)
		.some((one) => isRecord(one) && !isArray(one));
