import type { Page } from "@playwright/test";
import { type Business, button, expect, openScreen, pressBack, test } from "./walk";

const visible = { visible: true };
const field = (page: Page) => page.getByPlaceholder("Type a message...").filter(visible);
const text = (page: Page, words: string) => page.getByText(words, { exact: true }).filter(visible);

async function write(page: Page, words: string) {
	await field(page).fill(words);
	await page.getByRole("button", { name: "Send a message button", exact: true }).click();
	await expect(text(page, words)).toBeVisible();
}

interface Conversation {
	id: string;
	externalPhoneNumber: string;
	readFlag: boolean;
}
const conversationWith = (business: Business, number: string): Promise<Conversation> =>
	business.tell("records", { type: "Conversation" }).then((all: Conversation[]) => {
		const found = all.filter(({ externalPhoneNumber }) => externalPhoneNumber === number);
		expect(found).toHaveLength(1);
		return found[0] as Conversation;
	});

async function writeToNewNumber(page: Page) {
	await page.getByRole("button", { name: "New Message" }).click();
	await page.getByPlaceholder("Search or enter a phone number").fill("(202) 555-0143");
	await page.getByRole("button", { name: "Send to (202) 555-0143" }).click();
	await expect(field(page)).toBeVisible();
}

test("on a bad connection each text to a new number is sent once, or says that it wasn't", async ({
	page,
	business,
}) => {
	const fail = (kind: string) =>
		business.tell("fail", { operation: "SendMessage", kind, times: 1 });
	await page.goto("/");
	await page.getByRole("button", { name: "Messages" }).click();
	await writeToNewNumber(page);
	await fail("dropBefore");
	await write(page, "We're on our way");
	await expect(text(page, "May have been sent")).toBeVisible();

	await pressBack(page);
	await writeToNewNumber(page);
	await expect(text(page, "We're on our way")).toBeVisible();
	await fail("dropAfter");
	await write(page, "Ten minutes");
	await expect(text(page, "May have been sent")).toHaveCount(1);

	await pressBack(page);
	await text(page, "(202) 555-0143").click();
	await expect(text(page, "Ten minutes")).toHaveCount(1);
	const { id } = await conversationWith(business, "+12025550143");
	const sent = await business.tell("records", { type: "TextMessage" });
	const contents = sent
		.filter((one: { conversationId: string }) => one.conversationId === id)
		.map(({ content }: { content: string }) => content);
	expect(contents).toEqual(["Ten minutes"]);
});

test("a text counts as read only once its conversation is visible", async ({ page, business }) => {
	const isRead = async () => (await conversationWith(business, "+12085550112")).readFlag;
	await page.goto("/");
	await page.getByRole("button", { name: "Messages" }).click();
	await text(page, "The gate code is 4711").click();
	await expect.poll(isRead).toBe(true);

	await openScreen(page, "SCHEDULETab");
	const { id } = await conversationWith(business, "+12085550112");
	const news = { conversationId: id, content: "And mind the dog" };
	await business.tell("create", { type: "TextMessage", fields: news });
	await expect(page.getByLabel("Badge Count").first()).toHaveText("2");
	expect(await isRead()).toBe(false);

	await openScreen(page, "HomeTab");
	await expect(text(page, "And mind the dog")).toBeVisible();
	await expect.poll(isRead).toBe(true);
});

test("a number has its client's new name on return, in the list and in the conversation", async ({
	page,
	business,
}) => {
	const number = "+12025550143";
	const fields = { externalPhoneNumber: number };
	const { id: conversationId } = await business.tell("create", { type: "Conversation", fields });
	const message = { conversationId, content: "Do you also clear snow?" };
	await business.tell("create", { type: "TextMessage", fields: message });
	await page.goto("/");
	await page.getByRole("button", { name: "Messages" }).click();
	await text(page, "(202) 555-0143").click();
	await expect(text(page, message.content)).toBeVisible();

	const phones = [{ number, normalizedPhoneNumber: number }];
	const client = { firstName: "Dora", lastName: "Lind", phones, emails: [] };
	const { id } = await business.tell("create", { type: "Client", fields: client });
	await pressBack(page);
	await text(page, "Dora Lind").click();
	await openScreen(page, `ClientView ${id}`);
	await business.tell("update", { id, fields: { lastName: "Lindgren" } });
	await pressBack(page);
	await expect(text(page, "Dora Lindgren").first()).toBeVisible();
});

