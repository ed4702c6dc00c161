/*
 * Walks through two point-of-sale journeys in a browser. Somebody without an account answers the
 * first questions, signs up and reaches the payment demo, and the way there has to survive Back
 * and a reload. Then a seller changes the price of one of two services with the same name and
 * charges for it. The second journey puts its extra service into the service's records through
 * `business.control` before the app loads, so that the first screen already knows it.
 */
import { button, expect, test } from "./walk";

test.describe("of somebody who was invited to the point of sale", () => {
	test.use({ person: null });

	test("a few questions lead to a demo, and Back from there to Home", async ({ page }) => {
		await page.addInitScript(() => {
			const until = new Date(Date.now() + 3_600_000).toISOString();
			// An init script runs again at each page load, also at the reload below. The check
			// keeps it from writing a new deadline once a session is stored.
			if (!localStorage.getItem("brisko:@session"))
				localStorage.setItem("brisko:posSignupDeadline", until);
		});
		await page.goto("/");
		await button(page, "Next").click();
		await expect(page.getByRole("heading", { name: /^Easily customize/ })).toBeVisible();
		// A tap that is swallowed lets the inner expectation time out after 3 seconds, and
		// `toPass` then runs the whole block again.
		await expect(async () => {
			// The second of two quick taps is ignored.
			await button(page, "Next").click();
			await expect(button(page, "Get started")).toBeVisible({ timeout: 3000 });
		}).toPass();
		const signUp = page.getByRole("heading", { name: "Let’s get you paid. Fast." });
		await expect(async () => {
			await button(page, "Get started").click();
			await expect(signUp).toBeVisible({ timeout: 3000 });
		}).toPass();
		// Back must lead to a screen from which sign-up can be reached a second time.
		await page.goBack();
		await expect(async () => {
			await button(page, "Get started").click();
			await expect(signUp).toBeVisible({ timeout: 3000 });
		}).toPass();
		// The time in the address makes it a new one in each run, so sign-up doesn't meet an
		// account from an earlier run.
		await page.getByTestId("SignUpEmail").fill(`rosa@kerb-${Date.now()}.example`);
		await page.getByTestId("SignUpPassword").fill("grass-6");
		await button(page, "Continue").click();

		await page.getByPlaceholder("Contact name").fill("Rosa Prieto");
		// Continue is pressed while the industry is still missing, to see that the form asks for
		// it instead of going on.
		await button(page, "Continue").click();
		await expect(page.getByText("Required")).toBeVisible();
		await page.getByRole("button", { name: "Select an industry" }).first().click();
		await button(page, "Window Washing").click();
		await button(page, "Continue").click();
		await button(page, "Try a Demo").click();
		await expect(button(page, "Confirm Amount")).toBeVisible();
		await button(page, "Close").click();
		await expect(button(page, "Try a Payment Demo")).toBeVisible();
		// After a reload the app has only what it stored, so the offer of a demo must come from
		// there.
		await page.reload();
		await expect(button(page, "Try a Payment Demo")).toBeVisible();
	});
});

test.describe("of a seller with two services of one name", () => {
	test.use({ businessType: "pos" });

	test("the changed one is sold at its new price", async ({ page, business }) => {
		const price = page.getByPlaceholder("Unit Price");
		// The list already has a "Lawn mowing", as the count of two rows further down shows. This
		// adds its namesake at 40.00.
		await business.control("create", {
			type: "ProductOrService",
			fields: {
				name: "Lawn mowing",
				description: "",
				category: "SERVICE",
				defaultUnitCost: 40,
				markup: 0,
				taxable: true,
				visible: true,
			},
		});
		await page.goto("/");
		await button(page, "Settings").click();
		await button(page, "Products & Services").click();
		await page.getByLabel("Search products and services").fill("mowing");
		// Waits until the search has narrowed the list, so that the press below doesn't hit a row
		// that is about to move.
		await expect(page.getByText("Spring clean-up")).toBeHidden();
		// Both services answer to the name, so the price is given too.
		await button(page, "Lawn mowing $40.00").click();
		await expect(price).toHaveValue("40.00");
		await price.fill("47");
		await button(page, "Save Line Item").click();
		await expect(page.getByText("$47.00")).toBeVisible();
		await page.getByRole("button", { name: "Back" }).filter({ visible: true }).last().click();
		await page.getByRole("tab", { name: "Home" }).click();
		await button(page, "Collect payment").click();
		// The rows below the visible area render a moment later.
		await expect(page.getByRole("checkbox", { name: "Lawn mowing" })).toHaveCount(2);
		// Takes the second of the two namesakes. The amounts below show whether it was the changed
		// one.
		await page.getByRole("checkbox", { name: "Lawn mowing" }).last().click();
		await button(page, "Confirm Amount").click();
		await expect(page.getByText("$47.00").last()).toBeVisible();
		// 47.00 and 6 % tax of 2.82 make 49.82. At the old price it would be 42.40.
		await expect(page.getByText("$49.82").last()).toBeVisible();
	});
});
