import { ApolloLink } from "@apollo/client";
import { isMutationOperation } from "@apollo/client/utilities";
import { map } from "rxjs";
import { hasRecord } from "./payloads";

/** Fields that screens can do without. A missing one counts as off. */
const OPTIONAL_FIELDS = ["accountFeatureFlag", "bookingConfirmationFeature"];

/**
 * Whether a result contains what was requested, except for parts that screens can do without. A mutation that
 * returns its record was carried out, whatever else is missing.
 */
export function isCompleteEnough(
	{ query }: ApolloLink.Operation,
	result: ApolloLink.Result,
): boolean {
	const { data, errors = [] } = result;
	const isMutation = isMutationOperation(query);
	return errors.every(({ path: [field = "", ...below] = [] }) => {
		const hasParent = isMutation ? hasRecord(result) : data?.[field] != null;
		return (hasParent && below.length > 0) || (data && OPTIONAL_FIELDS.includes(String(field)));
	});
}

/**
 * Removes the errors from a result that only lacks some fields of its record. Otherwise screens would show nothing
 * of the record, and report a successful save as failed. It comes before the error link, which still gets the errors.
 */
export const createPartialResultLink = () =>
	new ApolloLink((operation, forward) =>
		forward(operation).pipe(
			map((result) => {
				const { errors } = result as ApolloLink.Result;
				return errors?.length && isCompleteEnough(operation, result as ApolloLink.Result)
					? { ...result, errors: undefined }
					: result;
			}),
		),
	);
