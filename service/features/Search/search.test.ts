import { businessNamed } from "../../core/business";
import { definitions } from "../../core/features";
import { idOf } from "../../core/records";
import { selectRecords } from "../../core/select";
import type { Context, Row } from "../../core/types";

const { db } = businessNamed("search");
const context = { db } as Context;
const searchFor = (type: string, searchTerm: string) =>
	selectRecords(db.all(type), { searchTerm }, context) as Row[];

test.each(["Request", "Quote", "Job", "Invoice"])(
	"a %s is found by its place, and by what its own fields say",
	(type) => {
		const address = { street: "77 Heron Lane" };
		const { id } = db.create("Property", { name: "Mill", address });
		const work = db.create(type, {
			title: "Gutters",
			...(type === "Invoice" ? { propertyIds: [id] } : { propertyId: id }),
			customFields: [{ label: "PO number", valueText: "PO-9917" }],
		});
		for (const term of ["heron 77", "mill gutters", "po-9917"])
			expect(searchFor(type, term)).toEqual([work]);
		for (const term of ["9917 wren", "undef"]) expect(searchFor(type, term)).toEqual([]);
	},
);

test.each(["Angela Fournier", "Building 17"])("%s leads to the property manager", (term) => {
	expect(searchFor("Client", term).map(({ id }) => id)).toEqual([
		idOf("Client", "Northgate Property Management"),
	]);
});

test("a number is found by its beginning, and two flats at one address by their own", () => {
	const names = searchFor("Property", "building 7").map(({ name }) => name);
	expect(names).toEqual([
		"Building 7",
		...Array.from({ length: 10 }, (_, index) => `Building ${70 + index}`),
	]);
	const flat = db.create("Property", {
		address: { street1: "1212 Elm", street: "1212 Elm, Unit 9" },
	});
	expect(definitions.fields().Property!.street!(flat, {}, context)).toBe("1212 Elm, Unit 9");
});

test.each(["208-555-0111", "2085550111", "harriet"])("%s finds a client's texts", (searchTerm) => {
	const conversations = definitions.query().conversations!({ searchTerm }, context) as Row[];
	const numbers = conversations.map(({ externalPhoneNumber }) => externalPhoneNumber);
	expect(numbers).toContain("+12085550111");
	expect(numbers.length).toBeLessThan(4);
});
