/*
 * Uses the app as someone who can't see it would: elements are reached with Tab and Enter, and
 * results are judged by where the focus is and what was announced. `listen` must run before the
 * first `goto`, since it hooks into each document as it starts; it returns an array that goes on
 * filling during the test. `press` moves the focus forward from where it is now, so the order of
 * the steps matters.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./walk";

/** Collects what is announced to a screen reader, in order. */
const listen = async (page: Page) => {
	const heard: string[] = [];
	// The function runs in the test's process, so what was heard outlives a navigation of the
	// page.
	await page.exposeFunction("hear", (words: string) => heard.push(words));
	await page.addInitScript(() => {
		const { hear } = window as unknown as { hear: (words: string) => void };
		Object.assign(document, { ariaNotify: hear });
		new MutationObserver((changes) => {
			for (const { addedNodes } of changes)
				for (const node of addedNodes) {
					// If a node is added inside an existing alert, the whole alert's text is
					// recorded. Otherwise the node itself, or the alerts within it, count. One
					// message may thus be heard more than once, which is why the tests look for a
					// text or at the last one.
					const region = node.parentElement?.closest("[role=alert]") ?? node;
					if (region instanceof Element && region.matches("[role=alert]"))
						hear(region.textContent ?? "");
					else if (region instanceof Element)
						for (const inner of region.querySelectorAll("[role=alert]"))
							hear(inner.textContent ?? "");
				}
		}).observe(document, { childList: true, subtree: true });
	});
	return heard;
};

/** Presses Tab until an element with this name has the focus, then Enter. */
const press = async (page: Page, role: "button" | "radio" | "tab", name: string | RegExp) => {
	const wanted = page.getByRole(role, { name, exact: true });
	await expect(wanted.filter({ visible: true }).first()).toBeVisible();
	// Sixty presses are the limit, so a focus trap or an unreachable element fails with its name
	// instead of going on forever.
	for (let steps = 0; steps < 60; steps++) {
		await page.keyboard.press("Tab");
		// Compares with every match, as another screen may hold an element of the same name.
		if (await wanted.evaluateAll((all) => all.includes(document.activeElement as HTMLElement))) {
			// A screen that has just opened ignores the press that opened it.
			await page.waitForTimeout(400);
			return page.keyboard.press("Enter");
		}
	}
	throw new Error(`Keys don't lead to ${name}`);
};

test("the first visit and a cash payment work by keyboard and screen reader", async ({ page }) => {
	const heard = await listen(page);
	const focused = page.locator(":focus");
	await page.goto("/");

	await press(page, "button", /Harriet Bloom.*Dana Whitehorse/);
	await expect(focused).toHaveText("Visit for Harriet Bloom");
	await press(page, "button", "Start Visit");
	await expect.poll(() => heard).toContain("Timer started");
	await expect(focused).toHaveAccessibleName("Pause Time");
	await press(page, "button", "Complete Visit");
	await expect(focused).toHaveAccessibleName("A job form isn't filled out");
	// The first press led to the notice about the form; the second one goes on despite it.
	await press(page, "button", "Complete Visit");
	await expect(focused).toHaveAccessibleName("Complete visit and...");
	await press(page, "button", "Invoice Later");
	await expect.poll(() => heard).toContain("Visit completed");
	// An element still has the focus after the sheet has closed; it hasn't fallen back to the
	// page.
	await expect(focused).toHaveCount(1);

	await press(page, "button", "Back");
	await expect(page.getByText("Schedule a New Job")).toBeVisible();
	await press(page, "button", /past due invoice/);
	await press(page, "button", /Walter Kowalchuk/);
	await expect(focused).toHaveText("Invoice for Walter Kowalchuk for $227.90");
	// After Back, the focus is where it was in the list.
	await press(page, "button", "Back");
	await expect(focused).toHaveAccessibleName(/Walter Kowalchuk/);
	await page.waitForTimeout(400);
	// Enter is pressed directly, because `press` would first tab away from the row whose focus is
	// being checked.
	await page.keyboard.press("Enter");
	await expect(focused).toHaveText("Invoice for Walter Kowalchuk for $227.90");
	await press(page, "button", "Collect Payment");
	await expect(focused).toHaveAccessibleName("Collect payment");
	await press(page, "button", "Collect Payment button");
	await expect.poll(() => heard).toContain("Payment method is required");
	await press(page, "button", /^Payment method/);
	await press(page, "radio", "Cash");
	await expect(focused).toHaveAccessibleName(/^Payment method Cash/);
	await press(page, "button", "Collect Payment button");
	await expect.poll(() => heard).toContain("$227.90 payment collected");
});

test("a client's text and the assistant's answer are read out when they arrive", async ({
	page,
	business,
}) => {
	const heard = await listen(page);
	await page.goto("/");
	await page.getByRole("button", { name: "Messages" }).click();
	await page.getByText("The gate code is 4711").click();
	await expect(page.getByPlaceholder("Type a message...")).toBeVisible();
	const known = await business.tell("records", { type: "TextMessage" });
	const { conversationId } = known.find(
		({ content }: { content: string }) => content === "The gate code is 4711",
	);
	const news = { conversationId, content: "And mind the dog" };
	await business.tell("create", { type: "TextMessage", fields: news });
	// The words before the colon are left open, as the announcement puts something in front of the
	// text.
	await expect.poll(() => heard.at(-1)).toMatch(/: And mind the dog$/);

	await page.goto("/");
	await page.getByRole("button", { name: "Brisko AI" }).last().click();
	await page.getByText("Tap to type").click();
	await expect(page.getByPlaceholder("Ask a question...")).toBeEditable();
	await page.getByPlaceholder("Ask a question...").fill("Who still owes me money?");
	await page.keyboard.press("Enter");
	await expect.poll(() => heard.at(-1), { timeout: 30_000 }).toMatch(/a short reminder/);
	// Asterisks and square brackets are Markdown's marks, which would be read out as noise.
	expect(heard.at(-1)).not.toMatch(/[*[\]]/);
});
