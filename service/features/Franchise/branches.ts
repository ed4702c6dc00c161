import { type Business, businessNamed } from "../../core/business";
import { idOf } from "../../core/records";
import type { Row } from "../../core/types";

/**
 * The sample user Tom works for the sample business and for two branches. The branches have the same name, as
 * in a franchise.
 */
const PLACES = ["meridian", "nampa"];
export const BRANCH_NAME = "Greenfield Treasure Valley";

const parts = /^branch-(\w+?)(?:-(.*))?$/;
export const branchPlaceOf = (key: string): string | undefined => parts.exec(key)?.[1];

/** `branch-nampa-try` is a branch of the business `try`. */
const homeOf = (key: string) => (branchPlaceOf(key) ? (parts.exec(key)?.[2] ?? "") : key);

export const idOfTom = (key: string) => {
	const place = branchPlaceOf(key);
	return idOf("User", place ? `tom in ${place}` : "tom");
};

/** The same user in every business of the franchise, including the given one. */
export function aliasesOf({ id }: Row, { key }: Business): { at: Business; user: Row }[] {
	if (id !== idOfTom(key)) return [];
	const home = homeOf(key);
	const keys = [home, ...PLACES.map((place) => ["branch", place, home].filter(Boolean).join("-"))];
	return keys.flatMap((one) => {
		const at = businessNamed(one);
		const user = at.db.get(idOfTom(one));
		return user ? [{ at, user }] : [];
	});
}
