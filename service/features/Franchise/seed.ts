import { SAMPLE_PASSWORD } from "../../core/people";
import { idOf } from "../../core/records";
import type { Seed } from "../../core/types";
import { BRANCH_NAME, branchPlaceOf, idOfTom } from "./branches";

const addressesByPlace: Record<string, object> = {
	meridian: { address: "33 E Broadway Avenue, Meridian, Idaho 83642", city: "Meridian" },
	nampa: { address: "9 12th Avenue S, Nampa, Idaho 83651", city: "Nampa" },
};

const clientsByPlace: Record<string, [first: string, last: string][]> = {
	meridian: [
		["Abigail", "Stone"],
		["Marcus", "Teller"],
	],
	nampa: [["Ramona", "Ortega"]],
};

export const needs: Seed["needs"] = ["Account", "User"];

/**
 * Gives a branch its own account and a few clients. Its users are those of the sample, except that Tom has
 * another id in each branch.
 */
export const seed: Seed["seed"] = (db, { business }) => {
	const branchPlace = branchPlaceOf(business.key);
	if (!branchPlace) return;
	const mainAccount = db.getOrThrow("Account", idOf("Account", "greenfield"));
	const { id: accountId } = db.create(
		"Account",
		{
			...mainAccount,
			id: undefined,
			name: BRANCH_NAME,
			companyDetails: {
				...mainAccount.companyDetails,
				...addressesByPlace[branchPlace],
				name: BRANCH_NAME,
				logoUrl: null,
			},
		},
		`greenfield ${branchPlace}`,
	);
	db.remove(mainAccount);
	for (const user of db.all("User")) db.update(user, { accountId });
	const tom = db.getOrThrow("User", idOf("User", "tom"));
	db.remove(tom);
	const id = idOfTom(business.key);
	const uuid = tom.uuid.replace(/^./, branchPlace === "nampa" ? "6" : "7");
	db.create("User", { ...tom, id, uuid });
	business.passwords.set(id, SAMPLE_PASSWORD);
	for (const [firstName, lastName] of clientsByPlace[branchPlace] ?? [])
		db.create(
			"Client",
			{
				firstName,
				lastName,
				isBillingContact: true,
				phones: [],
				emails: [],
				createdAt: mainAccount.createdAt,
				updatedAt: mainAccount.createdAt,
			},
			`${firstName} ${lastName}`,
		);
};
