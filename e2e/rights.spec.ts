import { readFileSync } from "node:fs";
import type { Page } from "@playwright/test";
import { permissionsOf, rightsOf } from "../service/core/permissions";
import { idOf } from "../service/core/records";
import type { Fields } from "../service/core/types";
import { send, show } from "./phone";
import { button, expect, test } from "./walk";

const source = (path: string) => readFileSync(`src/${path}`, "utf8");
const found = (text: string, pattern: RegExp) =>
	[...text.matchAll(pattern)].map(([, first = "", second = ""]) => [first, second] as const);
const routes = Object.fromEntries(
	found(source("navigation/routes/names.ts"), /const (\w+) =\s*"(\w+)"/g),
);
const part = (path: string, from: string, to: string) =>
	source(path).split(from)[1]?.split(to)[0] ?? "";

/** All that a link from before the installation, a link of the app's own, or a pushed message can name. */
const targets = {
	screens: found(source("navigation/links/deferredScreens.ts"), /names\.(\w+_ROUTE)/g).map(
		([name]) => routes[name] as string,
	),
	links: found(
		part("navigation/routes/deepLinks.ts", "export const URL_TO_ROUTE_MAP", "};"),
		/\n\t(\w+):/g,
	).map(([path]) => path),
	pushes: found(
		part("utils/notifications/pushRoutes.ts", "const targets", "\n};"),
		/\n\t(?:\[routes\.(\w+)\]|(\w+)):/g,
	).map(([route, word]) => (route ? (routes[route] as string) : word)),
	spoken: found(
		part("features/BriskoAI/voice/tools/catalogue.ts", "AI_CAPABLE_RECORD_ROUTES", "RECORD_TABS"),
		/\n\t\w+: (\w+_ROUTE)/g,
	).map(([name]) => routes[name] as string),
};

type Menu = "tabs" | "home" | "more" | "plus" | "search";

/** Where the menus offer each target, and by which name. A new target needs a row. */
const offers: Record<string, [menu: Menu, name: string] | "everybody"> = {
	Home: ["tabs", "Home"],
	SCHEDULETab: ["tabs", "Schedule"],
	TimesheetTab: ["tabs", "Timesheet"],
	SearchTab: ["tabs", "Search"],
	MoreTab: ["tabs", "More"],
	ActivityFeed: ["home", "Activity Feed Button"],
	BusinessHealthView: ["home", "Activity Feed Button"],
	SmsConversationList: ["home", "Messages"],
	SmsConversation: ["home", "Messages"],
	CompanyDetails: ["more", "Company details"],
	PreferenceSetting: ["more", "Preferences"],
	ManageTeam: ["more", "Manage team"],
	Support: ["more", "Support"],
	Referrals: ["more", "Refer a friend"],
	ReceptionistDashboard: ["more", "Receptionist"],
	BriskoPaymentsSetUpStack: ["more", "Payments"],
	MoneyManagement: ["more", "Money"],
	ClientCreate: ["plus", "Create Client"],
	RequestCreate: ["plus", "Create Request"],
	QuoteCreate: ["plus", "Create Quote"],
	JobCreate: ["plus", "Create Job"],
	InvoiceCreate: ["plus", "Create Invoice"],
	TaskCreate: ["plus", "Create Task"],
	ClientView: ["search", "Clients"],
	RequestView: ["search", "Requests"],
	QuoteView: ["search", "Quotes"],
	JobView: ["search", "Jobs"],
	InvoiceView: ["search", "Invoices"],
	VisitView: ["tabs", "Schedule"],
	TaskView: ["tabs", "Schedule"],
	AssessmentViewLoader: ["tabs", "Schedule"],
	VerifyEmail: "everybody",
	// Any user may get a card by mail.
	MoneyManagementActivateNewCard: "everybody",
};

