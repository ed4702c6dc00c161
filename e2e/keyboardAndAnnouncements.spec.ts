import type { Page } from "@playwright/test";
import { expect, test } from "./walk";

/** Collects what is announced to a screen reader, in order. */
const recordAnnouncements = async (page: Page) => {
	const announcements: string[] = [];
	await page.exposeFunction("hear", (words: string) => announcements.push(words));
	await page.addInitScript(() => {
		const { hear } = window as unknown as { hear: (words: string) => void };
		Object.assign(document, { ariaNotify: hear });
		new MutationObserver((changes) => {
			for (const { addedNodes } of changes)
				for (const node of addedNodes) {
					const region = node.parentElement?.closest("[role=alert]") ?? node;
					if (region instanceof Element && region.matches("[role=alert]"))
						hear(region.textContent ?? "");
					else if (region instanceof Element)
						for (const inner of region.querySelectorAll("[role=alert]"))
							hear(inner.textContent ?? "");
				}
		}).observe(document, { childList: true, subtree: true });
	});
	return announcements;
};

/** Presses Tab until an element with this name has the focus, then Enter. */
const pressByKeyboard = async (
	page: Page,
	role: "button" | "radio" | "tab",
	name: string | RegExp,
) => {
	const elements = page.getByRole(role, { name, exact: true });
	await expect(elements.filter({ visible: true }).first()).toBeVisible();
	for (let steps = 0; steps < 60; steps++) {
		await page.keyboard.press("Tab");
		if (await elements.evaluateAll((all) => all.includes(document.activeElement as HTMLElement))) {
			// A screen that has just opened ignores the press that opened it.
			await page.waitForTimeout(400);
			return page.keyboard.press("Enter");
		}
	}
	throw new Error(`Keys don't lead to ${name}`);
};

test("the first visit and a cash payment work by keyboard and screen reader", async ({ page }) => {
	const announcements = await recordAnnouncements(page);
	const focusedElement = page.locator(":focus");
	await page.goto("/");

	await pressByKeyboard(page, "button", /Harriet Bloom.*Dana Whitehorse/);
	await expect(focusedElement).toHaveText("Visit for Harriet Bloom");
	await pressByKeyboard(page, "button", "Start Visit");
	await expect.poll(() => announcements).toContain("Timer started");
	await expect(focusedElement).toHaveAccessibleName("Pause Time");
	await pressByKeyboard(page, "button", "Complete Visit");
	await expect(focusedElement).toHaveAccessibleName("A job form isn't filled out");
	await pressByKeyboard(page, "button", "Complete Visit");
	await expect(focusedElement).toHaveAccessibleName("Complete visit and...");
	await pressByKeyboard(page, "button", "Invoice Later");
	await expect.poll(() => announcements).toContain("Visit completed");
	await expect(focusedElement).toHaveCount(1);

	await pressByKeyboard(page, "button", "Back");
	await expect(page.getByText("Schedule a New Job")).toBeVisible();
	await pressByKeyboard(page, "button", /past due invoice/);
	await pressByKeyboard(page, "button", /Walter Kowalchuk/);
	await expect(focusedElement).toHaveText("Invoice for Walter Kowalchuk for $227.90");
	// After Back, the focus is where it was in the list.
	await pressByKeyboard(page, "button", "Back");
	await expect(focusedElement).toHaveAccessibleName(/Walter Kowalchuk/);
	await page.waitForTimeout(400);
	await page.keyboard.press("Enter");
	await expect(focusedElement).toHaveText("Invoice for Walter Kowalchuk for $227.90");
	await pressByKeyboard(page, "button", "Collect Payment");
	await expect(focusedElement).toHaveAccessibleName("Collect payment");
	await pressByKeyboard(page, "button", "Collect Payment button");
	await expect.poll(() => announcements).toContain("Payment method is required");
	await pressByKeyboard(page, "button", /^Payment method/);
	await pressByKeyboard(page, "radio", "Cash");
	await expect(focusedElement).toHaveAccessibleName(/^Payment method Cash/);
	await pressByKeyboard(page, "button", "Collect Payment button");
	await expect.poll(() => announcements).toContain("$227.90 payment collected");
});

test("a client's text and the assistant's answer are read out when they arrive", async ({
	page,
	business,
}) => {
	const announcements = await recordAnnouncements(page);
	await page.goto("/");
	await page.getByRole("button", { name: "Messages" }).click();
	await page.getByText("The gate code is 4711").click();
	await expect(page.getByPlaceholder("Type a message...")).toBeVisible();
	const textMessages = await business.control("records", { type: "TextMessage" });
	const { conversationId } = textMessages.find(
		({ content }: { content: string }) => content === "The gate code is 4711",
	);
	const newMessage = { conversationId, content: "And mind the dog" };
	await business.control("create", { type: "TextMessage", fields: newMessage });
	await expect.poll(() => announcements.at(-1)).toMatch(/: And mind the dog$/);

	await page.goto("/");
	await page.getByRole("button", { name: "Brisko AI" }).last().click();
	await page.getByText("Tap to type").click();
	await expect(page.getByPlaceholder("Ask a question...")).toBeEditable();
	await page.getByPlaceholder("Ask a question...").fill("Who still owes me money?");
	await page.keyboard.press("Enter");
	await expect.poll(() => announcements.at(-1), { timeout: 30_000 }).toMatch(/a short reminder/);
	expect(announcements.at(-1)).not.toMatch(/[*[\]]/);
});
