import { type CompanyValues, mapForm } from "./companyForm";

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