/** Other names for the same targets. */
const aliases: Record<string, string> = {
	Search: "SearchTab",
	Timesheet: "TimesheetTab",
	MoneyManagementStack: "MoneyManagementActivateNewCard",
	MoneyManagementIssuingCardTab: "MoneyManagement",
	visits: "VisitView",
	today: "SCHEDULETab",
	schedule: "SCHEDULETab",
	basic_tasks: "TaskView",
	assessment: "AssessmentViewLoader",
	work_requests: "RequestView",
	quotes: "QuoteView",
	brisko_payments_stripe_launch_push_message: "BriskoPaymentsSetUpStack",
	BriskoPaymentsWelcomeScreen: "BriskoPaymentsSetUpStack",
	BriskoPaymentsStripeLaunch: "BriskoPaymentsSetUpStack",
	BriskoPaymentsHome: "BriskoPaymentsSetUpStack",
};

const records: Record<string, [type: string, param: string]> = {
	ClientView: ["Client", "clientId"],
	RequestView: ["Request", "requestId"],
	QuoteView: ["Quote", "quoteId"],
	JobView: ["Job", "jobId"],
	VisitView: ["Visit", "visitId"],
	InvoiceView: ["Invoice", "invoiceId"],
	TaskView: ["Task", "id"],
	AssessmentViewLoader: ["Assessment", "assessmentId"],
	SmsConversation: ["SmsConversation", "id"],
};

/** Visits and jobs lead to these records everybody who may read them, also those without their lists. */
const onWork: Record<string, string> = {
	ClientView: "clients",
	JobView: "jobs",
	InvoiceView: "invoices",
};

const namesOf = async (page: Page) =>
	page
		.getByRole("button")
		.filter({ visible: true })
		.evaluateAll((all) =>
			all.map((one) => one.getAttribute("aria-label") || one.textContent || ""),
		);

async function readMenus(page: Page): Promise<Record<Menu, string[]>> {
	const open = async (name: string) => {
		await page.getByRole("tab", { name }).click();
		await page.waitForTimeout(1000);
		return namesOf(page);
	};
	const tabs = await page
		.getByRole("tab")
		.evaluateAll((all) =>
			all.map((one) => one.getAttribute("aria-label") || one.textContent || ""),
		);
	const has = (name: string) => tabs.some((tab) => tab.includes(name));
	// The flattened layout has a tab for each list; requests are with their clients, and notices open messages.
	const home = has("Home") ? await open("Home") : ["Messages"];
	const search = has("Search") ? await open("Search") : [...tabs, "Requests"];
	const more = await open("More");
	await page
		.getByRole("button", { name: "Show quick create menu" })
		.filter({ visible: true })
		.click();
	await page.waitForTimeout(500);
	const plus = await namesOf(page);
	await page.keyboard.press("Escape");
	return { tabs, home, search, more, plus };
}

const at = (page: Page) => new URL(page.url()).pathname;
const link = (page: Page, name: string, param = "") =>
	send(page, "deferred link", {
		action: "Navigate",
		values: { deep_link_sub2: name, deep_link_sub3: param },
	});

/** Whether the app goes there from a screen that every user may open. */
async function leads(page: Page, target: string, isExpected: boolean, follow: () => unknown) {
	const others: Record<string, string> = { Support: "PreferenceSetting", MoreTab: "SCHEDULETab" };
	const rest = others[target] ?? "Support";
	const leave = page.getByRole("button", { name: "Leave", exact: true });
	await expect(async () => {
		if (await leave.isVisible()) await leave.click();
		else await link(page, rest);
		// The browser's history is slow: it may undo a link that follows right after another.
		await page.waitForTimeout(250);
		expect(at(page).toLowerCase()).toContain(rest.toLowerCase());
	}).toPass();
	const before = at(page);
	await follow();
	const hasMoved = () => at(page) !== before;
	const patience = isExpected ? 5000 : 400;
	for (let waited = 0; waited < patience && !hasMoved(); waited += 50)
		await page.waitForTimeout(50);
	return hasMoved();
}

async function press(page: Page, resource: string) {
	const id = `${resource} ${Date.now()}`;
	const data = { type: "Any", resource, encodedId: "MQ==" };
	await send(page, "notice from afar", { id, title: "News", data });
	await send(page, "notice pressed", { id });
}

