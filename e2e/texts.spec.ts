/*
 * Checks the messages screens against the service's records: texts on a failing connection, read
 * marks, client names, missing settings, and drafts that move between recipients. The tests act
 * through the page, while failures, incoming texts and renamed clients are set up through the
 * business's control calls. Shared helpers look only at visible elements, so a match on a hidden
 * screen doesn't count. What the page shows and what the service has stored are checked
 * separately, because a text can be on the screen without having arrived.
 */
import type { Page } from "@playwright/test";
import { chooseFiles, createPhoto } from "./chooseFiles";
import { type Business, button, expect, openScreen, pressBack, test } from "./walk";

const visible = { visible: true };
const messageField = (page: Page) => page.getByPlaceholder("Type a message...").filter(visible);
const visibleText = (page: Page, messageText: string) =>
	page.getByText(messageText, { exact: true }).filter(visible);

/**
 * Waits only until the text is on the screen. That says nothing about its arrival, so this also
 * works while a failure is set.
 */
async function sendText(page: Page, messageText: string) {
	await messageField(page).fill(messageText);
	await page.getByRole("button", { name: "Send a message button", exact: true }).click();
	await expect(visibleText(page, messageText)).toBeVisible();
}

interface Conversation {
	id: string;
	externalPhoneNumber: string;
	readFlag: boolean;
}
const conversationWith = (business: Business, number: string): Promise<Conversation> =>
	business.control("records", { type: "Conversation" }).then((all: Conversation[]) => {
		const matchingConversations = all.filter(
			({ externalPhoneNumber }) => externalPhoneNumber === number,
		);
		// None or two would both fail here, so a second conversation for the same number is
		// noticed wherever this is used.
		expect(matchingConversations).toHaveLength(1);
		return matchingConversations[0] as Conversation;
	});

/**
 * Expects the list of messages to be open, and ends in the conversation with its message field
 * ready.
 */
async function writeToNewNumber(page: Page) {
	await page.getByRole("button", { name: "New Message" }).click();
	await page.getByPlaceholder("Search or enter a phone number").fill("(202) 555-0143");
	await page.getByRole("button", { name: "Send to (202) 555-0143" }).click();
	await expect(messageField(page)).toBeVisible();
}

test("on a bad connection each text to a new number is sent once, or says that it wasn't", async ({
	page,
	business,
}) => {
	// The failure is used up by one message, so it has to be set again before each send that
	// should fail.
	const failNextMessage = (kind: string) =>
		business.control("fail", { operation: "SendMessage", kind, times: 1 });
	await page.goto("/");
	await page.getByRole("button", { name: "Messages" }).click();
	await writeToNewNumber(page);
	// This text doesn't reach the service, as the stored contents at the end show.
	await failNextMessage("dropBefore");
	await sendText(page, "We're on our way");
	await expect(visibleText(page, "May have been sent")).toBeVisible();

	// Leaving and entering the number again shows that the unsent text is kept beyond the open
	// screen.
	await pressBack(page);
	await writeToNewNumber(page);
	await expect(visibleText(page, "We're on our way")).toBeVisible();
	// This time the message is stored although the connection breaks.
	await failNextMessage("dropAfter");
	await sendText(page, "Ten minutes");
	// Still one: the mark belongs to the first text, and the second has turned out to be sent.
	await expect(visibleText(page, "May have been sent")).toHaveCount(1);

	await pressBack(page);
	await visibleText(page, "(202) 555-0143").click();
	// A local copy next to the stored one would make this two.
	await expect(visibleText(page, "Ten minutes")).toHaveCount(1);
	const { id } = await conversationWith(business, "+12025550143");
	const sent = await business.control("records", { type: "TextMessage" });
	const contents = sent
		.filter((one: { conversationId: string }) => one.conversationId === id)
		.map(({ content }: { content: string }) => content);
	// Exactly one entry: the first text wasn't sent later unasked, and the second wasn't sent
	// twice.
	expect(contents).toEqual(["Ten minutes"]);
});

test("a text counts as read only once its conversation is visible", async ({ page, business }) => {
	const isConversationRead = async () =>
		(await conversationWith(business, "+12085550112")).readFlag;
	await page.goto("/");
	await page.getByRole("button", { name: "Messages" }).click();
	await visibleText(page, "The gate code is 4711").click();
	// Polled, because the flag is stored some time after the conversation appears.
	await expect.poll(isConversationRead).toBe(true);

	// Moves the open conversation out of sight before the next text comes in.
	await openScreen(page, "SCHEDULETab");
	const { id } = await conversationWith(business, "+12085550112");
	const news = { conversationId: id, content: "And mind the dog" };
	await business.control("create", { type: "TextMessage", fields: news });
	// The badge shows that the app has heard of the new text. Without this wait, the flag could be
	// false just because nothing had arrived yet.
	await expect(page.getByLabel("Badge Count").first()).toHaveText("2");
	expect(await isConversationRead()).toBe(false);

	// The conversation is still open in this tab, so returning is enough to make the text visible
	// and then read.
	await openScreen(page, "HomeTab");
	await expect(visibleText(page, "And mind the dog")).toBeVisible();
	await expect.poll(isConversationRead).toBe(true);
});

