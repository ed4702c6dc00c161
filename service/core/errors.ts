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

/** Return this from a REST handler to send a file. */
export class FileResponse {
	constructor(
		readonly type: string,
		readonly bytes: Buffer,
	) {}
}

/** A page for a frame of the app. It tells the app that it has loaded, since a frame can't find that out. */
export class HtmlPage extends FileResponse {
	constructor(html: string) {
		const greeting = '<script>parent.postMessage({isHere:true},"*")</script>';
		super("text/html; charset=utf-8", Buffer.from(html + greeting));
	}
}
