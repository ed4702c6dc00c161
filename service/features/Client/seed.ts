import type { Business } from "../../core/business";
import { sampleCustomFields, seedCustomFields } from "../../core/customFields";
import { instantInDays as timeAt } from "../../core/dates";
import { idOf, type Records } from "../../core/records";
import type { Fields, Seed } from "../../core/types";
import { lines } from "./sampleClients";
import { sampleFile } from "./sampleFiles";

const address = (owner: string, at: number, street: string, city: string, postalCode: string) => {
	const [street1, street2] = street.split(", ");
	const latitude = Math.round((43.6121 + Math.sin(at * 2.4) * 0.04) * 1e5) / 1e5;
	const longitude = Math.round((-116.2317 + Math.cos(at * 1.7) * 0.08) * 1e5) / 1e5;
	return {
		id: idOf("Address", owner),
		street,
		street1,
		street2: street2 ?? null,
		city,
		province: "Idaho",
		postalCode,
		country: "United States",
		geoStatus: "SUCCESS",
		coordinates: {
			latitude,
			longitude,
			latitudeString: String(latitude),
			longitudeString: String(longitude),
			point: `${latitude},${longitude}`,
		},
	};
};

const phone = (owner: string, number: string, description = "Main") => {
	const [area, first, last] = number.split(" ");
	return {
		id: idOf("ClientPhoneNumber", `${owner}/${description}`),
		clientId: idOf("Client", owner),
		description,
		number: number.replaceAll(" ", ""),
		friendly: `(${area}) ${first}-${last}`,
		normalizedPhoneNumber: `+1${number.replaceAll(" ", "")}`,
		primary: description === "Main",
		smsAllowed: description !== "Work",
	};
};

const mail = (name: string) =>
	`${name
		.normalize("NFD")
		.replace(/[^a-zA-Z ]/g, "")
		.toLowerCase()
		.split(" ")
		.slice(0, 2)
		.join(".")}@example.com`;

