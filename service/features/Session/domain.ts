import { createHash } from "node:crypto";
import { businessOf } from "../../core/business";
import { Refusal } from "../../core/errors";
import { accessToken, read, tokensFor, userOf } from "../../core/tokens";
import type { Fields, RestPath } from "../../core/types";

const signIn = (login: string, password: string) => {
	const at = businessOf(login.trim());
	const user = at?.userByEmail(login.trim());
	if (!at || !user || at.passwords.get(user.id) !== password || user.status !== "ACTIVATED")
		throw new Refusal(401, { errors: {} });
	return { at, user };
};

/** The refresh token's owner; the app signs out when this answers 401. */
const refreshing = ({ refresh_token }: Fields) => {
	const found = userOf(read(refresh_token, "refresh"));
	if (!found) throw new Refusal(401, { errors: {} });
	return found;
};

export const rest: Record<string, RestPath> = {
	"POST /tokens": ({ body }) => {
		const { at, user } = signIn(String(body.login ?? ""), String(body.password ?? ""));
		return tokensFor(at, user);
	},
	"POST /tokens/refresh": ({ body }) => {
		const { at, user } = refreshing(body);
		return { access_token: accessToken(at, user) };
	},
	"GET /tokens/intercom_user_hash": ({ context }) => {
		if (!context) throw new Refusal(401, { errors: {} });
		return { user_hash: createHash("sha256").update(context.me.uuid).digest("hex") };
	},
};
