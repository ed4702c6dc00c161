import { expect, test } from "./walk";

test.describe("of somebody who was invited to the point of sale", () => {
	test.use({ person: null });

	test("a few questions lead to a demo, and Back from there to Home", async ({ page }) => {
		await page.addInitScript(() => {
			const until = new Date(Date.now() + 3_600_000).toISOString();
			if (!localStorage.getItem("brisko:@session"))
				localStorage.setItem("brisko:posSignupDeadline", until);
		});
		const button = (name: string) =>
			page.getByRole("button", { name, exact: true }).filter({ visible: true }).last();
		await page.goto("/");
		await button("Next").click();
		await expect(page.getByRole("heading", { name: /^Easily customize/ })).toBeVisible();
		await expect(async () => {
			// The second of two quick taps doesn't count.
			await button("Next").click();
			await expect(button("Get started")).toBeVisible({ timeout: 3000 });
		}).toPass();
		const signUp = page.getByRole("heading", { name: "Let’s get you paid. Fast." });
		await expect(async () => {
			await button("Get started").click();
			await expect(signUp).toBeVisible({ timeout: 3000 });
		}).toPass();
		await page.goBack();
		await expect(async () => {
			await button("Get started").click();
			await expect(signUp).toBeVisible({ timeout: 3000 });
		}).toPass();
		await page.getByTestId("SignUpEmail").fill(`rosa@kerb-${Date.now()}.example`);
		await page.getByTestId("SignUpPassword").fill("grass-6");
		await button("Continue").click();

		await page.getByPlaceholder("Contact name").fill("Rosa Prieto");
		await button("Continue").click();
		await expect(page.getByText("Required")).toBeVisible();
		await page.getByRole("button", { name: "Select an industry" }).first().click();
		await button("Window Washing").click();
		await button("Continue").click();
		await button("Try a Demo").click();
		await expect(button("Confirm Amount")).toBeVisible();
		await button("Close").click();
		await expect(button("Try a Payment Demo")).toBeVisible();
		await page.reload();
		await expect(button("Try a Payment Demo")).toBeVisible();
	});
});

test.describe("of a seller with two services of one name", () => {
	test.use({ size: "pos" });

	test("the changed one is sold at its new price", async ({ page, business }) => {
		const button = (name: string) =>
			page.getByRole("button", { name }).filter({ visible: true }).last();
		const price = page.getByPlaceholder("Unit Price");
		await business.tell("create", {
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
		await button("Settings").click();
		await button("Products & Services").click();
		await page.getByLabel("Search products and services").fill("mowing");
		await expect(page.getByText("Spring clean-up")).toBeHidden();
		await button("Lawn mowing").click();
		await expect(price).toHaveValue("40.00");
		await price.fill("47");
		await button("Save Line Item").click();
		await expect(page.getByText("$47.00")).toBeVisible();
		await page.getByRole("button", { name: "Back" }).filter({ visible: true }).last().click();
		await page.getByRole("tab", { name: "Home" }).click();
		await button("Collect payment").click();
		// The rows below the screen come once it stands.
		await expect(page.getByRole("checkbox", { name: "Lawn mowing" })).toHaveCount(2);
		await page.getByRole("checkbox", { name: "Lawn mowing" }).last().click();
		await button("Confirm Amount").click();
		await expect(page.getByText("$47.00").last()).toBeVisible();
		await expect(page.getByText("$49.82").last()).toBeVisible();
	});
});
