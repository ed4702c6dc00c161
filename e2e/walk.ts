import { randomUUID } from "node:crypto";
import { type Browser, test as base, expect, type Locator, type Page } from "@playwright/test";
import { post, storedSession } from "./session";

export { openScreen, pressBack } from "./session";
export { expect };

/** If several have that name, the one in front. */
export const button = (page: Page, name: string | RegExp) =>
	page.getByRole("button", { name, exact: true }).filter({ visible: true }).last();

/** The menu of the record on the screen; its parts have menus below it. */
export const more = (page: Page) =>
	page.getByRole("button", { name: "More", exact: true }).filter({ visible: true }).first();

/** Fills in a field for a date or a time, as "2027-01-07" or "09:00". */
export async function pick(page: Page, label: string, value: string) {
	await button(page, new RegExp(`^${label}, `)).click();
	await page.getByRole("textbox", { name: label, exact: true }).last().fill(value);
}

/** A sample business of one walk alone. `service/README.md` lists what `tell` can do. */
export interface Business {
	/** The e-mail address that signs a user in to this business. */
	email: (person: string) => string;
	/** `business.tell("fail", { operation: "usersList", kind: "status", status: 500, times: 1 })` */
	// biome-ignore lint/suspicious/noExplicitAny: each answer has its own form
	tell: (action: string, details?: Record<string, unknown>) => Promise<any>;
}

interface Walk {
	/** Who is signed in when the walk begins, for example "ben"; null if signed out. */
	person: string | null;
	/** "large" for thousands of clients and visits; "pos" and "demo" for a point of sale, the latter not set up. */
	size: "usual" | "large" | "pos" | "demo";
	business: Business;
	crashes: undefined;
}

const DOUBLE_TAP = 300;
let keepsPace = false;

/** Leaves 300 ms between two presses with a change of screen in between: the app takes them for a double tap. */
function keepPace(page: Page): void {
	if (keepsPace) return;
	keepsPace = true;
	const locators: Locator = Object.getPrototypeOf(page.locator("body"));
	let last = { at: 0, url: "" };
	for (const name of ["click", "dblclick"] as const) {
		const press = locators[name];
		locators[name] = async function (this: Locator, options) {
			const pressed = this.page();
			const rest = () => last.at + DOUBLE_TAP - Date.now();
			if (rest() > 0) {
				await press.call(this, { ...options, trial: true });
				if (pressed.url() !== last.url) await pressed.waitForTimeout(Math.max(0, rest()));
			}
			const url = pressed.url();
			await press.call(this, options);
			last = { at: Date.now(), url };
		};
	}
}

/**
 * Each walk gets a new business and a page where `person` is signed in. It fails if the app throws an uncaught error.
 */
export const test = base.extend<Walk, { browser: Browser }>({
	browser: [
		async ({ browser }, use) => {
			const open = browser.newContext.bind(browser);
			// All pages show the moment at which the walks run.
			browser.newContext = async (options) => {
				const context = await open(options);
				await context.addInitScript(process.env.CLOCK ?? "");
				return context;
			};
			await use(browser);
		},
		{ scope: "worker" },
	],

	person: ["maya", { option: true }],
	size: ["usual", { option: true }],

	business: async ({ size }, use) => {
		// A new id, since a running service still has the businesses of earlier runs.
		const business = `${size === "usual" ? "" : `${size}-`}${randomUUID()}`;
		await use({
			email: (person) => `${person}+${business}@greenfield.example`,
			tell: (action, details) => post(`/control/${action}`, { business, ...details }),
		});
	},

	storageState: async ({ person, business, baseURL }, use) => {
		await use(person ? await storedSession(baseURL ?? "", business.email(person)) : undefined);
	},

	crashes: [
		async ({ page }, use) => {
			keepPace(page);
			const crashes: Error[] = [];
			page.on("pageerror", (error) => crashes.push(error));
			await use(undefined);
			expect(crashes).toEqual([]);
		},
		{ auto: true },
	],
});
