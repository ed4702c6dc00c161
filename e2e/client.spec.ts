/*
 * Follows a client through the app: opening it, calling, coming back to it, loading its files,
 * losing the network and creating a new one. Screens are opened by route name with an id from the
 * service's records, and several screens can be in the page at once, so the locators here filter
 * for visible elements. Many checks count requests or records, because a second load or a second
 * client would not be noticed on the screen. Delays and cut connections are ordered from the
 * service just before the step they should hit.
 */
import type { Page } from "@playwright/test";
import { idOf } from "../service/core/records";
import { setNetwork } from "./phone";
import { type Business, button, expect, openScreen, pressBack, test } from "./walk";

const visible = { visible: true };
/**
 * Earlier clients stay in the page below the current one with the same tabs, so the last visible
 * one is taken.
 */
const findTab = (page: Page, name: string) =>
	page.getByRole("tab", { name }).filter(visible).last();

/**
 * Finds the client by company name or by first and last name, then waits for its heading, so that
 * the caller's next step meets the right screen. With an unknown name the id is undefined and the
 * wait for the heading fails.
 */
async function openClient(page: Page, business: Business, name: string) {
	const clients: { id: string; firstName: string; lastName: string; companyName: string | null }[] =
		await business.control("records", { type: "Client" });
	const client = clients.find((one) =>
		[one.companyName, `${one.firstName} ${one.lastName}`].includes(name),
	);
	await openScreen(page, `ClientView ${client?.id}`);
	await expect(page.getByRole("heading", { name }).filter(visible).first()).toBeVisible();
}

/**
 * Counts what the service has received, so an answer taken from the cache adds nothing.
 */
const countRequests = async (business: Business, operation: string) =>
	(await business.control("log", { operation })).length;

test("a client's address and numbers can be copied, called and shown in the chosen map app", async ({
	page,
	context,
	business,
}) => {
	// Without these permissions the browser would refuse to let the test read back the copied
	// address.
	await context.grantPermissions(["clipboard-read", "clipboard-write"]);
	await page.goto("/");
	await openClient(page, business, "Harriet Bloom");
	await expect(page.getByText("Client balance")).toBeVisible();

	const address = page.getByRole("button", { name: /^1215 N 12th Street/ });
	// Held for 800 ms, this is a long press and copies; the short click further down opens the
	// choice of map apps.
	await address.click({ delay: 800 });
	await expect(page.getByText("Address copied")).toBeVisible();
	expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(
		"1215 N 12th Street, Boise, Idaho, United States",
	);

	await page.getByRole("button", { name: /^Main, \(208\) 555-0111/ }).click();
	await page.getByRole("button", { name: /^Call Main/ }).click();
	await expect(page.getByText("tel:+12085550111")).toBeVisible();
	await page.getByRole("button", { name: "OK" }).click();

	await address.click();
	await page.getByText("Open in Waze").click();
	await page.getByRole("button", { name: "Always use" }).click();
	await page.getByRole("button", { name: "OK" }).click();
	await address.click();
	// Opens at once, without a question.
	await expect(page.getByText(/^https:\/\/waze\.com\/ul\?ll=/)).toBeVisible();
});

test("Back returns to the same client, tab and scroll position, whatever was fetched", async ({
	page,
	business,
}) => {
	await page.goto("/");
	await openClient(page, business, "Northgate Property Management");
	await findTab(page, "Notes").click();
	const note = page.getByText("Walk-through of building 8: all in order.");
	await note.scrollIntoViewIfNeeded();
	// Waits for the tabs' animation.
	await page.waitForTimeout(500);
	const notePosition = await note.boundingBox();

	// Keeps each fetch of a client under way for a second, so there is time for the screen to lose
	// its place after Back.
	await business.control("fail", { operation: "Client", kind: "delay", ms: 1000 });
	await openClient(page, business, "Harriet Bloom");
	const requestCountBefore = await countRequests(business, "Client");
	await pressBack(page);
	// Back fetches the client exactly once more, and meanwhile the old content stays without a
	// loading sign.
	await expect.poll(() => countRequests(business, "Client")).toBe(requestCountBefore + 1);
	await expect(page.getByLabel("Loading")).toHaveCount(0);

	await page.getByRole("button", { name: "Development menu" }).click();
	await page.getByRole("button", { name: "Pull Down" }).click();
	await expect(page.getByLabel("Loading")).toHaveCount(0);
	await expect(findTab(page, "Notes")).toHaveAttribute("aria-selected", "true");
	// The same box as before means the same scroll position to the pixel, after a refetch and a
	// refresh.
	expect(await note.boundingBox()).toEqual(notePosition);
});

