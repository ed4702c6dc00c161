import { HttpError } from "../../core/errors";
import { decodeId } from "../../core/records";
import { createTokens, readToken } from "../../core/tokens";
import type { Domain } from "../../core/types";
import { aliasesOf, branchPlaceOf } from "./branches";

export const fields: Domain["fields"] = {
	User: {
		aliasInformation(user, _args, { business }) {
			if (user.aliasInformation) return user.aliasInformation;
			const aliases = aliasesOf(user, business).map(({ at, user: alias }) => ({
				...alias,
				account: at.db.get(alias.accountId),
			}));
			const isAlias = aliases.length > 0 && Boolean(branchPlaceOf(business.key));
			return { aliases, hasAlias: aliases.length > 0 && !isAlias, isAlias };
		},
	},
};

export const rest: Domain["rest"] = {
	"POST /tokens/get_alias_token": ({ body, context }) => {
		if (!context) throw new HttpError(401, { errors: {} });
		const wanted = aliasesOf(context.me, context.business).find(
			({ user }) => decodeId(user.id) === String(body.user_id),
		);
		if (!wanted || !readToken(body.refresh_token, "refresh"))
			throw new HttpError(403, { message: "This login has no such account" });
		return createTokens(wanted.at, wanted.user);
	},
};
