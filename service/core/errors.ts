import { GraphQLError } from "graphql";

/** Throw this in a mutation to list the error under `userErrors`. */
export class UserError extends Error {
	path: string[];
	constructor(path: string | string[], message: string) {
		super(message);
		this.path = [path].flat();
	}
}

/** Throw this in a REST handler to respond with this status and body. */
export class HttpError extends Error {
	constructor(
		readonly status: number,
		readonly body: unknown = {},
	) {
		super(`refused with ${status}`);
	}
}

/** The error for a part that the stand-in service lacks. It never makes up a response. */
export const notImplemented = (what: string) =>
	new GraphQLError(`The stand-in service has no ${what} yet: see service/README.md`, {
		extensions: { code: "standInMissing" },
	});