test("a number has its client's new name on return, in the list and in the conversation", async ({
	page,
	business,
}) => {
	const number = "+12025550143";
	const fields = { externalPhoneNumber: number };
	// There is no client with this number yet, so the list shows the number itself.
	const { id: conversationId } = await business.control("create", { type: "Conversation", fields });
	const message = { conversationId, content: "Do you also clear snow?" };
	await business.control("create", { type: "TextMessage", fields: message });
	await page.goto("/");
	await page.getByRole("button", { name: "Messages" }).click();
	await visibleText(page, "(202) 555-0143").click();
	await expect(visibleText(page, message.content)).toBeVisible();

	const phones = [{ number, normalizedPhoneNumber: number }];
	const client = { firstName: "Dora", lastName: "Lind", phones, emails: [] };
	// Created while the conversation is open, so the list has to pick up the name on the way back.
	const { id } = await business.control("create", { type: "Client", fields: client });
	await pressBack(page);
	await visibleText(page, "Dora Lind").click();
	await openScreen(page, `ClientView ${id}`);
	// Renamed behind the app's back while the client's screen covers the conversation.
	await business.control("update", { id, fields: { lastName: "Lindgren" } });
	await pressBack(page);
	await expect(visibleText(page, "Dora Lindgren").first()).toBeVisible();
});

test("a list of messages without its settings says so, and fetches them at a press", async ({
	page,
	business,
}) => {
	const newMessage = page.getByRole("button", { name: "New Message" });
	// This failure has no count and lasts until it is healed below, so attempts made by the app
	// itself don't get past it.
	await business.control("fail", {
		operation: "communicationSettings",
		kind: "status",
		status: 500,
	});
	await page.goto("/");
	await page.getByRole("button", { name: "Messages" }).click();
	const retryButton = page.getByRole("button", { name: "Try again" });
	await expect(retryButton).toBeVisible();
	await expect(newMessage).toBeHidden();
	await business.control("heal");
	// The press has to be enough, as the page isn't reloaded.
	await retryButton.click();
	await expect(newMessage).toBeVisible();
	await expect(retryButton).toBeHidden();
});

// The draft goes back and forth twice, so that a recipient who had it before is met again. An old
// or emptied draft of that person must not replace the text.
test("a text that was begun for the wrong client goes on with the right one", async ({ page }) => {
	const recipientButton = (name: string) =>
		page.getByRole("button", { name: new RegExp(`^${name}`) }).first();
	const removeRecipient = () => page.getByRole("button", { name: "Dismiss recipient" }).click();
	await page.goto("/");
	await page.getByRole("button", { name: "Messages" }).click();
	await page.getByRole("button", { name: "New Message" }).click();
	await recipientButton("Harriet Bloom").click();
	await messageField(page).fill("Your gate is repaired");
	await removeRecipient();
	await recipientButton("Desmond Achebe").click();
	await expect(messageField(page)).toHaveValue("Your gate is repaired");
	await removeRecipient();
	await recipientButton("Harriet Bloom").click();
	await expect(messageField(page)).toHaveValue("Your gate is repaired");
	await removeRecipient();
	await recipientButton("Desmond Achebe").click();
	await expect(messageField(page)).toHaveValue("Your gate is repaired");

	// Whoever just leaves finds it there, and nowhere else.
	await button(page, "Close").click();
	await page.getByRole("button", { name: "New Message" }).click();
	await recipientButton("Harriet Bloom").click();
	// The text was with Desmond Achebe when the screen was closed, so it is stored for him alone.
	await expect(messageField(page)).toHaveValue("");
	await removeRecipient();
	await recipientButton("Desmond Achebe").click();
	// Coming from an empty field, his own draft has to survive the change of recipient.
	await expect(messageField(page)).toHaveValue("Your gate is repaired");
});

test("photos that were attached for the wrong client go to the right one, even while they upload, and come back with a text that fails", async ({
	page,
	business,
}) => {
	const recipientButton = (name: string) =>
		page.getByRole("button", { name: new RegExp(`^${name}`) }).first();
	const removeRecipient = () => page.getByRole("button", { name: "Dismiss recipient" }).click();
	const photoTile = button(page, "Gate.jpg");
	await page.goto("/");
	await page.getByRole("button", { name: "Messages" }).click();
	await page.getByRole("button", { name: "New Message" }).click();
	await recipientButton("Harriet Bloom").click();
	const photo = await createPhoto(page, "Gate.jpg");
	// The delay leaves three seconds in which the recipient can be changed during the upload.
	await business.control("fail", { operation: "POST /uploads/:business", kind: "delay", ms: 3000 });
	await button(page, "Add images").click();
	await chooseFiles(button(page, /^Choose photos/), photo);
	// Makes sure that the upload has begun before the recipient is removed.
	await expect(button(page, "Upload in progress")).toBeVisible();
	await removeRecipient();
	await recipientButton("Desmond Achebe").click();
	await expect(photoTile).toBeVisible();
	await messageField(page).fill("Which of these?");
	// The service refuses one send, after which both text and photo have to be back in the form.
	const userErrors = [{ path: ["message"], message: "Not now" }];
	await business.control("fail", {
		operation: "SendMessage",
		kind: "userErrors",
		userErrors,
		times: 1,
	});
	await button(page, "Send a message button").click();
	await expect(page.getByText("Failed to deliver")).toBeVisible();
	await expect(messageField(page)).toHaveValue("Which of these?");
	await expect(photoTile).toBeVisible();
	// Sent again without typing or attaching anything, so what arrives is what was restored.
	await button(page, "Send a message button").click();
	await expect(photoTile).toHaveCount(0);

	const conversation = await conversationWith(business, "+12085550112");
	// The newest record comes last.
	const loadNewestMessage = async () =>
		(await business.control("records", { type: "TextMessage" })).at(-1);
	// The array has to match in length too, so the photo must be attached exactly once.
	const sent = {
		conversationId: conversation.id,
		content: "Which of these?",
		files: [expect.any(String)],
	};
	await expect.poll(loadNewestMessage).toMatchObject(sent);
});