function sow(db: Records, at: number, line: string[], more: Fields = {}) {
	const [label = "", company = "", street = "", city = "", postalCode = "", number = ""] = line;
	const name = label.replace(/ \(.*/, "");
	const [firstName = "", ...rest] = name.split(" ");
	const isPerson = name !== company;
	const where = street ? address(name, at, street, city, postalCode) : null;
	db.create(
		"Client",
		{
			firstName: isPerson ? firstName : "",
			lastName: isPerson ? rest.join(" ") : "",
			companyName: company || null,
			isCompany: Boolean(company),
			isLead: label.endsWith("(lead)"),
			isArchived: label.endsWith("(archived)"),
			isBillingContact: true,
			phones: number ? [phone(name, number)] : [],
			emails: number
				? [
						{
							id: idOf("ClientEmail", name),
							description: "Main",
							address: mail(name),
							primary: true,
						},
					]
				: [],
			billingAddress: where && { ...where, name },
			customFields: sampleCustomFields(name, { "Best time to call": at % 3 ? "" : "After 5 pm" }),
			createdAt: new Date(Date.UTC(2023, 3, 3 + at * 9, 16)).toISOString(),
			updatedAt: new Date(Date.UTC(2025, 8, 1 + (at % 28), 16)).toISOString(),
			...more,
		},
		name,
	);
	if (where)
		db.create(
			"Property",
			{
				clientId: idOf("Client", name),
				name: null,
				isBillingAddress: true,
				address: { ...where, id: idOf("PropertyAddress", name) },
				taxRateId: idOf("TaxRate", "Idaho sales tax"),
				routingOrder: at,
				customFields: sampleCustomFields(name, {
					"Gate code": at % 4 ? "" : "4821",
					"Lawn size": { length: 40 + at, width: 25 },
				}),
			},
			name,
		);
}

/** Creates a property manager's 300 buildings, to test paging and search. */
function sowBuildings(db: Records) {
	const name = "Northgate Property Management";
	for (let at = 2; at <= 300; at++) {
		const street = `${1000 + at * 7} N ${34 + (at % 6)}th Street`;
		db.create(
			"Property",
			{
				clientId: idOf("Client", name),
				name: `Building ${at}`,
				isBillingAddress: false,
				address: address(`${name}/${at}`, at, street, "Boise", `8370${2 + (at % 5)}`),
				taxRateId: idOf("TaxRate", "Idaho sales tax"),
				routingOrder: at,
				customFields: sampleCustomFields(`${name}/${at}`, {
					"Gate code": at % 3 ? "" : String(4000 + at),
					"Lawn size": { length: 20 + (at % 30), width: 12 },
				}),
			},
			`${name}/${at}`,
		);
	}
}

function sowFiles(db: Records, { files }: Business, now: Date, owner: string, count: number) {
	for (let at = 1; at <= count; at++) {
		const { bytes, ...file } = sampleFile(at);
		const key = `library-${idOf("MediaLibraryItem", `${owner}/${at}`).replace(/=/g, "")}`;
		files.set(key, { type: file.contentType, bytes });
		db.create(
			"MediaLibraryItem",
			{
				clientId: idOf("Client", owner),
				createdAt: timeAt(now, -at, 14),
				file: { ...file, key, fileSize: bytes.length },
			},
			`${owner}/${at}`,
		);
	}
}

/** Creates a client who has a value in every field. */
function sowDetails(db: Records) {
	db.create("CustomLeadSource", { label: "Home & Garden Show" }, "Home & Garden Show");
	const harriet = db.getOrThrow("Client", idOf("Client", "Harriet Bloom"));
	db.update(harriet, {
		phones: [
			phone("Harriet Bloom", "208 555 0150", "Work"),
			...harriet.phones,
			phone("Harriet Bloom", "208 555 0151", "Mobile"),
		],
		sourceAttribution: {
			attributionType: "manual",
			sourceText: "Referral",
			sourceId: idOf("Client", "Desmond Achebe"),
		},
	});
}

const given =
	"Alex Bianca Carl Dora Emil Fiona Gus Hana Ivan Jade Kofi Lena Marek Nora Otis Pia".split(" ");
const family =
	"Abbott Brandt Chen Dubois Eriksen Fofanah Grant Hoang Ito Jensen Kaur Lopez Moyo Nagy Olsen Roy".split(
		" ",
	);

export const generatedClientName = (at: number) =>
	`${given[at % 16]} ${family[Math.floor(at / 16) % 16]} ${Math.floor(at / 256) + 1}`;

export const seed: Seed["seed"] = (db, { business, large, now }) => {
	db.all("CustomLeadSource");
	if (business.settings.empty) return;
	seedCustomFields(db);
	lines.forEach((line, at) => {
		sow(db, at, line);
	});
	sowBuildings(db);
	sowDetails(db);
	sowFiles(db, business, now, "Desmond Achebe", 1);
	sowFiles(db, business, now, "Harriet Bloom", 9);
	sowFiles(db, business, now, "Northgate Property Management", 300);
	const people = [
		["Harriet Bloom", "Theo Bloom", "Spouse", "208 555 0152"],
		["Northgate Property Management", "Angela Fournier", "Site manager", "208 555 0153"],
		["Northgate Property Management", "Accounts payable", "Billing", "208 555 0154"],
	] as const;
	for (const [client, name, role, number] of people)
		db.create(
			"ClientContact",
			{
				clientId: idOf("Client", client),
				firstName: name.split(" ")[0],
				lastName: name.split(" ")[1],
				role,
				isBillingContact: role === "Billing",
				phones: [phone(name, number)],
				emails: [],
			},
			name,
		);
	if (large)
		for (let at = lines.length; at < 5000; at++)
			sow(db, at, [
				generatedClientName(at),
				"",
				`${1000 + at} W State Street`,
				"Boise",
				"83703",
				"208 555 0199",
			]);
};
