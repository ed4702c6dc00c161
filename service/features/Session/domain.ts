import { createHash, randomUUID } from "node:crypto";
import { businessAccountOf, timeZoneOf } from "../../core/account";
import {
	type Business,
	businessNamed,
	businessOfEmail,
	createNewBusiness,
} from "../../core/business";
import { countrySettingsOf } from "../../core/country";
import { HttpError } from "../../core/errors";
import {
	createAccessToken,
	createToken,
	createTokens,
	readToken,
	userOfClaims,
} from "../../core/tokens";
import type { Context, Domain, Fields, RestCall, Row } from "../../core/types";

/** The only valid code for two-factor authentication. */
const CODE = "123456";
const MAX_TRIES = 5;

function signIn(body: Fields): { at: Business; user: Row } {
	const login = String(body.login ?? "").trim();
	const at = businessOfEmail(login);
	const user = at?.userByEmail(login);
	const known = user?.status === "ACTIVATED" && at?.passwords.get(user.id) === body.password;
	if (!at || !user || !known) throw new HttpError(401, { errors: {} });
	return { at, user };
}

/** The refresh token's user. The app signs out if this responds with 401. */
function refreshing({ refresh_token }: Fields) {
	const found = userOfClaims(readToken(refresh_token, "refresh"));
	if (!found) throw new HttpError(401, { errors: {} });
	return found;
}

function signedIn({ context }: RestCall): Context {
	if (!context) throw new HttpError(401, { errors: {} });
	return context;
}

/** Creates a business with its owner. It has an account and no other records. */
function signUp({ email, password, user_name, account_name, timezone, ...more }: Fields) {
	const errors: Record<string, string[]> = {};
	const address = String(email ?? "").trim();
	if (!/^[^@\s]+@[^@\s]+\.[^@\s]+$/.test(address)) errors.email = ["Email is invalid"];
	else if (businessOfEmail(address)?.userByEmail(address))
		errors.email = ["Email has already been taken"];
	if (String(password ?? "").length < 6)
		errors.password = ["Password is too short (minimum is 6 characters)"];
	if (Object.keys(errors).length) throw new HttpError(422, { errors });

	const at = createNewBusiness();
	at.reset({ empty: true });
	const [owner, ...others] = at.db.all("User");
	for (const record of [...others, ...at.db.all("TaxRate")]) at.db.remove(record);
	const [first = "", ...last] = String(user_name ?? "").split(/\s+/);
	if (!owner) throw new Error("The new business has no owner");
	at.db.update(owner, {
		name: { first, last: last.join(" "), full: [first, ...last].join(" ") },
		email: { raw: address, isValid: true, confirmation: { isConfirmed: false } },
		phone: null,
		timezone: timezone ?? undefined,
		contactInfo: { verifiedPhone: null },
		// An invitation to the point of sale sets that layout.
		...(more["ext-attribution_value"] === "pilot" && { layout: "pos" }),
		createdAt: at.now().toISOString(),
	});
	at.passwords.set(owner.id, String(password));
	const account = businessAccountOf(at.db);
	const { localization, ...country } = countrySettingsOf(timeZoneOf(at.db));
	at.db.update(account, {
		...country,
		settings: { ...account.settings, localization },
		name: account_name ?? "",
		industry: null,
		companyDetails: { name: account_name ?? "", email: { raw: address, isValid: true } },
		createdAt: at.now().toISOString(),
		setupWizard: { completed: false, questionsAndAnswers: [] },
	});
	return createTokens(at, owner);
}

const tries = new Map<string, number>();

/** Exchanges the identity provider's token for the service's own pair. */
function exchange({ token }: RestCall) {
	const claims = readToken(token, "identity");
	if (!claims) throw new HttpError(401, { errors: {} });
	const found = userOfClaims(claims);
	if (!found) throw new HttpError(403, { message: "There is no account for this login" });
	return createTokens(found.business, found.user);
}

/** The phone's Google sign-in is simulated: its token is "google:" and an e-mail address. */
function googleLogin(token: unknown) {
	const email = /^google:(.+)$/.exec(String(token))?.[1] ?? "";
	const at = businessOfEmail(email);
	if (!at) throw new HttpError(422, { errors: { email: ["No account for this Google login"] } });
	return { at, uid: Buffer.from(email.toLowerCase()).toString("hex") };
}

export const rest: Domain["rest"] = {
	"POST /tokens": ({ body }) => {
		const { at, user } = signIn(body);
		return createTokens(at, user);
	},
	"POST /tokens/refresh": ({ body }) => {
		const { business, user } = refreshing(body);
		return { access_token: createAccessToken(business, user) };
	},
	"GET /tokens/intercom_user_hash": (call) => ({
		user_hash: createHash("sha256").update(signedIn(call).me.uuid).digest("hex"),
	}),
	"POST /tokens/exchange": exchange,
	"POST /tokens/verify": ({ body }) => {
		const { business, user } = refreshing(body);
		const tried = (tries.get(user.id + business.key) ?? 0) + 1;
		tries.set(user.id + business.key, tried);
		const refuse = (error_code: string) => new HttpError(422, { errors: { error_code } });
		if (tried > MAX_TRIES) throw refuse("VERIFY_LIMIT_REACHED");
		if (body.tfa_code !== CODE) throw refuse("INVALID_CODE");
		tries.delete(user.id + business.key);
		return { access_token: createAccessToken(business, user, { two_factor: true }) };
	},
	"POST /tokens/setup_tfa": ({ body }) => {
		const { business, user } = refreshing(body);
		return { access_token: createAccessToken(business, user, { two_factor_setup: true }) };
	},
	"POST /signup": ({ body }) => signUp(body),
	"POST /signup/social": ({ token, body }) => {
		const claims = readToken(token, "identity");
		if (!claims) throw new HttpError(401, { errors: {} });
		return signUp({ ...body, email: claims.email, password: randomUUID() });
	},
	"POST /pending_email_invitation": () => ({}),
	"POST /sso/google": ({ body }) => {
		const { uid, at } = googleLogin(body.auth_token);
		const user = at.db.all("User").find((one) => one.googleId === uid);
		return user ? createTokens(at, user) : { uid, auth_token: body.auth_token };
	},
	"PUT /sso/google/:id": ({ body, params }) => {
		if (googleLogin(body.auth_token).uid !== params.id) throw new HttpError(401, { errors: {} });
		const { at, user } = signIn(body);
		at.db.update(user, { googleId: params.id });
		return createTokens(at, user);
	},
	/** The identity provider's page, simulated: a name and password give its tokens. */
	"POST /identity/authorize": ({ body }) => {
		const { connection = "Users", login } = body;
		// Google and Apple check their users themselves. These may not have an account here yet.
		const social = connection !== "Users";
		const at = social ? (businessOfEmail(String(login)) ?? businessNamed()) : signIn(body).at;
		const claims = {
			use: "identity",
			business: at.key,
			email: String(login),
			name: at.userByEmail(login)?.name.full || String(login).split("@")[0],
			"https://brisko.example/connection": connection,
			exp: Math.floor(at.now().getTime() / 1000) + (at.settings.tokenLife ?? 3600),
		} as const;
		return {
			accessToken: createToken(claims),
			idToken: createToken(claims),
			refreshToken: "identity",
		};
	},
};