test("a list of messages without its settings says so, and fetches them at a press", async ({
	page,
	business,
}) => {
	const newMessage = page.getByRole("button", { name: "New Message" });
	await business.tell("fail", { operation: "communicationSettings", kind: "status", status: 500 });
	await page.goto("/");
	await page.getByRole("button", { name: "Messages" }).click();
	const again = page.getByRole("button", { name: "Try again" });
	await expect(again).toBeVisible();
	await expect(newMessage).toBeHidden();
	await business.tell("heal");
	await again.click();
	await expect(newMessage).toBeVisible();
	await expect(again).toBeHidden();
});

test("a text that was begun for the wrong client goes on with the right one", async ({ page }) => {
	const recipient = (name: string) =>
		page.getByRole("button", { name: new RegExp(`^${name}`) }).first();
	const remove = () => page.getByRole("button", { name: "Dismiss recipient" }).click();
	await page.goto("/");
	await page.getByRole("button", { name: "Messages" }).click();
	await page.getByRole("button", { name: "New Message" }).click();
	await recipient("Harriet Bloom").click();
	await field(page).fill("Your gate is repaired");
	await remove();
	await recipient("Desmond Achebe").click();
	await expect(field(page)).toHaveValue("Your gate is repaired");
	await remove();
	await recipient("Harriet Bloom").click();
	await expect(field(page)).toHaveValue("Your gate is repaired");
	await remove();
	await recipient("Desmond Achebe").click();
	await expect(field(page)).toHaveValue("Your gate is repaired");

	// Whoever just leaves finds it there, and nowhere else.
	await button(page, "Close").click();
	await page.getByRole("button", { name: "New Message" }).click();
	await recipient("Harriet Bloom").click();
	await expect(field(page)).toHaveValue("");
	await remove();
	await recipient("Desmond Achebe").click();
	await expect(field(page)).toHaveValue("Your gate is repaired");
});

test("photos that were attached for the wrong client go to the right one, even while they upload, and come back with a text that fails", async ({
	page,
	business,
}) => {
	const recipient = (name: string) =>
		page.getByRole("button", { name: new RegExp(`^${name}`) }).first();
	const remove = () => page.getByRole("button", { name: "Dismiss recipient" }).click();
	const photo = button(page, "Gate.jpg");
	await page.goto("/");
	await page.getByRole("button", { name: "Messages" }).click();
	await page.getByRole("button", { name: "New Message" }).click();
	await recipient("Harriet Bloom").click();
	const buffer = await page.screenshot({ type: "jpeg" });
	await business.tell("fail", { operation: "POST /uploads/:business", kind: "delay", ms: 3000 });
	await button(page, "Add images").click();
	const chooser = page.waitForEvent("filechooser");
	await button(page, /^Choose photos/).click();
	await (await chooser).setFiles({ name: "Gate.jpg", mimeType: "image/jpeg", buffer });
	await expect(button(page, "Upload in progress")).toBeVisible();
	await remove();
	await recipient("Desmond Achebe").click();
	await expect(photo).toBeVisible();
	await field(page).fill("Which of these?");
	const userErrors = [{ path: ["message"], message: "Not now" }];
	await business.tell("fail", {
		operation: "SendMessage",
		kind: "userErrors",
		userErrors,
		times: 1,
	});
	await button(page, "Send a message button").click();
	await expect(page.getByText("Failed to deliver")).toBeVisible();
	await expect(field(page)).toHaveValue("Which of these?");
	await expect(photo).toBeVisible();
	await button(page, "Send a message button").click();
	await expect(photo).toHaveCount(0);

	const conversation = await conversationWith(business, "+12085550112");
	const newest = async () => (await business.tell("records", { type: "TextMessage" })).at(-1);
	const sent = {
		conversationId: conversation.id,
		content: "Which of these?",
		files: [expect.any(String)],
	};
	await expect.poll(newest).toMatchObject(sent);
});
