import { post } from "./session";
import { expect, test } from "./walk";

test.use({ person: null });

test("a sign-up in a tunnel makes one account, and the next press gets in", async ({
	page,
	context,
}) => {
	const email = `ana@lawns-${Date.now()}.example`;
	const goOn = page.getByRole("button", { name: "Continue" });
	await page.goto("/");
	await page.getByText("Sign Up Free").click();
	await page.getByTestId("SignUpName").fill("Ana Ortiz");
	await page.getByTestId("SignUpCompanyName").fill("Ortiz Lawns");
	await page.getByTestId("SignUpPassword").fill("grass-6");

	await page.getByTestId("SignUpEmail").fill("maya@greenfield.example");
	await goOn.click();
	// In the banner and at the field.
	await expect(page.getByText("Email has already been taken")).toHaveCount(2);

	await page.getByTestId("SignUpEmail").fill(email);
	let signUps = 0;
	await context.route("**/api/signup", async (route) => {
		signUps++;
		await route.fetch();
		await route.abort();
	});
	await goOn.click();
	await expect(page.getByText("An error has occurred, please try again later")).toBeVisible();
	await expect(page.getByTestId("SignUpName")).toHaveValue("Ana Ortiz");
	await goOn.click();
	await expect(page.getByRole("tab").first()).toBeVisible();
	expect(signUps).toBe(1);
	expect(await post("/api/tokens", { login: email, password: "grass-6" })).toHaveProperty(
		"access_token",
	);
});
