import type { Business } from "../../core/business";
import { sampleCustomFields, seedCustomFields } from "../../core/customFields";
import { instantInDays } from "../../core/dates";
import { idOf, type Records } from "../../core/records";
import type { Seed } from "../../core/types";
import { type SampleClient, sampleClients } from "./sampleClients";
import { sampleFile } from "./sampleFiles";

const PROPERTY_MANAGER = "Northgate Property Management";
/** The number of the property manager's buildings, which is enough to test paging and search. */
const BUILDING_COUNT = 300;
const LARGE_CLIENT_COUNT = 5000;

type SampleAddress = Pick<SampleClient, "street" | "city" | "postalCode">;

/** An address in or near Boise. Its coordinates follow from `index`, so that they are spread over the map. */
function createAddress(ownerName: string, index: number, address: SampleAddress) {
	const { street, city, postalCode } = address;
	const [street1, street2 = null] = street.split(", ");
	const latitude = Math.round((43.6121 + Math.sin(index * 2.4) * 0.04) * 1e5) / 1e5;
	const longitude = Math.round((-116.2317 + Math.cos(index * 1.7) * 0.08) * 1e5) / 1e5;
	return {
		id: idOf("Address", ownerName),
		street,
		street1,
		street2,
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
}

/** A phone number such as "208 555 0111". */
function createPhone(clientName: string, spacedNumber: string, description = "Main") {
	const [areaCode, exchange, lineNumber] = spacedNumber.split(" ");
	const number = spacedNumber.replaceAll(" ", "");
	return {
		id: idOf("ClientPhoneNumber", `${clientName}/${description}`),
		clientId: idOf("Client", clientName),
		description,
		number,
		friendly: `(${areaCode}) ${exchange}-${lineNumber}`,
		normalizedPhoneNumber: `+1${number}`,
		primary: description === "Main",
		smsAllowed: description !== "Work",
	};
}

/** The e-mail address with the first two words of a client's name. */
function createEmail(clientName: string) {
	// Accents are separate characters in this form, and are removed with everything else but letters.
	const plainName = clientName.normalize("NFD").replace(/[^a-zA-Z ]/g, "");
	const words = plainName.toLowerCase().split(" ").slice(0, 2);
	return {
		id: idOf("ClientEmail", clientName),
		description: "Main",
		address: `${words.join(".")}@example.com`,
		primary: true,
	};
}

/** Creates a client and, with a street, the client's property. `index` makes the clients differ. */
function createClient(db: Records, index: number, client: SampleClient) {
	const { name, company, phoneNumber } = client;
	const [firstName, ...otherNames] = name.split(" ");
	const isPerson = name !== company;
	const address = client.street ? createAddress(name, index, client) : null;
	db.create(
		"Client",
		{
			firstName: isPerson ? firstName : "",
			lastName: isPerson ? otherNames.join(" ") : "",
			companyName: company || null,
			isCompany: Boolean(company),
			isLead: Boolean(client.isLead),
			isArchived: Boolean(client.isArchived),
			isBillingContact: true,
			phones: phoneNumber ? [createPhone(name, phoneNumber)] : [],
			emails: phoneNumber ? [createEmail(name)] : [],
			billingAddress: address && { ...address, name },
			customFields: sampleCustomFields(name, {
				"Best time to call": index % 3 ? "" : "After 5 pm",
			}),
			createdAt: new Date(Date.UTC(2023, 3, 3 + index * 9, 16)).toISOString(),
			updatedAt: new Date(Date.UTC(2025, 8, 1 + (index % 28), 16)).toISOString(),
		},
		name,
	);
	if (!address) return;
	db.create(
		"Property",
		{
			clientId: idOf("Client", name),
			name: null,
			isBillingAddress: true,
			address: { ...address, id: idOf("PropertyAddress", name) },
			taxRateId: idOf("TaxRate", "Idaho sales tax"),
			routingOrder: index,
			customFields: sampleCustomFields(name, {
				"Gate code": index % 4 ? "" : "4821",
				"Lawn size": { length: 40 + index, width: 25 },
			}),
		},
		name,
	);
}

/** Creates the property manager's buildings. The first one is the client's own address. */
function createBuildings(db: Records) {
	for (let number = 2; number <= BUILDING_COUNT; number++) {
		const seedName = `${PROPERTY_MANAGER}/${number}`;
		const address = createAddress(seedName, number, {
			street: `${1000 + number * 7} N ${34 + (number % 6)}th Street`,
			city: "Boise",
			postalCode: `8370${2 + (number % 5)}`,
		});
		db.create(
			"Property",
			{
				clientId: idOf("Client", PROPERTY_MANAGER),
				name: `Building ${number}`,
				isBillingAddress: false,
				address,
				taxRateId: idOf("TaxRate", "Idaho sales tax"),
				routingOrder: number,
				customFields: sampleCustomFields(seedName, {
					"Gate code": number % 3 ? "" : String(4000 + number),
					"Lawn size": { length: 20 + (number % 30), width: 12 },
				}),
			},
			seedName,
		);
	}
}

/** Fills the media libraries of some clients. Each file is a day older than the one before. */
function createFiles(db: Records, { files }: Business, now: Date) {
	const fileCounts = { "Desmond Achebe": 1, "Harriet Bloom": 9, [PROPERTY_MANAGER]: 300 };
	for (const [clientName, fileCount] of Object.entries(fileCounts))
		for (let number = 1; number <= fileCount; number++) {
			const seedName = `${clientName}/${number}`;
			const { bytes, ...file } = sampleFile(number);
			const key = `library-${idOf("MediaLibraryItem", seedName).replace(/=/g, "")}`;
			files.set(key, { type: file.contentType, bytes });
			db.create(
				"MediaLibraryItem",
				{
					clientId: idOf("Client", clientName),
					createdAt: instantInDays(now, -number, 14),
					file: { ...file, key, fileSize: bytes.length },
				},
				seedName,
			);
		}
}

/** Gives one client a value in every field. */
function completeClient(db: Records) {
	db.create("CustomLeadSource", { label: "Home & Garden Show" }, "Home & Garden Show");
	const harriet = db.getOrThrow("Client", idOf("Client", "Harriet Bloom"));
	db.update(harriet, {
		phones: [
			createPhone("Harriet Bloom", "208 555 0150", "Work"),
			...harriet.phones,
			createPhone("Harriet Bloom", "208 555 0151", "Mobile"),
		],
		sourceAttribution: {
			attributionType: "manual",
			sourceText: "Referral",
			sourceId: idOf("Client", "Desmond Achebe"),
		},
	});
}

const contacts: [client: string, name: string, role: string, phoneNumber: string][] = [
	["Harriet Bloom", "Theo Bloom", "Spouse", "208 555 0152"],
	[PROPERTY_MANAGER, "Angela Fournier", "Site manager", "208 555 0153"],
	[PROPERTY_MANAGER, "Accounts payable", "Billing", "208 555 0154"],
];

function createContacts(db: Records) {
	for (const [client, name, role, phoneNumber] of contacts) {
		const [firstName, lastName] = name.split(" ");
		db.create(
			"ClientContact",
			{
				clientId: idOf("Client", client),
				firstName,
				lastName,
				role,
				isBillingContact: role === "Billing",
				phones: [createPhone(name, phoneNumber)],
				emails: [],
			},
			name,
		);
	}
}

const FIRST_NAMES =
	"Alex Bianca Carl Dora Emil Fiona Gus Hana Ivan Jade Kofi Lena Marek Nora Otis Pia".split(" ");
const LAST_NAMES =
	"Abbott Brandt Chen Dubois Eriksen Fofanah Grant Hoang Ito Jensen Kaur Lopez Moyo Nagy Olsen Roy".split(
		" ",
	);

/** A name for one of the thousands of clients of a large business. No two of them have the same. */
export function generatedClientName(index: number): string {
	const firstName = FIRST_NAMES[index % 16];
	const lastName = LAST_NAMES[Math.floor(index / 16) % 16];
	return `${firstName} ${lastName} ${Math.floor(index / 256) + 1}`;
}

export const seed: Seed["seed"] = (db, { business, large, now }) => {
	db.declareType("CustomLeadSource");
	if (business.settings.empty) return;
	seedCustomFields(db);
	for (const [index, client] of sampleClients.entries()) createClient(db, index, client);
	createBuildings(db);
	completeClient(db);
	createFiles(db, business, now);
	createContacts(db);
	if (!large) return;
	for (let index = sampleClients.length; index < LARGE_CLIENT_COUNT; index++)
		createClient(db, index, {
			name: generatedClientName(index),
			company: "",
			street: `${1000 + index} W State Street`,
			city: "Boise",
			postalCode: "83703",
			phoneNumber: "208 555 0199",
		});
};
