import { randomUUID } from "node:crypto";
import { businessNamed, businessOfEmail } from "../../core/business";
import { notImplemented, UserError } from "../../core/errors";
import { permissionsOf, rightsOf } from "../../core/permissions";
import type { Domain } from "../../core/types";

const everyPush = {
	activeTimer: true,
	clientApprovedQuote: true,
	clientMessage: true,
	clientViewedQuote: true,
	newOnlineBookingSubmission: true,
	newRequest: true,
	scheduleChange: true,
	workSummary: true,
};

const nameOf = (text: string) => {
	const [first, ...last] = text.trim().split(/\s+/);
	return { first, last: last.join(" "), full: [first, ...last].join(" ") };
};

export const fields: Domain["fields"] = {
	User: {
		pushNotificationSettings: (user) => user.pushNotificationSettings ?? everyPush,
		twoFactorAuthorized: (_user, _args, { claims }) => Boolean(claims.two_factor),
		fullName: (user) => user.name.full,
		avatar: ({ name, avatar }) =>
			avatar ?? { initials: `${name.first?.[0] ?? ""}${name.last?.[0] ?? ""}`.toUpperCase() },
	},
};

export const filters: Domain["filters"] = {
	User: {
		/** Invited users already belong to the team. */
		status: (user, wanted) =>
			user.status === wanted || (wanted === "ACTIVATED" && user.status === "INVITED"),
	},
};

const invitation = (code: string) => {
	const { db, ...at } = businessNamed(code.split("+")[1]);
	const user = db.all("User").find((one) => one.invitationCode === code);
	return { db, user, passwords: at.passwords };
};

export const openFields = ["invitedUser", "acceptInvitation"];

export const query: Domain["query"] = {
	user: ({ id }, { db, me }) => (id ? db.getOrThrow("User", id) : me),
	invitedUser: ({ invitationCode }) => {
		const { db, user } = invitation(invitationCode);
		return (
			user && {
				id: user.id,
				accepted: user.status === "ACTIVATED",
				companyName: db.get(user.accountId)?.name,
				email: user.email?.raw,
				name: user.name.full,
			}
		);
	},
};

export const mutation: Domain["mutation"] = {
	upsertUser: (
		{ id, attributes },
		{ business: { invitationCodeFor, userByEmail }, db, me, claims, now },
	) => {
		const { fullName, contactInfo, pushNotificationSettings } = attributes;
		if (id !== me.id && !me.isAccountAdmin) throw notImplemented("right to manage the team");
		const user = id ? db.getOrThrow("User", id) : undefined;
		if (!user || fullName !== undefined)
			if (!fullName?.trim()) throw new UserError("attributes.fullName", "Name can't be blank");
		const { email, phone } = contactInfo ?? {};
		const holder = email && userByEmail(email);
		if (holder && holder !== user)
			throw new UserError("attributes.contactInfo.email", "Email address is already in use");
		const isProtected = user?.contactInfo?.verifiedPhone || user?.twoFactorDetails?.temporaryPhone;
		if (contactInfo && isProtected && !claims.two_factor)
			throw new UserError("attributes.contactInfo", "Two-factor authorization is required");
		const changes = {
			...(fullName !== undefined && { name: nameOf(fullName) }),
			...(email !== undefined && { email: { raw: email, isValid: true } }),
			...(phone !== undefined && { phone: { raw: phone, friendly: phone } }),
			...(pushNotificationSettings && { pushNotificationSettings }),
		};
		if (user) return { user: db.update(user, changes) };
		return {
			user: db.create("User", {
				accountId: me.accountId,
				uuid: randomUUID(),
				status: "INVITED",
				invitationCode: invitationCodeFor(randomUUID().slice(0, 8)),
				permissions: permissionsOf(rightsOf("limitedWorker")),
				timezone: me.timezone,
				layout: "classic",
				isAccountOwner: false,
				isAccountAdmin: false,
				createdAt: now.toISOString(),
				...changes,
			}),
		};
	},
	sendPasswordReset: ({ id }, { db }) => ({ user: db.getOrThrow("User", id) }),
	acceptInvitation: ({ input }) => {
		const { db, user, passwords } = invitation(input.invitationCode);
		if (!user || user.status === "ACTIVATED")
			throw new UserError("invitationCode", "This invitation is no longer valid");
		const email = user.email?.raw ?? "";
		const holder = businessOfEmail(email)?.userByEmail(email);
		if (holder && holder !== user) throw new UserError("email", `${email} already has an account`);
		if (input.password.length < 6)
			throw new UserError("password", "Your password must be at least 6 characters");
		passwords.set(user.id, input.password);
		db.update(user, { status: "ACTIVATED", name: nameOf(input.name ?? user.name.full) });
		return { userId: user.id };
	},
	receiveAttribution: (_, { db, me }) => ({ account: db.getOrThrow("Account", me.accountId) }),
};
