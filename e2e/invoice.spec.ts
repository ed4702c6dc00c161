/*
 * Checks deleting, reading, editing and creating invoices against what the service holds and what
 * the user may do. Tests prepare the service through business.control, by changing records or
 * making an operation fail or lag, and then work through the screens. Results are checked on the
 * screen and, where that isn't enough, in the service's log or records. Rights are changed before
 * the page is opened, so the app starts with them.
 */
import type { Page } from "@playwright/test";
import { idOf } from "../service/core/records";
import { type Business, button, expect, openScreen, test } from "./walk";

const invoiceId = idOf("Invoice", 1027);

/**
 * Returns once the confirmation is pressed, without waiting for the service, so callers can test
 * what happens in between. "Delete" is matched exactly, as it would otherwise fit "Delete Invoice"
 * too.
 */
async function deleteInvoice(page: Page) {
	await page.getByRole("button", { name: "More", exact: true }).first().click();
	await page.getByRole("button", { name: "Delete Invoice" }).click();
	await page.getByRole("button", { name: "Delete", exact: true }).click();
}

test("an invoice is gone only when the service says so, from each tab", async ({
	page,
	business,
}) => {
	await page.goto("/");
	await page.getByRole("tab", { name: "Schedule" }).click();
	await openScreen(page, `InvoiceView ${invoiceId}`);
	// The refusal applies once: the first attempt fails with this message, and the second goes
	// through.
	await business.control("fail", {
		operation: "InvoiceDelete",
		kind: "userErrors",
		times: 1,
		userErrors: [{ path: ["id"], message: "It has payments" }],
	});
	await deleteInvoice(page);
	await expect(page.getByText("It has payments")).toBeVisible();
	await expect(page.getByText("Perennial, 1 gallon")).toBeVisible();
	await expect(page.getByText("Invoice deleted")).toBeHidden();

	await deleteInvoice(page);
	await expect(page.getByText("Invoice deleted")).toBeVisible();
	await expect(page).toHaveURL(/SearchTab/);
	// The invoice was opened under Schedule, but deleting it led to Search. The tab left behind
	// must not go on showing it.
	await page.getByRole("tab", { name: "Schedule" }).click();
	await expect(page.getByText("Perennial, 1 gallon")).toBeHidden();

	await page.getByRole("tab", { name: "Search" }).click();
	// This time the deletion starts in the Search tab itself. No visible back button may remain,
	// so the user ends at the start of the tab and not on a screen above it.
	await openScreen(page, `InvoiceView ${idOf("Invoice", 1026)}`);
	await deleteInvoice(page);
	await expect(page.getByText("Tree pruning").filter({ visible: true })).toHaveCount(0);
	await expect(page.getByTestId("headerBackButton").filter({ visible: true })).toHaveCount(0);
});

test("a user who leaves an invoice while it is being deleted isn't taken elsewhere", async ({
	page,
	business,
}) => {
	await page.goto("/");
	// Two clients are opened beneath the invoice on purpose. Going back once leads to Harriet
	// Bloom; if the finished deletion went back once more, Desmond Achebe would show instead.
	for (const client of ["Desmond Achebe", "Harriet Bloom"]) {
		await openScreen(page, `ClientView ${idOf("Client", client)}`);
	}
	await openScreen(page, `InvoiceView ${invoiceId}`);
	// The delay of 1.5 seconds leaves time to press back while the deletion is still under way.
	await business.control("fail", { operation: "InvoiceDelete", kind: "delay", ms: 1500 });
	await deleteInvoice(page);
	await page.getByTestId("headerBackButton").filter({ visible: true }).last().click();
	await expect(page.getByText("Invoice deleted")).toBeVisible();
	const name = page.getByRole("heading", { name: "Harriet Bloom" }).filter({ visible: true });
	await expect(name.first()).toBeVisible();
});

/** Gives a worker further rights, as the office can. */
async function allowInvoices(business: Business, firstName: string, levels: string[]) {
	const users = await business.control("records", { type: "User" });
	const worker = users.find((user: { name: { first: string } }) => user.name.first === firstName);
	const addedRights = Object.fromEntries(levels.map((level) => [level, true]));
	const permissions = worker.permissions.map((right: { name: string }) =>
		right.name === "invoices" ? { ...right, ...addedRights } : right,
	);
	await business.control("update", { id: worker.id, fields: { permissions } });
}

test.describe("a worker who may edit invoices", () => {
	test.use({ person: "dana" });

	test("changes the message to the client, and not the terms", async ({ page, business }) => {
		await allowInvoices(business, "Dana", ["read", "write"]);
		await business.control("update", {
			id: invoiceId,
			fields: { message: "Thank you, Sofia", contractDisclaimer: "Due in 14 days" },
		});
		await page.goto("/");
		await openScreen(page, `InvoiceView ${invoiceId}`);
		await expect(page.getByText("Due in 14 days")).toBeVisible();
		await expect(page.getByRole("button", { name: "Client message" })).toBeVisible();
		// The terms are on the screen as text, as seen above, but not as a button, which is what
		// would open them for editing.
		await expect(page.getByRole("button", { name: "Contract / Disclaimer" })).toHaveCount(0);
	});
});

test.describe("a worker without prices", () => {
	test.use({ person: "ben" });

	test("reads an invoice and is offered nothing that he may not do", async ({ page, business }) => {
		await allowInvoices(business, "Ben", ["read"]);
		await page.goto("/");
		await openScreen(page, `InvoiceView ${invoiceId}`);
		await expect(page.getByText("Invoice for Sofia Lindgren", { exact: true })).toBeVisible();
		await expect(page.getByText("Perennial, 1 gallon")).toBeVisible();
		// Looks for "0.00" as well as the dollar sign, since a withheld price shown as zero would
		// mislead the reader.
		await expect(page.getByText(/\$|0\.00/)).toHaveCount(0);
		await expect(
			page.getByText(/Collect Payment|Payments|Total|quote/).filter({ visible: true }),
		).toHaveCount(0);

		// Hidden prices on the screen don't prove that none were asked for, so the variables of
		// the first logged query are checked too.
		const [sentQuery] = await business.control("log", { operation: "Invoice" });
		expect(sentQuery.variables).toMatchObject({
			canViewPricing: false,
			canViewInvoiceNotes: false,
		});
	});
});

test("a removed tax and a review request that was switched off stay so though the client is chosen last", async ({
	page,
	business,
}) => {
	await page.goto("/");
	await openScreen(page, "InvoiceCreate");
	await page.getByLabel("Invoice title").fill("Spring gift");
	await button(page, "Line items").click();
	await page.getByText("Lawn mowing").click();
	await page.getByText("Core aeration").click();
	await button(page, "Add to Invoice").click();
	// Tax and review request are changed before a client is chosen. Choosing one afterwards must
	// not put either back.
	await page.getByText("Tax (Idaho sales tax - 6%)").click();
	await page.getByText("Remove Tax Rate").click();
	await page.getByRole("switch", { name: "Ask for a review" }).click();
	await button(page, "Select Existing Client").click();
	await page.getByText("Lily Whitford").first().click();
	await expect(page.getByText("Lily Whitford").last()).toBeVisible();
	await button(page, "Save").click();
	const saved = async () =>
		(await business.control("records", { type: "Invoice" })).filter(
			({ subject }: { subject: string }) => subject === "Spring gift",
		);
	// Matching against a list of one also requires that exactly one such invoice was saved. The
	// null stands for the removed tax.
	await expect.poll(saved).toMatchObject([{ taxRateId: null, allowReviewRequest: false }]);
});
