import { HttpError } from "../../core/errors";
import { decodeId } from "../../core/records";
import { createTokens, readToken } from "../../core/tokens";
import type { Domain } from "../../core/types";
import { aliasesOf, branchPlaceOf } from "./branches";

export const fields: Domain["fields"] = {
	User: {
		aliasInformation(user, _args, { business }) {
			if (user.aliasInformation) return user.aliasInformation;
			const aliases = aliasesOf(user, business).map((alias) => ({
				...alias.user,
				account: alias.business.db.get(alias.user.accountId),
			}));
			const hasSeveralBusinesses = aliases.length > 0;
			const isInBranch = Boolean(branchPlaceOf(business.key));
			return {
				aliases,
				hasAlias: hasSeveralBusinesses && !isInBranch,
				isAlias: hasSeveralBusinesses && isInBranch,
			};
		},
	},
};

export const rest: Domain["rest"] = {
	"POST /tokens/get_alias_token": ({ body, context }) => {
		if (!context) throw new HttpError(401, { errors: {} });
		const alias = aliasesOf(context.me, context.business).find(
			({ user }) => decodeId(user.id) === String(body.user_id),
		);
		if (!alias || !readToken(body.refresh_token, "refresh"))
			throw new HttpError(403, { message: "This login has no such account" });
		return createTokens(alias.business, alias.user);
	},
};
