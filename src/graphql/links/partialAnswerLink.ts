import { ApolloLink } from "@apollo/client";
import { isQueryOperation } from "@apollo/client/utilities";
import { map } from "rxjs";

/**
 * Lets a record through of which one field can't be had: screens would otherwise show nothing of it. It stands
 * above the step that reports the errors.
 */
export const createPartialAnswerLink = () =>
	new ApolloLink((operation, forward) => {
		if (!isQueryOperation(operation.query)) return forward(operation);
		return forward(operation).pipe(
			map((answer) => {
				const { errors, data } = answer as ApolloLink.Result;
				const isAboutAField = errors?.every(
					({ path }) => path && path.length > 1 && data?.[String(path[0])],
				);
				return errors?.length && isAboutAField ? { ...answer, errors: undefined } : answer;
			}),
		);
	});
