import { GraphQLError } from "graphql";

/** Thrown by a mutation: the answer then lists it under `userErrors`. */
export class UserError extends Error {
	path: string[];
	constructor(path: string | string[], message: string) {
		super(message);
		this.path = [path].flat();
	}
}

/** Thrown by a REST path: answers this status and body. */
export class Refusal extends Error {
	constructor(
		readonly status: number,
		readonly body: unknown = {},
	) {
		super(`refused with ${status}`);
	}
}

/** Nobody has written this part of the stand-in yet; it never makes up an answer. */
export const missing = (what: string) =>
	new GraphQLError(`The stand-in service has no ${what} yet: see service/README.md`, {
		extensions: { code: "standInMissing" },
	});

/** Answered by a REST path that gives back a file. */
export class Download {
	constructor(
		readonly type: string,
		readonly bytes: Buffer,
	) {}
}

/** A page for a frame of the app's, which can't tell by itself whether it holds one. */
export class Page extends Download {
	constructor(html: string) {
		const greeting = '<script>parent.postMessage({isHere:true},"*")</script>';
		super("text/html; charset=utf-8", Buffer.from(html + greeting));
	}
}
