import type { Page } from "@playwright/test";

/** The password of all sample users. */
export const PASSWORD = "garden-gate";

/** Sends a request to the stand-in service. */
export async function controlRequest(path: string, body: unknown) {
	const response = await fetch(`${process.env.SERVICE}${path}`, {
		method: "POST",
		body: JSON.stringify(body),
		// The service closes idle connections while it drops answers; reusing one would fail the walk.
		headers: { Connection: "close" },
	});
	if (!response.ok)
		throw new Error(`${path} answered ${response.status}: ${await response.text()}`);
	return response.json();
}

/** What a browser stores of a user who has signed in to the app before. */
export async function signedInStorage(app: string, email: string) {
	const tokens = await controlRequest("/api/tokens", { login: email, password: PASSWORD });
	const claims = JSON.parse(Buffer.from(tokens.access_token.split(".")[1], "base64url").toString());
	const session = { accountId: String(claims.account_id), userId: String(claims.user_id) };
	const localStorage = [
		{ name: "brisko:@session", value: JSON.stringify(session) },
		{ name: "brisko secret:@accessToken", value: tokens.access_token },
		{ name: "brisko secret:@refreshToken", value: tokens.refresh_token },
		// Location timers were offered before: nothing covers the first timer that the user starts.
		...["PRIMARY", "SECONDARY"].map((time) => ({
			name: `brisko:USER_VIEWED_${time}_LOCATION_TIMER_OVERLAY_AT`,
			value: new Date().toISOString(),
		})),
	];
	return { cookies: [], origins: [{ origin: new URL(app).origin, localStorage }] };
}

export async function fillInLogin(page: Page, email: string, password = PASSWORD) {
	await page.getByTestId("LoginEmail").fill(email);
	await page.getByTestId("LoginPassword").fill(password);
}

/** Signs up from the landing screen, as a user does. */
export async function signUp(page: Page, email: string) {
	await page.getByText("Sign Up Free").click();
	await page.getByTestId("SignUpName").fill("Ana Ortiz");
	await page.getByTestId("SignUpCompanyName").fill("Ortiz Lawns");
	await page.getByTestId("SignUpPassword").fill(PASSWORD);
	await page.getByTestId("SignUpEmail").fill(email);
	await page.getByRole("button", { name: "Continue" }).click();
}

/** Signs in from the landing screen, as a user does. */
export async function logIn(page: Page, email: string) {
	await page.getByTestId("TSL-LandingLogIn-Button").click();
	await fillInLogin(page, email);
	await page.getByRole("button", { name: "Log In", exact: true }).click();
}

/** Opens a screen from the development menu: "ManageTeam", "VisitView 12". */
export async function openScreen(page: Page, screen: string) {
	// The menu's own pages have names of several words, such as "Outside World".
	const isPageOfMenu = /^[A-Z][a-z]+( [A-Z][a-z]+)+$/.test(screen);
	const name = isPageOfMenu ? screen : screen.replace(/ .*/, "");
	await page.getByRole("button", { name: "Development menu" }).click();
	if (screen !== name) await page.getByPlaceholder("Route and record id").fill(screen);
	await page.getByRole("button", { name, exact: true }).click();
}

/** Presses the header's back arrow. */
export const pressBack = (page: Page) =>
	page.getByTestId("headerBackButton").filter({ visible: true }).last().click();
