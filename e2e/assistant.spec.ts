/*
 * Walks through the assistant's chat while its requests, its subscription or its sockets fail, and
 * while the user leaves, scrolls or writes a comment. Failures are ordered from the service
 * through `business.control` before the question that should meet them. What the page shows is
 * compared with the questions the service has stored, because a repeated request could be answered
 * correctly and still leave a second copy there. The last test uses another person, whose
 * conversation is long enough to scroll.
 */
import type { Page } from "@playwright/test";
import { setVisibility } from "./phone";
import { type Business, expect, openScreen, test } from "./walk";

const visible = { visible: true };
/**
 * Also serves as the sign that the chat is open: the tests count this field to see whether the
 * chat has closed.
 */
const questionField = (page: Page) => page.getByPlaceholder("Ask a question...");

async function openChat(page: Page) {
	// Screens below the current one may hold the same button, so the last visible one is pressed.
	await page.getByRole("button", { name: "Brisko AI" }).filter(visible).last().click();
	await page.getByText("Tap to type").click();
	await expect(questionField(page)).toBeEditable();
}
async function sendQuestion(page: Page, question: string) {
	// The field can be locked for a while, so a question is typed once it accepts text.
	await expect(questionField(page)).toBeEditable();
	await questionField(page).fill(question);
	await questionField(page).press("Enter");
}
/**
 * Reads the first conversation the service holds and keeps the texts of the messages whose type
 * name ends in "Request", in their stored order.
 */
const loadSentQuestions = (business: Business): Promise<string[]> =>
	business.control("records", { type: "AssistantConversation" }).then(([{ messages }]) =>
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
	const loseRequest = (kind: string) =>
		business.control("fail", { operation: "AiAssistantSendPrompt", kind, times: 1 });
	// As with many services, the first message of the subscription is empty.
	await business.control("fail", { operation: "AiAssistant", kind: "answer", body: { data: {} } });
	await page.goto("/");
	await openChat(page);

	// This loss needs no action by the user, and no error may show; the one below, "dropBefore",
	// leads to the Retry button.
	await loseRequest("dropAfter");
	await sendQuestion(page, "Show me a video");
	await expect(page.getByText("This shows how to edge a bed.")).toBeVisible();
	await expect(page.getByText("unexpected error")).toHaveCount(0);

	await loseRequest("dropBefore");
	await sendQuestion(page, "Who still owes me money?");
	await page.getByRole("button", { name: "Retry" }).click();
	await expect(page.getByText(/clients owe you/)).toBeVisible();
	// The app goes to the background for two seconds while the answer is still arriving; its end
	// must be there after the return.
	await setVisibility(page, "hidden");
	await page.waitForTimeout(2000);
	await setVisibility(page, "visible");

	await expect(page.getByText("a short reminder may be enough")).toBeVisible();
	await expect(page.getByText("Who still owes me money?")).toHaveCount(1);
	await expect(questionField(page)).toBeEditable();
	// Two entries for two questions: neither the lost answer nor Retry has stored a question
	// twice.
	expect(await loadSentQuestions(business)).toEqual([
		"Show me a video",
		"Who still owes me money?",
	]);

	await page.getByRole("link", { name: "Invoice #1023" }).click();
	await expect(page.getByText(/Invoice for Desmond Achebe/)).toBeVisible();
	// Opening the invoice must also close the chat, or it would cover the screen.
	await expect(questionField(page)).toHaveCount(0);
});

test("an answer arrives at once although the service has ended the subscription", async ({
	page,
	business,
}) => {
	await page.goto("/");
	await openChat(page);
	await business.control("fail", { operation: "AiAssistant", kind: "end", times: 1 });
	await sendQuestion(page, "Who still owes me money?");
	await expect(page.getByText("a short reminder may be enough")).toBeVisible({ timeout: 15_000 });
	await sendQuestion(page, "Show me a video");
	await expect(page.getByText("This shows how to edge a bed.")).toBeVisible({ timeout: 15_000 });
});

test("on a network that refuses sockets the chat says why typing is disabled", async ({ page }) => {
	// Set before the page loads, because a route catches just the sockets opened after it.
	await page.routeWebSocket(/cable/, (socket) => socket.close());
	await page.goto("/");
	await page.getByRole("button", { name: "Brisko AI" }).filter(visible).last().click();
	await page.getByText("Tap to type").click();
	await expect(page.getByText(/No answers get through on this network/)).toBeVisible();
	await expect(questionField(page)).not.toBeEditable();
});

