import { business } from "../../core/business";
import { UserError } from "../../core/errors";
import type { Domain } from "../../core/types";

export const fields: Domain["fields"] = {
	User: {
		twoFactorAuthorized: (_user, _args, { claims }) => Boolean(claims.two_factor),
		fullName: (user) => user.name.full,
		avatar: ({ name, avatar }) =>
			avatar ?? { initials: `${name.first?.[0] ?? ""}${name.last?.[0] ?? ""}`.toUpperCase() },
	},
};

/** `sms-nina` in the usual business, `sms-nina+tag` in the one called "tag". */
const invitation = (code: string) => {
	const { db, ...at } = business(code.split("+")[1]);
	const user = db.all("User").find((one) => one.invitationCode === code.split("+")[0]);
	return { db, user, passwords: at.passwords };
};

export const open = ["invitedUser", "acceptInvitation"];

export const query: Domain["query"] = {
	user: ({ id }, { db, me }) => (id ? db.need("User", id) : me),
	invitedUser: ({ invitationCode }) => {
		const { db, user } = invitation(invitationCode);
		return (
			user && {
				id: user.id,
				accepted: user.status === "ACTIVATED",
				companyName: db.get(user.accountId)?.name,
				email: user.email.raw,
				name: user.name.full,
			}
		);
	},
};

export const mutation: Domain["mutation"] = {
	acceptInvitation: ({ input }) => {
		const { db, user, passwords } = invitation(input.invitationCode);
		if (!user || user.status === "ACTIVATED")
			throw new UserError("invitationCode", "This invitation is no longer valid");
		if (input.password.length < 6)
			throw new UserError("password", "Your password must be at least 6 characters");
		const [first, ...last] = (input.name ?? user.name.full).trim().split(/\s+/);
		passwords.set(user.id, input.password);
		db.update(user, {
			status: "ACTIVATED",
			name: { first, last: last.join(" "), full: [first, ...last].join(" ") },
		});
		return { userId: user.id };
	},
	receiveAttribution: (_, { db, me }) => ({ account: db.need("Account", me.accountId) }),
};
