import { missing } from "../../core/errors";
import type { Domain, Row } from "../../core/types";
import { features } from "./features";

export const query: Domain["query"] = {
	account: (_, { db, me }) => db.need("Account", me.accountId),
	accountUnsafe: (_, { db, me }) => db.need("Account", me.accountId),
	briskoLabs: (_, { business }) => ({
		nodes: [{ name: "Hey Brisko Alpha", enabled: business.settings.labs?.["Hey Brisko Alpha"] }],
	}),
	feature: ({ key }, context) => {
		const found = features(context).find((feature) => feature.key === key);
		if (!found) throw missing(`feature "${key}"`);
		return found;
	},
};

export const fields: Domain["fields"] = {
	Account: {
		features: (_account, _args, context) => features(context),
		accountOwner: (_account, _args, { db }) =>
			db.all("User").find((user: Row) => user.isAccountOwner),
		currentUser: (_account, _args, { me }) => me,
		phone: (account) => account.companyDetails?.phone,
		taxRates: (_account, _args, { db }) => db.all("TaxRate"),
	},
};
