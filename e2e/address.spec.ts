/*
 * Fills in a new client from several sources that overlap in time: typed text, a phone contact,
 * and a looked-up address. The place's details are held back until the user is in the middle of
 * the next field, and the country is switched away and back. The stored client and property then
 * show whether one source has overwritten another.
 */
import { button, expect, openScreen, test } from "./walk";

test("an apartment, a state and a contact's number are saved as they were entered, in any order", async ({
	page,
	business,
}) => {
	const field = (name: string) => page.getByRole("textbox", { name, exact: true });
	await page.goto("/");
	await openScreen(page, "ClientCreate");
	await button(page, "Add Phone Number").click();
	await field("Phone number").fill("208 555 0142");
	await button(page, "Add From Contacts").click();
	await expect(field("First name")).toHaveValue("Rosa");

	// The place's details arrive while the second line is being typed.
	let sendPlaceDetails = () => {};
	// A promise runs its executor at once, so `sendPlaceDetails` is already the real `resolve`
	// when it is called below.
	const isSecondLineTyped = new Promise<void>((resolve) => {
		sendPlaceDetails = resolve;
	});
	await page.route(/place\/details/, async (route) => {
		await isSecondLineTyped;
		await route.continue();
	});
	const street = field("Property address");
	await street.pressSequentially("812 8th ");
	await button(page, /^812 8th Street/).click();
	const line2 = field("Address line 2");
	await line2.pressSequentially("Apart");
	sendPlaceDetails();
	await expect(street).toHaveValue("812 8th Street");
	// Typed after the details have arrived: "Apartment 4" in the record proves that they didn't
	// replace "Apart".
	await line2.pressSequentially("ment 4");

	const country = page.getByLabel("Country", { exact: true });
	const state = page.getByLabel("State", { exact: true });
	await country.selectOption("Uganda");
	await country.selectOption("United States");
	await expect(state.locator("option:checked")).toHaveText("Idaho");
	await button(page, "Save").click();
	await expect(page.getByRole("heading", { name: "Rosa Villanueva Prieto" }).first()).toBeVisible();

	const clients = await business.control("records", { type: "Client" });
	const client = clients.find(({ firstName }: { firstName: string }) => firstName === "Rosa");
	// The typed number stays first, followed by the contact's two. Without its non-digits "208 555
	// 0142" is 2085550142, so formatting doesn't matter.
	expect(client.phones.map(({ number }: { number: string }) => number.replace(/\D/g, ""))).toEqual([
		"2085550142",
		"2085550177",
		"2085550178",
	]);
	const properties = await business.control("records", { type: "Property" });
	const property = properties.find(({ clientId }: { clientId: string }) => clientId === client.id);
	expect(property.address).toMatchObject({
		street1: "812 8th Street",
		street2: "Apartment 4",
		city: "Boise",
		province: "Idaho",
	});
});
