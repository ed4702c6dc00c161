import { createHmac, randomUUID, timingSafeEqual } from "node:crypto";
import { type Business, businessNamed, businessOfEmail } from "./business";
import { decodeId, encodeId } from "./records";
import type { Row } from "./types";

/**
 * The key is constant, so that an open page keeps working after a restart of the service. It only protects
 * sample records.
 */
const SIGNING_KEY = "brisko stand-in service";
const ACCESS_TOKEN_SECONDS = 3600;
const REFRESH_TOKEN_SECONDS = 60 * 86_400;

export const signatureOf = (text: string) =>
	createHmac("sha256", SIGNING_KEY).update(text).digest("base64url");

const encodePart = (value: unknown) => Buffer.from(JSON.stringify(value)).toString("base64url");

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
	const header = encodePart({ alg: "HS256", typ: "JWT" });
	const body = encodePart({ jti: randomUUID(), ...claims });
	const text = `${header}.${body}`;
	return `${text}.${signatureOf(text)}`;
}

/** The claims of a valid token that this service has issued. */
export function readToken(token: string | undefined, use: Claims["use"]): Claims | undefined {
	const [header, body, signature] = token?.split(".") ?? [];
	if (!header || !body || !signature) return undefined;
	const expectedSignature = Buffer.from(signatureOf(`${header}.${body}`));
	const givenSignature = Buffer.from(signature);
	if (expectedSignature.length !== givenSignature.length) return undefined;
	if (!timingSafeEqual(expectedSignature, givenSignature)) return undefined;
	const claims: Claims = JSON.parse(Buffer.from(body, "base64url").toString());
	const now = secondsOf(businessNamed(claims.business));
	return claims.use === use && claims.exp > now ? claims : undefined;
}

/** The business's time in seconds, as tokens have it. */
const secondsOf = (business: Business) => business.now().getTime() / 1000;

/** When an access token expires that is issued now. */
export const accessExpiryOf = (business: Business): number =>
	Math.floor(secondsOf(business)) + (business.settings.tokenLife ?? ACCESS_TOKEN_SECONDS);

const userClaims = (business: Business, user: Row) => ({
	business: business.key,
	user_id: decodeId(user.id),
	account_id: decodeId(user.accountId),
});

export function createAccessToken(
	business: Business,
	user: Row,
	additionalClaims: Partial<Claims> = {},
) {
	return createToken({
		use: "access",
		...userClaims(business, user),
		exp: accessExpiryOf(business),
		...additionalClaims,
	});
}

export const createTokens = (business: Business, user: Row) => ({
	access_token: createAccessToken(business, user),
	refresh_token: createToken({
		use: "refresh",
		...userClaims(business, user),
		exp: Math.floor(secondsOf(business)) + REFRESH_TOKEN_SECONDS,
	}),
});

/** The user of a token; undefined if a reset has removed that user. */
export function userOfClaims(
	claims: Claims | undefined,
): { business: Business; user: Row } | undefined {
	if (!claims) return undefined;
	const { business: name, email, user_id } = claims;
	// An identity token may be older than its user's account: whoever signs up with it gets a business of their own.
	const business = (email && businessOfEmail(email)) || businessNamed(name);
	if (user_id) {
		const user = business.db.get(encodeId(user_id));
		return user && { business, user };
	}
	const user = email ? business.userByEmail(email) : undefined;
	return user && { business, user };
}
