import { type CompanyValues, mapForm, withChanges } from "./companyForm";

const company: CompanyValues = {
	name: "Greenfield",
	email: "office@greenfield.example",
	phone: "208 555 0100",
	websiteUrl: "",
	street1: "310 W Idaho Street",
	street2: "",
	city: "Boise",
	province: "Idaho",
	postalCode: "83702",
	country: "United States",
};

test("a pin is sent whole or not at all, and the place's id never", () => {
	expect(mapForm({ ...company, latitude: 43.6, placeId: "x" })).toEqual(company);
	const pin = { latitude: 43.6, longitude: -116.2 };
	expect(mapForm({ ...company, ...pin, placeId: "x" })).toEqual({ ...company, ...pin });
});

test("changes of an old copy leave what others have changed since", () => {
	const present = { ...company, phone: "208 555 0999", city: "Nampa", postalCode: "83651" };
	const renamed = { ...company, name: "Evergreen" };
	expect(withChanges(present, company, renamed)).toEqual({ ...present, name: "Evergreen" });
	const moved = { ...company, street1: "1 Main Street" };
	expect(withChanges(present, company, moved)).toEqual({ ...moved, phone: "208 555 0999" });
});
