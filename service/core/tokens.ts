import { createHmac, randomUUID, timingSafeEqual } from "node:crypto";
import { type Business, business, businessOf } from "./business";
import { decodeId, encodeId } from "./records";
import type { Row } from "./types";

/**
 * The key is constant, so that an open page keeps working after a restart of the service. It only protects
 * sample records.
 */
const key = "brisko stand-in service";
export const sign = (text: string) => createHmac("sha256", key).update(text).digest("base64url");
const part = (value: unknown) => Buffer.from(JSON.stringify(value)).toString("base64url");

export interface Claims {
	use: "access" | "refresh" | "identity";
	business: string;
	exp: number;
	user_id?: string;
	account_id?: string;
	email?: string;
	two_factor?: boolean;
	[claim: string]: unknown;
}

export function write(claims: Claims): string {
	const text = `${part({ alg: "HS256", typ: "JWT" })}.${part({ jti: randomUUID(), ...claims })}`;
	return `${text}.${sign(text)}`;
}

/** The claims of a valid token that this service has issued. */
export function read(token: string | undefined, use: Claims["use"]): Claims | undefined {
	const [head, body, signature] = token?.split(".") ?? [];
	if (!head || !body || !signature) return undefined;
	const expected = Buffer.from(sign(`${head}.${body}`));
	const given = Buffer.from(signature);
	if (expected.length !== given.length || !timingSafeEqual(expected, given)) return undefined;
	const claims: Claims = JSON.parse(Buffer.from(body, "base64url").toString());
	const now = business(claims.business).now().getTime() / 1000;
	return claims.use === use && claims.exp > now ? claims : undefined;
}

const seconds = (at: Business) => Math.floor(at.now().getTime() / 1000);

export function accessToken(at: Business, user: Row, more: Partial<Claims> = {}) {
	return write({
		use: "access",
		business: at.key,
		user_id: decodeId(user.id),
		account_id: decodeId(user.accountId),
		exp: seconds(at) + (at.settings.tokenLife ?? 3600),
		...more,
	});
}

export const tokensFor = (at: Business, user: Row) => ({
	access_token: accessToken(at, user),
	refresh_token: write({
		use: "refresh",
		business: at.key,
		user_id: decodeId(user.id),
		account_id: decodeId(user.accountId),
		exp: seconds(at) + 60 * 86_400,
	}),
});

/** The user of a token; undefined if a reset has removed that user. */
export function userOf(claims: Claims | undefined): { at: Business; user: Row } | undefined {
	if (!claims) return undefined;
	const at = (claims.email && businessOf(claims.email)) || business(claims.business);
	const user = claims.user_id
		? at.db.get(encodeId(claims.user_id))
		: claims.email && at.userByEmail(claims.email);
	return user ? { at, user } : undefined;
}
