import { accountOwnerOf } from "../../core/account";
import { notImplemented, UserError } from "../../core/errors";
import type { Domain } from "../../core/types";
import { featuresFor } from "./features";

export const query: Domain["query"] = {
	account: (_, { db, me }) => db.getOrThrow("Account", me.accountId),
	accountUnsafe: (_, { db, me }) => db.getOrThrow("Account", me.accountId),
	briskoLabs: (_, { business }) => ({
		nodes: [{ name: "Hey Brisko Alpha", enabled: business.settings.labs?.["Hey Brisko Alpha"] }],
	}),
	feature: ({ key }, context) => {
		const found = featuresFor(context).find((feature) => feature.key === key);
		if (!found) throw notImplemented(`feature "${key}"`);
		return found;
	},
};

export const mutation: Domain["mutation"] = {
	accountEditCompanyDetails: ({ input }, { db, me }) => {
		const { email, latitude, longitude, ...rest } = input;
		if (rest.name !== undefined && !rest.name?.trim())
			throw new UserError("input.name", "Company name can't be blank");
		const account = db.getOrThrow("Account", me.accountId);
		const details = { ...account.companyDetails, ...rest };
		const { street1, street2, city, province, postalCode } = details;
		const region = [province, postalCode].filter(Boolean).join(" ");
		const point = { latitude, longitude };
		return {
			account: db.update(account, {
				name: rest.name,
				companyDetails: {
					...details,
					...(email !== undefined && { email: { raw: email ?? "", isValid: true } }),
					address: [street1, street2, city, region].filter(Boolean).join(", "),
					...(latitude != null && {
						coordinates: {
							...point,
							latitudeString: String(latitude),
							longitudeString: String(longitude),
							point: `${latitude},${longitude}`,
						},
					}),
				},
			}),
		};
	},
};

export const fields: Domain["fields"] = {
	Account: {
		features: (_account, _args, context) => featuresFor(context),
		accountOwner: (_account, _args, { db }) => accountOwnerOf(db),
		currentUser: (_account, _args, { me }) => me,
		phone: (account) => account.companyDetails?.phone,
		taxRates: (_account, _args, { db }) => db.all("TaxRate"),
	},
};