test("Retry sends an unanswered question again, as a new one", async ({ page, business }) => {
	// The page's timers must be replaced before the app starts them; then 61 seconds pass at once.
	await page.clock.install();
	await page.goto("/");
	await openChat(page);
	await sendQuestion(page, "Just silence, please");
	// The question has to reach the service before the clock jumps, or the wait for an answer may
	// not have begun.
	await expect.poll(() => loadSentQuestions(business)).toHaveLength(1);
	await page.clock.fastForward(61_000);
	await page.getByRole("button", { name: "Retry" }).click();
	await expect.poll(() => loadSentQuestions(business)).toHaveLength(2);
	await page.clock.fastForward(61_000);
	// Two questions are now unanswered, yet one Retry button is offered.
	await expect(page.getByRole("button", { name: "Retry" })).toHaveCount(1);
	await sendQuestion(page, "Who still owes me money?");
	await expect(page.getByText(/clients owe you/)).toBeVisible();
});

test("after a visit to support from a half-written note, Back returns to the note", async ({
	page,
	business,
}) => {
	await page.goto("/");
	const [client] = await business.control("records", { type: "Client" });
	await openScreen(page, `ClientView ${client.id}`);
	await page.getByRole("tab", { name: "Notes" }).filter(visible).last().click();
	await page.getByRole("button", { name: "Add Note" }).click();
	const noteField = page.getByRole("textbox", { name: "Write a note to your team" });
	await noteField.fill("The gate code has");

	await openChat(page);
	await sendQuestion(page, "How do I archive a client?");
	const supportButton = page.getByRole("button", { name: "Connect with support." });
	await expect(supportButton).toBeVisible();
	await page.getByRole("button", { name: "No", exact: true }).last().click();
	await page.getByRole("button", { name: "Submit" }).click();
	await expect(page.getByText("Feedback submitted")).toBeVisible();
	await supportButton.click();
	await page.getByRole("button", { name: "Chat with Success" }).click();
	await page.getByRole("alertdialog").getByRole("button", { name: "Close" }).click();
	// The chat must be gone as well as the support window, and the text typed before must still be
	// in the note.
	await expect(questionField(page)).toHaveCount(0);
	await expect(noteField).toHaveValue("The gate code has");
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
		// Holds back the 5th and the 15th piece for two seconds each, so that the answer is still
		// growing while the test scrolls and then types.
		for (const piece of [5, 15])
			await business.control("fail", {
				operation: `assistant piece ${piece}`,
				kind: "delay",
				ms: 2000,
				times: 1,
			});
		await sendQuestion(page, "Give me a long answer");
		await expect(page.getByText("Give me a long answer")).toBeInViewport();

		// The wheel acts on what lies under the pointer, so the pointer is first moved over the
		// messages.
		await page.mouse.move(200, 400);
		await page.mouse.wheel(0, -800);
		const olderMessage = page.getByText("How did week 498 go?");
		await expect(olderMessage).toBeInViewport();
		// The wheel's scrolling goes on for some frames.
		let olderMessagePosition = await olderMessage.boundingBox();
		// Repeats until two readings in a row are equal; that position is then the reference for
		// the check below.
		await expect(async () => {
			const before = olderMessagePosition;
			olderMessagePosition = await olderMessage.boundingBox();
			expect(olderMessagePosition).toEqual(before);
		}).toPass();
		// Attached, not visible: the new text lies below what the user is looking at.
		await expect(page.getByText("Rule 10", { exact: true })).toBeAttached();
		// Between two frames, a piece may be added before the scroll position is corrected.
		await expect.poll(() => olderMessage.boundingBox()).toEqual(olderMessagePosition);

		const comment = "Right, but far too long for a roof in the rain.";
		await page.getByRole("button", { name: "No", exact: true }).nth(2).click();
		// 47 characters at 40 ms each take about 1.9 seconds, so pieces of the answer arrive
		// between the key presses.
		await page
			.getByRole("textbox", { name: "Enter your comments" })
			.pressSequentially(comment, { delay: 40 });
		await expect(page.getByText("Rule 20", { exact: true })).toBeAttached();
		await page.getByRole("button", { name: "Submit" }).click();
		await expect(page.getByText("Feedback submitted")).toBeVisible();
		const [feedback] = await business.control("records", { type: "AssistantFeedback" });
		expect(feedback).toMatchObject({ sentiment: "NOT_HELPFUL", comment });
	});
});
