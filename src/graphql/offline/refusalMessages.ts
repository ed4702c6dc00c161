import type { ApolloLink } from "@apollo/client";
import { hasRecord, userErrorsOf } from "../links/payloads";

const isErrorCode = (message: string): boolean => /^[A-Z_]+$/.test(message);

/**
 * The service's reasons for refusing a write, as messages or codes. Undefined if the write was saved. A result that
 * contains the record may also contain errors for fields that the user may not see.
 */
export function refusalMessagesOf(result: ApolloLink.Result): string[] | undefined {
	const { errors = [] } = result;
	const userErrors = userErrorsOf(result);
	if (userErrors.length === 0 && (hasRecord(result) || !errors.length)) return;
	const codes = errors.filter(({ message }) => isErrorCode(message));
	return [...userErrors, ...codes].map(({ message }) => message);
}
