/*
 * Checks that what leads into the app from outside its menus opens no more, and no less, than the
 * menus offer the same person. The targets are read from the app's own source, so a newly added
 * one is tested without a change here, but it needs a row in `menuEntries` or an alias. For each
 * person the menus are read first, then each target is tried as a link, an address, a notice or a
 * spoken command, and the disagreements are gathered into one list. A last test takes rights away
 * from a worker while he fills in a form.
 */
import { readFileSync } from "node:fs";
import type { Page } from "@playwright/test";
import { permissionsOf, rightsOf } from "../service/core/permissions";
import { idOf } from "../service/core/records";
import type { Fields } from "../service/core/types";
import { setVisibility, simulateEvent } from "./phone";
import { button, expect, test } from "./walk";

/**
 * The path is relative, so the tests must be started from the folder that holds `src`.
 */
const readSourceFile = (path: string) => readFileSync(`src/${path}`, "utf8");
/**
 * Returns the first two groups of each match as a pair. A group that is absent or took no part
 * becomes an empty string, so callers can test it for truth.
 */
const findNames = (text: string, pattern: RegExp) =>
	[...text.matchAll(pattern)].map(([, first = "", second = ""]) => [first, second] as const);
/**
 * Maps the name of each route constant to its value, because the other source files mention only
 * the constants.
 */
const routes = Object.fromEntries(
	findNames(readSourceFile("navigation/routes/names.ts"), /const (\w+) =\s*"(\w+)"/g),
);
/**
 * Cuts out the text after the first `from` up to the next `to`. When `from` isn't found the result
 * is empty and gives no targets, so the markers must be kept in step with the source files.
 */
const textBetween = (path: string, from: string, to: string) =>
	readSourceFile(path).split(from)[1]?.split(to)[0] ?? "";

/** All that a link from before the installation, a link of the app's own, or a pushed message can name. */
const reachableTargets = {
	screens: findNames(
		readSourceFile("navigation/links/deferredScreens.ts"),
		/names\.(\w+_ROUTE)/g,
	).map(([name]) => routes[name] as string),
	links: findNames(
		textBetween("navigation/routes/deepLinks.ts", "export const URL_TO_ROUTE_MAP", "};"),
		/\n\t(\w+):/g,
	).map(([path]) => path),
	pushes: findNames(
		textBetween("utils/notifications/pushRoutes.ts", "const targets", "\n};"),
		/\n\t(?:\[routes\.(\w+)\]|(\w+)):/g,
	).map(([route, word]) => (route ? (routes[route] as string) : word)),
	spoken: findNames(
		textBetween(
			"features/BriskoAI/voice/tools/catalogue.ts",
			"AI_CAPABLE_RECORD_ROUTES",
			"RECORD_TABS",
		),
		/\n\t\w+: (\w+_ROUTE)/g,
	).map(([name]) => routes[name] as string),
};

type Menu = "tabs" | "home" | "more" | "plus" | "search";

