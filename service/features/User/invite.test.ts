import { businessNamed } from "../../core/business";
import { idOf } from "../../core/records";
import type { Context } from "../../core/types";
import { mutation } from "./domain";

test("an address that somebody has can't be invited, in whatever capitals", () => {
	const business = businessNamed("invite");
	const me = business.db.getOrThrow("User", idOf("User", "maya"));
	const context = { business, db: business.db, me, now: business.now() } as Context;
	const contactInfo = { email: "TOM+invite@Greenfield.example" };
	const invite = () =>
		mutation?.upsertUser?.({ attributes: { fullName: "Joe Berg", contactInfo } }, context);
	expect(invite).toThrow("Email address is already in use");
});
