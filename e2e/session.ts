import type { Page } from "@playwright/test";

const PASSWORD = "garden-gate";

/** Asks the stand-in service something. */
export async function post(path: string, body: unknown) {
	const answer = await fetch(`${process.env.SERVICE}${path}`, {
		method: "POST",
		body: JSON.stringify(body),
	});
	if (!answer.ok) throw new Error(`${path} answered ${answer.status}: ${await answer.text()}`);
	return answer.json();
}

/** What a browser remembers of somebody who signed in to the app before. */
export async function storedSession(app: string, email: string) {
	const tokens = await post("/api/tokens", { login: email, password: PASSWORD });
	const localStorage = [
		{ name: "brisko secret:@accessToken", value: tokens.access_token },
		{ name: "brisko secret:@refreshToken", value: tokens.refresh_token },
	];
	return { cookies: [], origins: [{ origin: new URL(app).origin, localStorage }] };
}

/** Opens a screen that has no way to it yet, by its route name, from the development menu. */
export async function openScreen(page: Page, route: string) {
	await page.getByRole("button", { name: "Development menu" }).click();
	await page.getByRole("button", { name: route, exact: true }).click();
}
