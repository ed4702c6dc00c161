import { createHash, randomUUID } from "node:crypto";
import { type Business, businessNamed, businessOfEmail } from "../../core/business";
import { HttpError } from "../../core/errors";
import {
	accessExpiryOf,
	type Claims,
	createAccessToken,
	createToken,
	createTokens,
	readToken,
	userOfClaims,
} from "../../core/tokens";
import type { Domain, Fields, RestCall, Row } from "../../core/types";
import { signUp } from "./signUp";

/** The only valid code for two-factor authentication. */
const TWO_FACTOR_CODE = "123456";
const MAX_TWO_FACTOR_TRIES = 5;

interface SignedIn {
	business: Business;
	user: Row;
}

function checkPassword(body: Fields): SignedIn {
	const login = String(body.login ?? "").trim();
	const business = businessOfEmail(login);
	const user = business?.userByEmail(login);
	if (!business || user?.status !== "ACTIVATED") throw new HttpError(401, { errors: {} });
	if (business.passwords.get(user.id) !== body.password) throw new HttpError(401, { errors: {} });
	return { business, user };
}

/** The refresh token's user. The app signs out if this responds with 401. */
function userOfRefreshToken({ refresh_token }: Fields): SignedIn {
	const signedIn = userOfClaims(readToken(refresh_token, "refresh"));
	if (!signedIn) throw new HttpError(401, { errors: {} });
	return signedIn;
}

/** The claims of a token from the identity provider. */
function identityOf({ token }: RestCall): Claims {
	const claims = readToken(token, "identity");
	if (!claims) throw new HttpError(401, { errors: {} });
	return claims;
}

/** The phone's Google sign-in is simulated: its token is "google:" and an e-mail address. */
function googleLoginOf(token: unknown) {
	const email = /^google:(.+)$/.exec(String(token))?.[1] ?? "";
	const business = businessOfEmail(email);
	if (!business)
		throw new HttpError(422, { errors: { email: ["No account for this Google login"] } });
	return { business, googleId: Buffer.from(email.toLowerCase()).toString("hex") };
}

/** How often a wrong code was entered since the last right one, by business and user. */
const twoFactorTries = new Map<string, number>();

function checkTwoFactorCode(code: unknown, { business, user }: SignedIn): void {
	const refuse = (error_code: string) => new HttpError(422, { errors: { error_code } });
	const key = `${business.key} ${user.id}`;
	const tries = (twoFactorTries.get(key) ?? 0) + 1;
	twoFactorTries.set(key, tries);
	if (tries > MAX_TWO_FACTOR_TRIES) throw refuse("VERIFY_LIMIT_REACHED");
	if (code !== TWO_FACTOR_CODE) throw refuse("INVALID_CODE");
	twoFactorTries.delete(key);
}

export const rest: Domain["rest"] = {
	"POST /tokens": ({ body }) => {
		const { business, user } = checkPassword(body);
		return createTokens(business, user);
	},
	"POST /tokens/refresh": ({ body }) => {
		const { business, user } = userOfRefreshToken(body);
		return { access_token: createAccessToken(business, user) };
	},
	"GET /tokens/intercom_user_hash": ({ context }) => {
		if (!context) throw new HttpError(401, { errors: {} });
		return { user_hash: createHash("sha256").update(context.me.uuid).digest("hex") };
	},
	/** Exchanges the identity provider's token for the service's own pair. */
	"POST /tokens/exchange": (call) => {
		const signedIn = userOfClaims(identityOf(call));
		if (!signedIn) throw new HttpError(403, { message: "There is no account for this login" });
		return createTokens(signedIn.business, signedIn.user);
	},
	"POST /tokens/verify": ({ body }) => {
		const signedIn = userOfRefreshToken(body);
		checkTwoFactorCode(body.tfa_code, signedIn);
		const { business, user } = signedIn;
		return { access_token: createAccessToken(business, user, { two_factor: true }) };
	},
	"POST /tokens/setup_tfa": ({ body }) => {
		const { business, user } = userOfRefreshToken(body);
		return { access_token: createAccessToken(business, user, { two_factor_setup: true }) };
	},
	"POST /signup": ({ body }) => signUp(body),
	"POST /signup/social": (call) =>
		signUp({ ...call.body, email: identityOf(call).email, password: randomUUID() }),
	"POST /pending_email_invitation": () => ({}),
	"POST /sso/google": ({ body }) => {
		const { business, googleId } = googleLoginOf(body.auth_token);
		const user = business.db.all("User").find((one) => one.googleId === googleId);
		return user ? createTokens(business, user) : { uid: googleId, auth_token: body.auth_token };
	},
	"PUT /sso/google/:id": ({ body, params }) => {
		const { googleId } = googleLoginOf(body.auth_token);
		if (googleId !== params.id) throw new HttpError(401, { errors: {} });
		const { business, user } = checkPassword(body);
		business.db.update(user, { googleId });
		return createTokens(business, user);
	},
	/** The identity provider's page, simulated: a name and password give its tokens. */
	"POST /identity/authorize": ({ body }) => {
		const { connection = "Users" } = body;
		const login = String(body.login);
		// Google and Apple check their users themselves. These may not have an account here yet.
		const isSocialLogin = connection !== "Users";
		const business = isSocialLogin
			? (businessOfEmail(login) ?? businessNamed())
			: checkPassword(body).business;
		const claims: Claims = {
			use: "identity",
			business: business.key,
			email: login,
			name: business.userByEmail(login)?.name.full || login.split("@")[0],
			"https://brisko.example/connection": connection,
			exp: accessExpiryOf(business),
		};
		return {
			accessToken: createToken(claims),
			idToken: createToken(claims),
			refreshToken: "identity",
		};
	},
};
