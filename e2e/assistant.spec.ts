import type { Page } from "@playwright/test";
import { show } from "./phone";
import { type Business, expect, openScreen, test } from "./walk";

const visible = { visible: true };
const field = (page: Page) => page.getByPlaceholder("Ask a question...");

async function openChat(page: Page) {
	await page.getByRole("button", { name: "Brisko AI" }).filter(visible).last().click();
	await page.getByText("Tap to type").click();
	await expect(field(page)).toBeEditable();
}
async function ask(page: Page, question: string) {
	await expect(field(page)).toBeEditable();
	await field(page).fill(question);
	await field(page).press("Enter");
}
const asked = (business: Business): Promise<string[]> =>
	business.tell("records", { type: "AssistantConversation" }).then(([{ messages }]) =>
		messages
			.filter(({ __typename }: { __typename: string }) => __typename.endsWith("Request"))
			.map(({ text }: { text: string }) => text)
			// Spoken requests have no text here.
			.filter(Boolean),
	);

test("on a bad connection each question shows once, with its whole answer, and the invoice in it opens", async ({
	page,
	business,
}) => {
	const lose = (kind: string) =>
		business.tell("fail", { operation: "AiAssistantSendPrompt", kind, times: 1 });
	// As with many services, the first message of the subscription is empty.
	await business.tell("fail", { operation: "AiAssistant", kind: "answer", body: { data: {} } });
	await page.goto("/");
	await openChat(page);

	await lose("dropAfter");
	await ask(page, "Show me a video");
	await expect(page.getByText("This shows how to edge a bed.")).toBeVisible();
	await expect(page.getByText("unexpected error")).toHaveCount(0);

	await lose("dropBefore");
	await ask(page, "Who still owes me money?");
	await page.getByRole("button", { name: "Retry" }).click();
	await expect(page.getByText(/clients owe you/)).toBeVisible();
	await show(page, "hidden");
	await page.waitForTimeout(2000);
	await show(page, "visible");

	await expect(page.getByText("a short reminder may be enough")).toBeVisible();
	await expect(page.getByText("Who still owes me money?")).toHaveCount(1);
	await expect(field(page)).toBeEditable();
	expect(await asked(business)).toEqual(["Show me a video", "Who still owes me money?"]);

	await page.getByRole("link", { name: "Invoice #1023" }).click();
	await expect(page.getByText(/Invoice for Desmond Achebe/)).toBeVisible();
	await expect(field(page)).toHaveCount(0);
});

test("an answer arrives at once although the service has ended the subscription", async ({
	page,
	business,
}) => {
	await page.goto("/");
	await openChat(page);
	await business.tell("fail", { operation: "AiAssistant", kind: "end", times: 1 });
	await ask(page, "Who still owes me money?");
	await expect(page.getByText("a short reminder may be enough")).toBeVisible({ timeout: 15_000 });
	await ask(page, "Show me a video");
	await expect(page.getByText("This shows how to edge a bed.")).toBeVisible({ timeout: 15_000 });
});

test("on a network that refuses sockets the chat says why typing is disabled", async ({ page }) => {
	await page.routeWebSocket(/cable/, (socket) => socket.close());
	await page.goto("/");
	await page.getByRole("button", { name: "Brisko AI" }).filter(visible).last().click();
	await page.getByText("Tap to type").click();
	await expect(page.getByText(/No answers get through on this network/)).toBeVisible();
	await expect(field(page)).not.toBeEditable();
});

test("Retry sends an unanswered question again, as a new one", async ({ page, business }) => {
	await page.clock.install();
	await page.goto("/");
	await openChat(page);
	await ask(page, "Just silence, please");
	await expect.poll(() => asked(business)).toHaveLength(1);
	await page.clock.fastForward(61_000);
	await page.getByRole("button", { name: "Retry" }).click();
	await expect.poll(() => asked(business)).toHaveLength(2);
	await page.clock.fastForward(61_000);
	await expect(page.getByRole("button", { name: "Retry" })).toHaveCount(1);
	await ask(page, "Who still owes me money?");
	await expect(page.getByText(/clients owe you/)).toBeVisible();
});

test("after a visit to support from a half-written note, Back returns to the note", async ({
	page,
	business,
}) => {
	await page.goto("/");
	const [client] = await business.tell("records", { type: "Client" });
	await openScreen(page, `ClientView ${client.id}`);
	await page.getByRole("tab", { name: "Notes" }).filter(visible).last().click();
	await page.getByRole("button", { name: "Add Note" }).click();
	const note = page.getByRole("textbox", { name: "Write a note to your team" });
	await note.fill("The gate code has");

	await openChat(page);
	await ask(page, "How do I archive a client?");
	const support = page.getByRole("button", { name: "Connect with support." });
	await expect(support).toBeVisible();
	await page.getByRole("button", { name: "No", exact: true }).last().click();
	await page.getByRole("button", { name: "Submit" }).click();
	await expect(page.getByText("Feedback submitted")).toBeVisible();
	await support.click();
	await page.getByRole("button", { name: "Chat with Success" }).click();
	await page.getByRole("alertdialog").getByRole("button", { name: "Close" }).click();
	await expect(field(page)).toHaveCount(0);
	await expect(note).toHaveValue("The gate code has");
});

test.describe("with a thousand messages", () => {
	test.use({ person: "tom" });

	test("a user who has scrolled up stays there while a long answer grows, and a comment arrives", async ({
		page,
		business,
	}) => {
		await page.goto("/");
		await openChat(page);
		await expect(page.getByText("How did week 500 go?")).toBeInViewport();
		for (const piece of [5, 15])
			await business.tell("fail", {
				operation: `assistant piece ${piece}`,
				kind: "delay",
				ms: 2000,
				times: 1,
			});
		await ask(page, "Give me a long answer");
		await expect(page.getByText("Give me a long answer")).toBeInViewport();

		await page.mouse.move(200, 400);
		await page.mouse.wheel(0, -800);
		const older = page.getByText("How did week 498 go?");
		await expect(older).toBeInViewport();
		// The wheel's scrolling goes on for some frames.
		let place = await older.boundingBox();
		await expect(async () => {
			const before = place;
			place = await older.boundingBox();
			expect(place).toEqual(before);
		}).toPass();
		await expect(page.getByText("Rule 10", { exact: true })).toBeAttached();
		// Between two frames, a piece may be added before the scroll position is corrected.
		await expect.poll(() => older.boundingBox()).toEqual(place);

		const comment = "Right, but far too long for a roof in the rain.";
		await page.getByRole("button", { name: "No", exact: true }).nth(2).click();
		await page
			.getByRole("textbox", { name: "Enter your comments" })
			.pressSequentially(comment, { delay: 40 });
		await expect(page.getByText("Rule 20", { exact: true })).toBeAttached();
		await page.getByRole("button", { name: "Submit" }).click();
		await expect(page.getByText("Feedback submitted")).toBeVisible();
		const [feedback] = await business.tell("records", { type: "AssistantFeedback" });
		expect(feedback).toMatchObject({ sentiment: "NOT_HELPFUL", comment });
	});
});
