import { randomUUID } from "node:crypto";
import { type Browser, test as base, expect, type Locator, type Page } from "@playwright/test";
import { controlRequest, signedInStorage } from "./session";

export { openScreen, pressBack } from "./session";
export { expect };

/** If several have that name, the one in front. */
export const button = (page: Page, name: string | RegExp) =>
	page.getByRole("button", { name, exact: true }).filter({ visible: true }).last();

/** The menu of the record on the screen; its parts have menus below it. */
export const moreButton = (page: Page) =>
	page.getByRole("button", { name: "More", exact: true }).filter({ visible: true }).first();

/** Fills in a field for a date or a time, as "2027-01-07" or "09:00". */
export async function enterDateOrTime(page: Page, label: string, value: string) {
	await button(page, new RegExp(`^${label}, `)).click();
	await page.getByRole("textbox", { name: label, exact: true }).last().fill(value);
}

/** A sample business of one walk alone. `service/README.md` lists what `control` can do. */
export interface Business {
	/** The e-mail address that signs a user in to this business. */
	email: (person: string) => string;
	/** `business.control("fail", { operation: "usersList", kind: "status", status: 500, times: 1 })` */
	// biome-ignore lint/suspicious/noExplicitAny: each answer has its own form
	control: (action: string, details?: Record<string, unknown>) => Promise<any>;
}

interface Walk {
	/** Who is signed in when the walk begins, for example "ben"; null if signed out. */
	person: string | null;
	/** "large" for thousands of clients and visits; "pos" and "demo" for a point of sale, the latter not set up. */
	businessType: "usual" | "large" | "pos" | "demo";
	business: Business;
	crashes: undefined;
}

const DOUBLE_TAP_MS = 300;
let isPaceKept = false;

/** Leaves 300 ms between two presses with a change of screen in between: the app takes them for a double tap. */
function avoidDoubleTaps(page: Page): void {
	if (isPaceKept) return;
	isPaceKept = true;
	const locatorPrototype: Locator = Object.getPrototypeOf(page.locator("body"));
	let lastPress = { at: 0, url: "" };
	for (const name of ["click", "dblclick"] as const) {
		const originalPress = locatorPrototype[name];
		locatorPrototype[name] = async function (this: Locator, options) {
			const pressedPage = this.page();
			const remainingPauseMs = () => lastPress.at + DOUBLE_TAP_MS - Date.now();
			if (remainingPauseMs() > 0) {
				await originalPress.call(this, { ...options, trial: true });
				if (pressedPage.url() !== lastPress.url)
					await pressedPage.waitForTimeout(Math.max(0, remainingPauseMs()));
			}
			const url = pressedPage.url();
			await originalPress.call(this, options);
			lastPress = { at: Date.now(), url };
		};
	}
}

/**
 * Each walk gets a new business and a page where `person` is signed in. It fails if the app throws an uncaught error.
 */
export const test = base.extend<Walk, { browser: Browser }>({
	browser: [
		async ({ browser }, use) => {
			const createContext = browser.newContext.bind(browser);
			// All pages show the moment at which the walks run.
			browser.newContext = async (options) => {
				const context = await createContext(options);
				await context.addInitScript(process.env.CLOCK ?? "");
				return context;
			};
			await use(browser);
		},
		{ scope: "worker" },
	],

	person: ["maya", { option: true }],
	businessType: ["usual", { option: true }],

	business: async ({ businessType }, use) => {
		// A new id, since a running service still has the businesses of earlier runs.
		const business = `${businessType === "usual" ? "" : `${businessType}-`}${randomUUID()}`;
		await use({
			email: (person) => `${person}+${business}@greenfield.example`,
			control: (action, details) => controlRequest(`/control/${action}`, { business, ...details }),
		});
	},

	storageState: async ({ person, business, baseURL }, use) => {
		await use(person ? await signedInStorage(baseURL ?? "", business.email(person)) : undefined);
	},

	crashes: [
		async ({ page }, use) => {
			avoidDoubleTaps(page);
			const crashes: Error[] = [];
			page.on("pageerror", (error) => crashes.push(error));
			await use(undefined);
			expect(crashes).toEqual([]);
		},
		{ auto: true },
	],
});
