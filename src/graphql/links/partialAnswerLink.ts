import { ApolloLink } from "@apollo/client";
import { isMutationOperation } from "@apollo/client/utilities";
import { map } from "rxjs";
import { hasRecord } from "./payloads";

/** Screens can do without these: they count as off. */
const DISPENSABLE = ["accountFeatureFlag", "bookingConfirmationFeature"];

/**
 * Whether an answer holds what was asked for, and its errors are about what can be done without. A write that tells
 * its record has been done, whatever else can't be said of it.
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
 * Lets a record through of which one field can't be had: screens would otherwise show nothing of it, and call a
 * save a failure that the service has done. It stands above the step that reports the errors.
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