test("a double tap loads each of a client's files once", async ({ page, business }) => {
	await page.goto("/");
	await openClient(page, business, "Northgate Property Management");
	// With 300 ms for each answer, the second click of the double click lands while the first
	// one's page is still loading.
	await business.control("fail", { operation: "ClientMediaLibrary", kind: "delay", ms: 300 });
	await findTab(page, "Files").click();
	const tiles = page.getByTestId("attachment-item");
	const loadMoreButton = page.getByRole("button", { name: "Load More" });
	await expect(tiles).toHaveCount(16);
	await loadMoreButton.dblclick();
	await expect(tiles).toHaveCount(32);
	const names = await tiles.evaluateAll((tileElements) =>
		tileElements.map((one) => one.getAttribute("aria-label")),
	);
	// A set drops duplicates, so equal sizes mean that no photo is listed twice. Names that don't
	// start with IMG are left out of the comparison.
	expect(new Set(names.filter((name) => name?.startsWith("IMG"))).size).toBe(
		names.filter((name) => name?.startsWith("IMG")).length,
	);
	// Nothing covers the button.
	await loadMoreButton.scrollIntoViewIfNeeded();
	// A trial runs the checks before a click, including that nothing lies on top, without
	// clicking.
	await loadMoreButton.click({ trial: true });
	// One request for the first 16 files and one for the next 16.
	expect(await countRequests(business, "ClientMediaLibrary")).toBe(2);
});

test("a photo added in a note is among the client's files when the user returns to them", async ({
	page,
	business,
}) => {
	await page.goto("/");
	await openClient(page, business, "Northgate Property Management");
	await findTab(page, "Files").click();
	const tiles = page.getByTestId("attachment-item");
	await expect(tiles).toHaveCount(16);
	await page.getByRole("button", { name: "Load More" }).click();
	await expect(tiles).toHaveCount(32);
	await findTab(page, "Notes").click();
	// Copies an existing item without its id, so that the new record doesn't take over the old
	// one's.
	const [{ id: _, file, ...item }] = await business.control("records", {
		type: "MediaLibraryItem",
	});
	// The date lies far in the future, so the photo sorts before the others.
	const added = { ...item, file: { ...file, fileName: "new.jpg" }, createdAt: "2100-01-01" };
	await business.control("create", {
		type: "MediaLibraryItem",
		fields: { ...added, clientId: idOf("Client", "Northgate Property Management") },
	});
	await findTab(page, "Files").click();
	await expect(tiles.first()).toHaveAttribute("aria-label", "new.jpg");
	// 32 + 1: the second page stays loaded and isn't dropped when the new photo comes in.
	await expect(tiles).toHaveCount(33);
});

