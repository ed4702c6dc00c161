import { type Business, businessNamed } from "../../core/business";
import { idOf } from "../../core/records";
import type { Row } from "../../core/types";

/**
 * The sample user Tom works for the sample business and for two branches. The branches have the same name, as
 * in a franchise.
 */
const BRANCH_PLACES = ["meridian", "nampa"];
export const BRANCH_NAME = "Greenfield Treasure Valley";

/** `branch-nampa-try` is a branch of the business `try`, and `branch-nampa` one of the usual business. */
const BRANCH_KEY = /^branch-(\w+?)(?:-(.*))?$/;
const branchKeyFor = (place: string, mainKey: string): string =>
	["branch", place, mainKey].filter(Boolean).join("-");
/** The place of a branch; undefined for any other business. */
export const branchPlaceOf = (key: string): string | undefined => BRANCH_KEY.exec(key)?.[1];
/** The business that a branch belongs to, or that business itself. */
function mainKeyOf(key: string): string {
	const match = BRANCH_KEY.exec(key);
	return match ? (match[2] ?? "") : key;
}

/** Tom has another id in each branch. */
export function idOfTom(key: string): string {
	const place = branchPlaceOf(key);
	return idOf("User", place ? `tom in ${place}` : "tom");
}

/** Tom in every business of the franchise, including the given one. Nobody else works for several businesses. */
export function aliasesOf({ id }: Row, { key }: Business): { business: Business; user: Row }[] {
	if (id !== idOfTom(key)) return [];
	const mainKey = mainKeyOf(key);
	const branchKeys = BRANCH_PLACES.map((place) => branchKeyFor(place, mainKey));
	return [mainKey, ...branchKeys].flatMap((aliasKey) => {
		const business = businessNamed(aliasKey);
		const user = business.db.get(idOfTom(aliasKey));
		return user ? [{ business, user }] : [];
	});
}
