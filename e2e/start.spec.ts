/*
 * Checks how the app starts: the headers of an early query, menus that stay open while the first
 * screen loads, and a compulsory update that can't be dismissed. The later tests hold requests
 * back, either until the test lets them go or for good, so what they see doesn't depend on how
 * fast the service answers. Routes and stored settings are therefore in place before the page is
 * opened.
 */
import type { Page } from "@playwright/test";
import { setVisibility } from "./phone";
import { button, expect, openScreen, test } from "./walk";

/** Sends the app to the background and back, as another app does. */
async function leaveAndReturn(page: Page) {
	await setVisibility(page, "hidden");
	await setVisibility(page, "visible");
}

test("the first query carries the headers that the service asks for", async ({
	page,
	business,
}) => {
	await page.goto("/");
	await openScreen(page, "ManageTeam");
	await expect(page.getByText("Dana Whitehorse")).toBeVisible();
	const [first] = await business.control("log", { operation: "usersList" });
	expect(first.headers).toMatchObject({
		accept: "application/json",
		"content-type": "application/json",
		"x-api-version": "7.9.0",
		"x-brisko-graphql-version": "2026-02-17",
	});
});

for (const title of ["Development menu", "Outside World"])
	test(`"${title}" stays while the first screen arrives behind it`, async ({ page }) => {
		// A promise runs its executor at once, so this placeholder is replaced before the route
		// below can be used.
		let releaseRequests = () => {};
		const areRequestsReleased = new Promise<void>((resolve) => {
			releaseRequests = resolve;
		});
		// The requests all wait for the same promise. Once it is resolved, later ones pass without
		// a delay.
		await page.route("**/api/graphql", (route) => areRequestsReleased.then(() => route.fallback()));
		await page.goto("/");
		await button(page, "Development menu").click();
		// This screen is reached through the development menu, so it takes one more tap.
		if (title === "Outside World") await button(page, title).click();
		const heading = page.getByRole("heading", { name: title });
		await expect(heading).toBeVisible();
		releaseRequests();
		await expect(page.getByTestId("scheduleCarousel")).toBeVisible();
		// Asked again after the carousel has arrived, because that is when the first screen could
		// push the menu away.
		await expect(heading).toBeVisible();
	});

test.describe("at the worst start", () => {
	// The locale is why the dialog and its button are looked up by Spanish names.
	test.use({ locale: "es-MX", person: null });

	test("a version that must be updated says so, whatever the service does and the user tries", async ({
		page,
	}) => {
		// The handler neither answers, continues nor aborts, so requests to the service stay
		// pending.
		await page.route(`${process.env.SERVICE}/**`, () => undefined);
		// An init script runs before the page's own scripts, so the setting is stored before the
		// app can look for it.
		await page.addInitScript(() => {
			localStorage.setItem("remote configuration:set", '{"forceUpgrade": true}');
		});
		const devTools = await page.context().newCDPSession(page);
		await devTools.send("Emulation.setCPUThrottlingRate", { rate: 4 });
		await page.goto("/");

		const dialog = page.getByRole("alertdialog", { name: "Actualización obligatoria" });
		await expect(dialog).toBeVisible();
		const updateButton = dialog.getByRole("button", { name: "Actualizar" });
		for (const key of ["Escape", "Escape", "Tab", "Tab", "Escape"]) {
			await page.keyboard.press(key);
		}
		await leaveAndReturn(page);
		// Without a name this counts alert dialogs of any kind, so a second one stacked on return
		// would fail.
		await expect(page.getByRole("alertdialog")).toHaveCount(1);
		await expect(updateButton).toBeVisible();

		await updateButton.click();
		await expect(dialog).toBeHidden();
		// The press hides the dialog only for now: coming back has to bring it up again.
		await leaveAndReturn(page);
		await expect(dialog).toBeVisible();
	});
});
