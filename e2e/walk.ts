import { test as base, expect, type Page } from "@playwright/test";

export { expect };

/** A sample business that belongs to one walk alone. `service/README.md` lists what it can be told. */
export interface Business {
	/** The address that signs a person in to this business. */
	email: (person: string) => string;
	/** `business.tell("fail", { operation: "usersList", kind: "status", status: 500, times: 1 })` */
	// biome-ignore lint/suspicious/noExplicitAny: each answer has its own form
	tell: (action: string, details?: Record<string, unknown>) => Promise<any>;
}

interface Walk {
	/** Who is signed in when the walk begins, for example "ben"; null for nobody. */
	person: string | null;
	/** "large" for a business with thousands of clients and visits. */
	size: "usual" | "large";
	business: Business;
	crashes: undefined;
}

const SERVICE = process.env.SERVICE ?? "";
const PASSWORD = "garden-gate";

async function post(path: string, body: unknown) {
	const answer = await fetch(`${SERVICE}${path}`, { method: "POST", body: JSON.stringify(body) });
	if (!answer.ok) throw new Error(`${path} answered ${answer.status}: ${await answer.text()}`);
	return answer.json();
}

/**
 * Each walk gets a fresh business, a page where `person` is signed in, and fails when the app throws
 * an error that nobody catches.
 */
export const test = base.extend<Walk>({
	person: ["maya", { option: true }],
	size: ["usual", { option: true }],

	business: async ({ size }, use, { testId, retry }) => {
		const business = `${size === "large" ? "large-" : ""}${testId}-${retry}`;
		await use({
			email: (person) => `${person}+${business}@greenfield.example`,
			tell: (action, details) => post(`/control/${action}`, { business, ...details }),
		});
	},

	storageState: async ({ person, business, baseURL }, use) => {
		if (!person) return use(undefined);
		const tokens = await post("/api/tokens", { login: business.email(person), password: PASSWORD });
		const localStorage = [
			{ name: "brisko secret:@accessToken", value: tokens.access_token },
			{ name: "brisko secret:@refreshToken", value: tokens.refresh_token },
		];
		await use({ cookies: [], origins: [{ origin: new URL(baseURL ?? "").origin, localStorage }] });
	},

	crashes: [
		async ({ page }, use) => {
			const crashes: Error[] = [];
			page.on("pageerror", (error) => crashes.push(error));
			await use(undefined);
			expect(crashes).toEqual([]);
		},
		{ auto: true },
	],
});

/** Opens a screen that has no way to it yet, by its route name, from the development menu. */
export async function openScreen(page: Page, route: string) {
	await page.getByRole("button", { name: "Development menu" }).click();
	await page.getByRole("button", { name: route, exact: true }).click();
}
