import { prepareAnswer } from "./phone";
import { controlRequest, fillInLogin, PASSWORD, signUp } from "./session";
import { button, expect, openScreen, test } from "./walk";

test.use({ person: null });

test("a sign-up makes one account and gets in, though the connection breaks while the service is at work", async ({
	page,
	context,
}) => {
	const email = `ana@lawns-${Date.now()}.example`;
	const continueButton = page.getByRole("button", { name: "Continue" });
	await page.goto("/");
	await signUp(page, "maya@greenfield.example");
	// In the banner and at the field.
	await expect(page.getByText("Email has already been taken")).toHaveCount(2);

	await page.getByTestId("SignUpEmail").fill(email);
	let signUpCount = 0;
	await context.route("**/api/signup", async (route) => {
		signUpCount++;
		const signUpData = route.request().postDataJSON();
		setTimeout(() => controlRequest("/api/signup", signUpData), 6000);
		await route.abort();
	});
	await continueButton.dblclick();
	await expect(page.getByText("Checking whether it went through…")).toBeVisible();
	await expect(page.getByText("Set up your company")).toBeVisible({ timeout: 15_000 });
	expect(signUpCount).toBe(1);
	expect(await controlRequest("/api/tokens", { login: email, password: PASSWORD })).toHaveProperty(
		"access_token",
	);
});

test("a second sign-up, and a login during the set-up, lead to the first question without a restart", async ({
	page,
}) => {
	const emails = ["anna", "ana"].map((name) => `${name}@twice-${Date.now()}.example`);
	await page.goto("/");
	for (const email of emails) {
		await signUp(page, email);
		await expect(page.getByText("Set up your company")).toBeVisible();
		await openScreen(page, "More");
		await button(page, "Logout").click();
		// Once more, to confirm.
		await button(page, "Logout").click();
	}
	await page.getByTestId("TSL-LandingLogIn-Button").click();
	await fillInLogin(page, String(emails[1]));
	await button(page, "Log In").click();
	await expect(page.getByText("Set up your company")).toBeVisible();
});

test("a sign-up with Google or Apple can be cancelled silently, and makes one account after a lost answer", async ({
	page,
	context,
}) => {
	const googleButton = page.getByRole("button", { name: "GoogleLoginButton" });
	const answerProvider = (providerAnswer: unknown) =>
		prepareAnswer(page, "who signs in at the identity provider?", providerAnswer);
	const googleUser = { login: `leo@lawns-${Date.now()}.example`, connection: "google-oauth2" };

	await page.addInitScript(() => localStorage.setItem("developer settings:AUTH0_ENABLED", "true"));
	await page.goto("/");
	await page.getByText("Sign Up Free").click();
	await answerProvider("The user cancelled the Web Auth operation.");
	await page.getByRole("button", { name: "appleid-signin" }).click();
	await expect(googleButton).toBeEnabled();
	await expect(page.getByRole("alertdialog")).toHaveCount(0);

	await context.route("**/api/signup/social", async (route) => {
		await route.fetch();
		await route.abort();
	});
	await answerProvider(googleUser);
	await googleButton.click();
	// The name comes from Google.
	await expect(page.getByPlaceholder("Full name")).toHaveValue(
		googleUser.login.split("@")[0] as string,
	);
});

test("a Google account is linked to a login that is there already", async ({ page, business }) => {
	const linkButton = page.getByRole("button", { name: "Link Accounts" });
	const passwordField = page.getByPlaceholder("Password").last();
	await page.goto("/");
	await page.getByText("Log In").click();
	await prepareAnswer(page, "which Google account?", business.email("ben"));
	await page.getByText("Log In With Google").click();
	await expect(page.getByText("You're almost done")).toBeVisible();
	// The token of the Google account must not stay in the browser's history.
	expect(new URL(page.url()).search).toBe("?LinkGoogleAccount");

	await page.getByPlaceholder("Email").last().fill(business.email("ben"));
	await passwordField.fill("a guess");
	await linkButton.click();
	await expect(page.getByText("Invalid username or password.")).toBeVisible();
	await passwordField.fill("garden-gate");
	await linkButton.click();
	await expect(page.getByRole("tab").first()).toBeVisible();
});