test("offline a cached client shows completely, and another one loads once online", async ({
	page,
	business,
}) => {
	await page.goto("/");
	await openClient(page, business, "Harriet Bloom");
	await expect(page.getByRole("button", { name: "SMS Contact Icon" })).toBeVisible();
	await setNetwork(page, false);
	// Another screen is opened and left again, so the client has to be shown from what was kept.
	await openScreen(page, "JobView 7");
	await pressBack(page);
	await expect(page.getByText("Client balance").filter(visible)).toBeVisible();
	await page.getByRole("button", { name: "SMS Contact Icon" }).click();
	await expect(page.getByText("Network unavailable")).toBeVisible();
	await page.getByRole("button", { name: "OK" }).click();
	await expect(page.getByText("Couldn't connect to the server")).toHaveCount(0);

	// Takes the eighth client, which this test hasn't opened, so nothing of it is cached.
	const [{ id }] = (await business.control("records", { type: "Client" })).slice(7);
	await openScreen(page, `ClientView ${id}`);
	await expect(page.getByText("This needs the internet.")).toBeVisible();
	await setNetwork(page, true);
	// Nothing is pressed after the network returns; the screen has to load by itself.
	await expect(page.getByText("Client balance").filter(visible)).toBeVisible();
});

test("a new client survives the end of the app, and exists once if it ended during the save", async ({
	page,
	business,
}) => {
	const field = (name: string) => page.getByLabel(name, { exact: true }).filter(visible);
	const saveButton = page.getByRole("button", { name: "Save" }).filter(visible);
	const count = async () => (await business.control("records", { type: "Client" })).length;
	const clientCountBefore = await count();
	await page.goto("/");
	await openScreen(page, "ClientCreate");
	await field("First name").fill("Greta");
	await page.getByRole("button", { name: "Add Phone Number" }).click();
	await field("Phone number").fill("2085550142");
	await field("Property address").fill("12 Elm Way");
	// The service stores the client, but the app doesn't learn of it: the count rises while the
	// form is still waiting.
	await business.control("fail", { operation: "UpsertClientMutation", kind: "cutOff", times: 1 });
	await saveButton.click();
	await expect.poll(count).toBe(clientCountBefore + 1);
	// Before the restart, the draft must be on the device together with the mark that it was sent.
	// The two may stand in either order in the stored text.
	await expect
		.poll(() => page.evaluate(() => JSON.stringify(localStorage)))
		.toMatch(/Greta.*sentAt|sentAt.*Greta/);
	await business.control("heal");

	// The next client doesn't replace this one, even after a restart.
	await page.goto("/");
	await openScreen(page, "ClientCreate");
	await expect(page.getByRole("alertdialog")).toContainText("Greta");
	await button(page, "OK").click();
	// The form is empty because Greta was found to be saved already; her details must not end up
	// in the next client.
	await expect(field("First name")).toHaveValue("");
	await field("First name").fill("Otto");
	await saveButton.click();
	await expect(page.getByRole("heading", { name: "Otto" }).filter(visible).first()).toBeVisible();
	// Greta and Otto, once each; a third record would mean that the restart had sent Greta again.
	expect(await count()).toBe(clientCountBefore + 2);
});

for (const kind of ["Job", "Quote", "Invoice"])
	test(`a gate code in a new ${kind.toLowerCase()} is stored on the new client's property`, async ({
		page,
		business,
	}) => {
		const id = idOf("CustomFieldConfigurationText", "Gate code for the crew");
		// For a job this gives `ALL_JOBS`, which moves the field to the kind of document under
		// test.
		await business.control("update", { id, fields: { appliesTo: `ALL_${kind.toUpperCase()}S` } });
		await page.goto("/");
		await openScreen(page, `${kind}Create`);
		await page.getByLabel("First name").fill("Nora");
		await page.getByLabel("Property address").first().fill("12 Elm Way");
		await page.getByLabel("Gate code for the crew").fill("7391");
		await button(page, "Line items").click();
		for (const name of ["Lawn mowing", "Core aeration"])
			await page.getByText(name).filter(visible).last().click();
		await button(page, `Add to ${kind}`).click();
		await button(page, "Save").click();
		// A job without a day asks first.
		if (kind === "Job") await button(page, "Confirm").click();
		await expect(page).toHaveURL(/View/);
		const properties = await business.control("records", { type: "Property" });
		// The last property is the one just created with the client. The code typed on the
		// document's form has to be there.
		expect(properties.at(-1).customFields).toContainEqual(
			expect.objectContaining({ label: "Gate code", valueText: "7391" }),
		);
	});
