import { businessNamed, type Settings } from "../../service/core/business";
import type { Context } from "../../service/core/types";

/** What an operation of the owner gets, in a business of that name with new sample records. */
export function createTestContext(businessName: string, settings?: Settings): Context {
	const business = businessNamed(businessName);
	business.reset(settings);
	const { db } = business;
	const [owner] = db.all("User");
	return { business, db, me: owner, now: business.now() } as Context;
}
