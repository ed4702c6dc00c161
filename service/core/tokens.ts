import { createHmac, randomUUID, timingSafeEqual } from "node:crypto";
import { type Business, businessNamed, businessOfEmail } from "./business";
import { decodeId, encodeId } from "./records";
import type { Row } from "./types";

/**
 * The key is constant, so that an open page keeps working after a restart of the service. It only protects
 * sample records.
 */
const key = "brisko stand-in service";
export const signatureOf = (text: string) =>
	createHmac("sha256", key).update(text).digest("base64url");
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

export function createToken(claims: Claims): string {
	const text = `${part({ alg: "HS256", typ: "JWT" })}.${part({ jti: randomUUID(), ...claims })}`;
	return `${text}.${signatureOf(text)}`;
}

/** The claims of a valid token that this service has issued. */
export function readToken(token: string | undefined, use: Claims["use"]): Claims | undefined {
	const [head, body, signature] = token?.split(".") ?? [];
	if (!head || !body || !signature) return undefined;
	const expected = Buffer.from(signatureOf(`${head}.${body}`));
	const given = Buffer.from(signature);
	if (expected.length !== given.length || !timingSafeEqual(expected, given)) return undefined;
	const claims: Claims = JSON.parse(Buffer.from(body, "base64url").toString());
	const now = businessNamed(claims.business).now().getTime() / 1000;
	return claims.use === use && claims.exp > now ? claims : undefined;
}

const seconds = (at: Business) => Math.floor(at.now().getTime() / 1000);

export function createAccessToken(at: Business, user: Row, more: Partial<Claims> = {}) {
	return createToken({
		use: "access",
		business: at.key,
		user_id: decodeId(user.id),
		account_id: decodeId(user.accountId),
		exp: seconds(at) + (at.settings.tokenLife ?? 3600),
		...more,
	});
}

export const createTokens = (at: Business, user: Row) => ({
	access_token: createAccessToken(at, user),
	refresh_token: createToken({
		use: "refresh",
		business: at.key,
		user_id: decodeId(user.id),
		account_id: decodeId(user.accountId),
		exp: seconds(at) + 60 * 86_400,
	}),
});

/** The user of a token; undefined if a reset has removed that user. */
export function userOfClaims(
	claims: Claims | undefined,
): { business: Business; user: Row } | undefined {
	if (!claims) return undefined;
	const business =
		(claims.email && businessOfEmail(claims.email)) || businessNamed(claims.business);
	const user = claims.user_id
		? business.db.get(encodeId(claims.user_id))
		: claims.email && business.userByEmail(claims.email);
	return user ? { business, user } : undefined;
}
