import { ApolloLink } from "@apollo/client";
import { isMutationOperation } from "@apollo/client/utilities";
import { map } from "rxjs";
import { hasRecord } from "./payloads";

/** Fields that screens can do without. A missing one counts as off. */
const DISPENSABLE = ["accountFeatureFlag", "bookingConfirmationFeature"];

/**
 * Whether an answer contains what was requested, except for parts that screens can do without. A mutation that
 * returns its record was carried out, whatever else is missing.
 */
export function isWholeEnough({ query }: ApolloLink.Operation, answer: ApolloLink.Result): boolean {
	const { data, errors = [] } = answer;
	const isWrite = isMutationOperation(query);
	return errors.every(({ path: [field = "", ...below] = [] }) => {
		const isTold = isWrite ? hasRecord(answer) : data?.[field] != null;
		return (isTold && below.length > 0) || (data && DISPENSABLE.includes(String(field)));
	});
}

/**
 * Removes the errors from an answer that only lacks some fields of its record. Otherwise screens would show nothing
 * of the record, and report a successful save as failed. It comes before the error link, which still gets the errors.
 */
export const createPartialAnswerLink = () =>
	new ApolloLink((operation, forward) =>
		forward(operation).pipe(
			map((answer) => {
				const { errors } = answer as ApolloLink.Result;
				return errors?.length && isWholeEnough(operation, answer as ApolloLink.Result)
					? { ...answer, errors: undefined }
					: answer;
			}),
		),
	);