for (const person of ["maya", "tom", "omar", "iris", "dana", "ben", "flora"])
	test.describe(person, () => {
		test.use({ person });
		test.slow();
		test(`no link, notice or word of the assistant leads ${person} past the menus`, async ({
			page,
			business,
		}) => {
			await business.tell("set", { labs: { "Hey Brisko Alpha": true } });
			await page.goto("/");
			await expect(page.getByRole("tab", { name: "More" })).toBeVisible();
			await page.waitForTimeout(1000);
			const menus = await readMenus(page);
			const { permissions: rights } = await business.tell("records", { id: idOf("User", person) });
			const readable = rights.flatMap(({ name, read }: Fields) => (read ? [name] : []));
			const isOffered = (target: string) => {
				const offer = offers[aliases[target] ?? target];
				if (!offer) throw new Error(`Where do the menus offer ${target}?`);
				if (offer === "everybody" || readable.includes(onWork[target])) return true;
				const [menu, name] = offer;
				return menus[menu].some((one) => one === name || one.startsWith(`${name}, `));
			};
			const differences: string[] = [];
			const compare = async (way: string, target: string, follow: () => unknown) => {
				// Without a Home tab, its link leads to the app's first screen.
				if (target === "Home" && !menus.tabs.includes("Home")) return;
				const isExpected = isOffered(target);
				if ((await leads(page, target, isExpected, follow)) !== isExpected)
					differences.push(`${way} ${target}: ${isExpected ? "stays closed" : "opens"}`);
			};

			await link(page, "PreferenceSetting");
			await expect(page.getByRole("switch", { name: "Today's schedule changed" })).toBeVisible();
			if (
				(await page.getByRole("switch", { name: "Client message" }).isVisible()) !==
				isOffered("SmsConversation")
			)
				differences.push("the notifications of client messages");

			for (const name of targets.screens) {
				const [type, param] = records[name] ?? [];
				const [record] = type ? await business.tell("records", { type }) : [];
				await compare("link to", name, () =>
					link(page, name, param && `${param},${record?.id ?? "MQ=="}`),
				);
			}
			for (const path of targets.links)
				await compare("address", path, () => send(page, "link arrived", `brisko://${path}`));
			for (const resource of targets.pushes)
				await compare("notice of", resource, () => press(page, resource));

			await page.goto("/");
			await page
				.getByRole("button", { name: "Brisko AI" })
				.filter({ visible: true })
				.last()
				.click();
			await expect(page.getByText("Tap to type")).toBeVisible();
			for (const name of targets.spoken) {
				const [type] = records[name] ?? [];
				const [record] = type ? await business.tell("records", { type }) : [];
				const call = type
					? { name: "NAVIGATE_TO_RECORD", arguments: { recordType: name, recordId: record?.id } }
					: { name: "NAVIGATE_TO_VIEW", arguments: { view: name } };
				await compare("the assistant to", name, () =>
					business.tell("create", { type: "SpokenWords", fields: { text: "Show it", call } }),
				);
			}
			expect(differences).toEqual([]);
		});
	});

test.describe("a worker who loses rights", () => {
	test.use({ person: "ben" });

	test("keeps the form that he fills in, and begins no other once the phone has woken", async ({
		page,
		business,
	}) => {
		const allow = (rights?: ReturnType<typeof rightsOf>) =>
			business.tell("update", {
				id: idOf("User", "ben"),
				fields: { permissions: permissionsOf(rights) },
			});
		await allow();
		await page.goto("/");
		await button(page, "Show quick create menu").click();
		await button(page, "Create Job").click();
		const name = page.getByLabel("First name").filter({ visible: true });
		await name.fill("Greta");
		await allow(rightsOf("limitedWorker"));
		const answered = page.waitForResponse((response) =>
			Boolean(response.request().postData()?.includes("query user")),
		);
		await show(page, "hidden");
		await show(page, "visible");
		await (await answered).finished();
		await page.waitForTimeout(500);
		await expect(name).toHaveValue("Greta");

		await button(page, "Close").click();
		await button(page, "Leave").click();
		await button(page, "Show quick create menu").click();
		await expect(button(page, "Create Expense")).toBeVisible();
		await expect(button(page, "Create Job")).toBeHidden();
	});
});
