import { businessNamed } from "../../core/business";
import { idOf } from "../../core/records";
import type { Context, Row } from "../../core/types";
import { query } from "./domain";

test.each(["Job", "Invoice"])(
	"a lead becomes a client with the first %s, and an archived client active with the next",
	(type) => {
		const business = businessNamed("leads");
		business.reset();
		const clientId = idOf("Client", "Dylan Cardinal");
		const lead = business.db.getOrThrow("Client", clientId);
		business.db.create("Quote", { clientId });
		expect(lead.isLead).toBe(true);
		business.db.create(type, { clientId });
		expect(lead.isLead).toBe(false);

		const archived = business.db.getOrThrow("Client", idOf("Client", "Hugh Pemberton"));
		expect(archived.isArchived).toBe(true);
		business.db.create(type, { clientId: archived.id });
		expect(archived.isArchived).toBe(false);
	},
);

test.each([
	["208-555-0111", ["2085550111"]],
	["Bloom Harriet", ["2085550111", "2085550151"]],
	["june park", ["2085550121"]],
])("%s finds whom to text", (searchTerm, numbers) => {
	const context = { db: businessNamed("leads").db } as Context;
	const foundRecords = query?.clientPhones?.({ searchTerm, filter: { smsAllowed: true } }, context);
	expect((foundRecords as Row[]).map(({ number }) => number)).toEqual(numbers);
});

test("a client is found by the street of any property", () => {
	const { db } = businessNamed("leads");
	const clientId = idOf("Client", "Harriet Bloom");
	db.create("Property", { clientId, address: { street: "77 Heron Lane" } });
	const foundRecords = query?.clients?.({ searchTerm: "heron 77" }, { db } as Context);
	expect((foundRecords as Row[]).map(({ id }) => id)).toEqual([clientId]);
});