/** Where the menus offer each target, and by which name. A new target needs a row. */
const menuEntries: Record<string, [menu: Menu, name: string] | "everybody"> = {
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

/**
 * The type by which the service finds a record for a screen, and the parameter under which a link
 * passes its id. Screens that aren't listed here are opened without a record.
 */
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
const rightsToReadThroughWork: Record<string, string> = {
	ClientView: "clients",
	JobView: "jobs",
	InvoiceView: "invoices",
};

/**
 * The names of the visible buttons as a user would meet them: the label if there is one, otherwise
 * the text.
 */
const namesOf = async (page: Page) =>
	page
		.getByRole("button")
		.filter({ visible: true })
		.evaluateAll((all) =>
			all.map((one) => one.getAttribute("aria-label") || one.textContent || ""),
		);

/**
 * Visits the menus once and notes the names they offer. The result is what `isOffered` compares
 * with, so it has to be read before the links move the app elsewhere.
 */
async function readMenus(page: Page): Promise<Record<Menu, string[]>> {
	const openTab = async (name: string) => {
		await page.getByRole("tab", { name }).click();
		// The tab's buttons may depend on data that is still on its way.
		await page.waitForTimeout(1000);
		return namesOf(page);
	};
	const tabs = await page
		.getByRole("tab")
		.evaluateAll((all) =>
			all.map((one) => one.getAttribute("aria-label") || one.textContent || ""),
		);
	const hasTab = (name: string) => tabs.some((tab) => tab.includes(name));
	// The flattened layout has a tab for each list; requests are with their clients, and notices open messages.
	const home = hasTab("Home") ? await openTab("Home") : ["Messages"];
	// Without a search tab the lists are tabs themselves, so the names of the tabs stand in for
	// its buttons.
	const search = hasTab("Search") ? await openTab("Search") : [...tabs, "Requests"];
	const more = await openTab("More");
	await page
		.getByRole("button", { name: "Show quick create menu" })
		.filter({ visible: true })
		.click();
	await page.waitForTimeout(500);
	const plus = await namesOf(page);
	// Closes the quick create menu, so that it doesn't lie over the screens that follow.
	await page.keyboard.press("Escape");
	return { tabs, home, search, more, plus };
}

const currentPath = (page: Page) => new URL(page.url()).pathname;
/**
 * Sends the app a link as if it had been followed before the installation. The second value holds
 * a parameter and its value with a comma between, as in `clientId,` and an id.
 */
const followLink = (page: Page, name: string, param = "") =>
	simulateEvent(page, "deferred link", {
		action: "Navigate",
		values: { deep_link_sub2: name, deep_link_sub3: param },
	});

/** Whether the app goes there from a screen that every user may open. */
async function doesOpen(
	page: Page,
	target: string,
	isExpected: boolean,
	openTarget: () => unknown,
) {
	// Opening is recognized by a change of path, so the start must differ from the target. These
	// two targets therefore begin from another screen than Support.
	const otherNeutralScreens: Record<string, string> = {
		Support: "PreferenceSetting",
		MoreTab: "SCHEDULETab",
	};
	const neutralScreen = otherNeutralScreens[target] ?? "Support";
	const leaveButton = page.getByRole("button", { name: "Leave", exact: true });
	await expect(async () => {
		// A form from the previous target may ask whether to leave it. That question has to be
		// answered before a link can lead away.
		if (await leaveButton.isVisible()) await leaveButton.click();
		else await followLink(page, neutralScreen);
		// The browser's history is slow: it may undo a link that follows right after another.
		await page.waitForTimeout(250);
		expect(currentPath(page).toLowerCase()).toContain(neutralScreen.toLowerCase());
	}).toPass();
	// Must be read after the neutral screen is reached and before the target is opened, as the
	// comparison below rests on it.
	const before = currentPath(page);
	await openTarget();
	const hasMoved = () => currentPath(page) !== before;
	// A target that should open gets 5 seconds, and the loop ends as soon as the path changes. One
	// that should stay closed has to use up its whole time, so it gets only 400 ms to keep the
	// many refusals short.
	const timeoutMs = isExpected ? 5000 : 400;
	for (let waited = 0; waited < timeoutMs && !hasMoved(); waited += 50)
		await page.waitForTimeout(50);
	return hasMoved();
}

async function pressNotification(page: Page, notificationResource: string) {
	// The same id ties the press to the notice that arrived. The time in it keeps two notices of
	// one resource apart.
	const id = `${notificationResource} ${Date.now()}`;
	const data = { type: "Any", resource: notificationResource, encodedId: "MQ==" };
	await simulateEvent(page, "notice from afar", { id, title: "News", data });
	await simulateEvent(page, "notice pressed", { id });
}

for (const person of ["maya", "tom", "omar", "iris", "dana", "ben", "flora"])
	test.describe(person, () => {
		test.use({ person });
		// Triples the time limit, since each person tries all targets one by one.
		test.slow();
		test(`no link, notice or word of the assistant leads ${person} past the menus`, async ({
			page,
			business,
		}) => {
			// Turns on the assistant's experiment before the app loads, as the spoken targets are
			// tried through it.
			await business.control("set", { labs: { "Hey Brisko Alpha": true } });
			await page.goto("/");
			await expect(page.getByRole("tab", { name: "More" })).toBeVisible();
			await page.waitForTimeout(1000);
			const menus = await readMenus(page);
			const { permissions: rights } = await business.control("records", {
				id: idOf("User", person),
			});
			// Keeps only the names of rights that allow reading. They matter for records that
			// visits and jobs lead to.
			const readableRights = rights.flatMap(({ name, read }: Fields) => (read ? [name] : []));
			const isOffered = (target: string) => {
				// Other names are first turned into the one that has a row. A target without a row
				// stops the test, so that it can't slip through untested.
				const menuEntry = menuEntries[aliases[target] ?? target];
				if (!menuEntry) throw new Error(`Where do the menus offer ${target}?`);
				// Screens without an entry in `rightsToReadThroughWork` give undefined here, which
				// is never among the names of rights.
				if (menuEntry === "everybody" || readableRights.includes(rightsToReadThroughWork[target]))
					return true;
				const [menu, name] = menuEntry;
				// A button may carry more after a comma, such as a count: "Messages, 3" counts as
				// "Messages", but "Messages archive" wouldn't.
				return menus[menu].some((one) => one === name || one.startsWith(`${name}, `));
			};
			// Gathers the disagreements instead of stopping at the first, so one run shows them
			// all.
			const differences: string[] = [];
			const compare = async (source: string, target: string, openTarget: () => unknown) => {
				// Without a Home tab, its link leads to the app's first screen.
				if (target === "Home" && !menus.tabs.includes("Home")) return;
				// Both directions count: a closed screen that the menus offer is as much a
				// difference as an open one that they don't.
				const isExpected = isOffered(target);
				if ((await doesOpen(page, target, isExpected, openTarget)) !== isExpected)
					differences.push(`${source} ${target}: ${isExpected ? "stays closed" : "opens"}`);
			};

			await followLink(page, "PreferenceSetting");
			// Waits for a switch that is expected for each person. Only then does the absence of
			// the other switch mean something.
			await expect(page.getByRole("switch", { name: "Today's schedule changed" })).toBeVisible();
			if (
				(await page.getByRole("switch", { name: "Client message" }).isVisible()) !==
				isOffered("SmsConversation")
			)
				differences.push("the notifications of client messages");

			for (const name of reachableTargets.screens) {
				const [type, param] = records[name] ?? [];
				// The first record of the type will do, as the question is whether the screen
				// opens at all.
				const [record] = type ? await business.control("records", { type }) : [];
				await compare("link to", name, () =>
					followLink(page, name, param && `${param},${record?.id ?? "MQ=="}`),
				);
			}
			for (const path of reachableTargets.links)
				await compare("address", path, () =>
					simulateEvent(page, "link arrived", `brisko://${path}`),
				);
			// Each notice is first delivered and then pressed, since it is the press that should
			// lead to the screen.
			for (const notificationResource of reachableTargets.pushes)
				await compare("notice of", notificationResource, () =>
					pressNotification(page, notificationResource),
				);

			// Starts afresh, so the assistant isn't opened over whatever the last notice left
			// behind.
			await page.goto("/");
			await page
				.getByRole("button", { name: "Brisko AI" })
				.filter({ visible: true })
				.last()
				.click();
			await expect(page.getByText("Tap to type")).toBeVisible();
			for (const name of reachableTargets.spoken) {
				const [type] = records[name] ?? [];
				const [record] = type ? await business.control("records", { type }) : [];
				// Records are opened by type and id, other screens by name, so the assistant needs
				// a different command for each.
				const call = type
					? { name: "NAVIGATE_TO_RECORD", arguments: { recordType: name, recordId: record?.id } }
					: { name: "NAVIGATE_TO_VIEW", arguments: { view: name } };
				// The words themselves don't matter. The command stored with them is what the app
				// is to carry out.
				await compare("the assistant to", name, () =>
					business.control("create", { type: "SpokenWords", fields: { text: "Show it", call } }),
				);
			}
			// An empty list means that menus and targets agree; otherwise the failure prints each
			// source and target that doesn't.
			expect(differences).toEqual([]);
		});
	});

test.describe("a worker who loses rights", () => {
	test.use({ person: "ben" });

	test("keeps the form that he fills in, and begins no other once the phone has woken", async ({
		page,
		business,
	}) => {
		// Changes the rights in the service only. The running app doesn't learn of it until it
		// asks for the user again.
		const setRights = (rights?: ReturnType<typeof rightsOf>) =>
			business.control("update", {
				id: idOf("User", "ben"),
				fields: { permissions: permissionsOf(rights) },
			});
		await setRights();
		await page.goto("/");
		await button(page, "Show quick create menu").click();
		await button(page, "Create Job").click();
		const firstNameField = page.getByLabel("First name").filter({ visible: true });
		await firstNameField.fill("Greta");
		await setRights(rightsOf("limitedWorker"));
		// The waiting begins before the phone wakes. Started later, it could miss an answer that
		// comes quickly.
		const userResponse = page.waitForResponse((response) =>
			Boolean(response.request().postData()?.includes("query user")),
		);
		// Hiding and showing the page plays a phone that sleeps and wakes, which makes the app ask
		// for its user.
		await setVisibility(page, "hidden");
		await setVisibility(page, "visible");
		// Waits for the whole answer, and the pause after it lets the app act on the new rights.
		// Otherwise the field could still hold its text merely because nothing had changed yet.
		await (await userResponse).finished();
		await page.waitForTimeout(500);
		await expect(firstNameField).toHaveValue("Greta");

		await button(page, "Close").click();
		await button(page, "Leave").click();
		await button(page, "Show quick create menu").click();
		// This entry shows that the menu is open. Without it the next check would also pass while
		// the menu was still closed.
		await expect(button(page, "Create Expense")).toBeVisible();
		await expect(button(page, "Create Job")).toBeHidden();
	});
});
