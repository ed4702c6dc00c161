import { SAMPLE_TIME_ZONE } from "../../core/dates";
import {
	COLLEAGUE_COUNT,
	colleagueLogin,
	emailOf,
	people,
	SAMPLE_PASSWORD,
} from "../../core/people";
import { permissionsOf, rightsOf } from "../../core/permissions";
import { idOf } from "../../core/records";
import type { Seed } from "../../core/types";
import { generatedClientName } from "../Client/seed";

const formatPhone = (phone: string) => phone.replace(/^\+1(...)(...)(....)$/, "($1) $2-$3");

/** A generated name such as "Alex Abbott 2". The second one with the same name is told apart by its number. */
function colleagueName(index: number) {
	const [first = "", last = "", number] = generatedClientName(index).split(" ");
	return { first, last: number === "1" ? last : `${last} ${number}` };
}

/** The additional users of a large business. */
const colleagues: typeof people = Array.from({ length: COLLEAGUE_COUNT }, (_, index) => ({
	...colleagueName(index),
	login: colleagueLogin(index),
	phone: "+12085550188",
	layout: "classic",
	role: "worker",
	rights: rightsOf("limitedWorker"),
}));

export const seed: Seed["seed"] = (db, { business, large }) => {
	const team = large && !business.isQuiet ? [...people, ...colleagues] : people;
	for (const { login, first, last, layout, role, rights, phone } of team) {
		const user = db.create(
			"User",
			{
				accountId: idOf("Account", "greenfield"),
				uuid: `5f0c2a4e-0000-4000-8000-${idOf("User", login).replace(/\W/g, "").slice(0, 12)}`,
				name: { first, last, full: `${first} ${last}` },
				email: {
					raw: emailOf(login, business.key),
					isValid: true,
					confirmation: { isConfirmed: true },
				},
				phone: { raw: phone, friendly: formatPhone(phone) },
				contactInfo: { verifiedPhone: role === "owner" ? phone : null },
				timezone: SAMPLE_TIME_ZONE,
				status: "ACTIVATED",
				isAccountOwner: role === "owner",
				isAccountAdmin: role !== "worker",
				mobileReferralsEnabled: role !== "worker",
				permissions: permissionsOf(rights),
				createdAt: "2023-03-06T16:20:00Z",
				layout: business.pointOfSale ? "pos" : layout,
			},
			login,
		);
		business.passwords.set(user.id, SAMPLE_PASSWORD);
	}
	// An invited user who hasn't signed up yet.
	db.create(
		"User",
		{
			accountId: idOf("Account", "greenfield"),
			uuid: "5f0c2a4e-0000-4000-8000-0000000nina0",
			name: { first: "Nina", last: "Duarte", full: "Nina Duarte" },
			email: { raw: emailOf("nina", business.key), isValid: true },
			status: "INVITED",
			invitationCode: business.invitationCodeFor("nina"),
			permissions: permissionsOf(rightsOf("limitedWorker")),
			timezone: SAMPLE_TIME_ZONE,
			layout: "classic",
			createdAt: "2025-09-01T15:00:00.000Z",
		},
		"nina",
	);
};
