import type { IncomingHttpHeaders } from "node:http";
import { headersWithoutSecrets } from "./secrets";
import { readToken, userOfClaims } from "./tokens";
import type { Context, Fields } from "./types";

export const tokenFromHeaders = (headers: IncomingHttpHeaders) =>
	(headers["x-api-access-token"] as string | undefined) ??
	headers.authorization?.replace(/^Bearer /, "");

/** What an operation of the token's user gets; undefined if the token isn't valid. */
export function contextOfToken(
	token: string | undefined,
	headers: Fields = {},
): Context | undefined {
	const claims = readToken(token, "access") ?? readToken(token, "identity");
	const signedIn = userOfClaims(claims);
	if (!claims || !signedIn) return undefined;
	const { business, user: me } = signedIn;
	const db = business.db.forUser(me);
	return { business, db, me, claims, now: business.now(), headers: headersWithoutSecrets(headers) };
}
