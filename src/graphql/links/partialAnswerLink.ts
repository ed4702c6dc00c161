import { ApolloLink } from "@apollo/client";
import { isMutationOperation } from "@apollo/client/utilities";
import { map } from "rxjs";

type Tree = Record<string, unknown> | null | undefined;

/**
 * Lets a record through of which one field can't be had: screens would otherwise show nothing of it, and call a
 * save a failure that the service has done. It stands above the step that reports the errors.
 */
export const createPartialAnswerLink = () =>
	new ApolloLink((operation, forward) => {
		/** Of a write the record stands within what it answers. */
		const depth = isMutationOperation(operation.query) ? 2 : 1;
		return forward(operation).pipe(
			map((answer) => {
				const { errors, data } = answer as ApolloLink.Result;
				const isAboutAField = errors?.every(({ path = [] }) => {
					const record = path
						.slice(0, depth)
						.reduce<Tree>((tree, key) => tree?.[key] as Tree, data);
					return path.length > depth && record;
				});
				return errors?.length && isAboutAField ? { ...answer, errors: undefined } : answer;
			}),
		);
	});
