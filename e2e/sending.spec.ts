/*
 * Tests sending invoices and quotes by e-mail and by text. Most tests open the review of one
 * client's invoice, fill in a form, and then compare the messages stored by the business with what
 * the form showed. Failures are prepared with `business.control` right before the press that
 * should meet them, and `times: 1` lets the next attempt through. What must not be sent is checked
 * in the stored messages, since the screen alone can't prove it.
 */
import type { Page } from "@playwright/test";
import { chooseFiles } from "./chooseFiles";
import { setNetwork } from "./phone";
import { type Business, button, expect, openScreen, test } from "./walk";

/** Harriet has an address, two numbers, a contact and files in her notes. */
async function findInvoice(business: Business, lastName: string) {
	const clients = await business.control("records", { type: "Client" });
	const client = clients.find((one: { lastName: string }) => one.lastName === lastName);
	const invoices = await business.control("records", { type: "Invoice" });
	// Invoices carry only the client's id, so the client is looked up first. The first match
	// counts for both.
	return invoices.find((one: { clientId: string }) => one.clientId === client.id);
}

async function openReview(page: Page, business: Business) {
	const invoice = await findInvoice(business, "Bloom");
	await page.goto("/");
	await openScreen(page, `InvoiceView ${invoice.id}`);
	// An invoice may already have been sent. The anchors keep the pattern from matching longer
	// names such as "Send by email".
	await button(page, /^(Send|Resend)$/).click();
	await expect(page.getByText("Review invoice")).toBeVisible();
	return invoice;
}

const loadSentMessages = (business: Business, type: "SentEmail" | "SentText") =>
	business.control("records", { type });

test("an e-mail takes along what its form shows: a photo, a file of a note and the invoice itself", async ({
	page,
	business,
}) => {
	const noteFiles = await business.control("records", { type: "NoteFile" });
	const video = noteFiles.find((one: { contentType: string }) => /video/.test(one.contentType));
	// The size is chosen to sit at the limit: the warning is expected together with wrong.png,
	// 6,000 bytes more, and has to go when that picture is deleted.
	await business.control("update", { id: video.id, fields: { fileSize: 10_000_001 } });
	const invoice = await openReview(page, business);
	await expect(page.frameLocator("iframe").getByText("Thank you for your business!")).toBeVisible();
	await button(page, "Send by email").click();
	await expect(page.getByText("harriet.bloom@example.com")).toBeVisible();
	await button(page, "Attachments").click();
	await expect(page.getByText("Client attachment")).toBeVisible();
	await page.getByRole("checkbox", { name: "invoice.pdf" }).click();
	await page.getByRole("checkbox", { name: /Site plan/ }).click();
	const attachPicture = async (name: string) => {
		await page.getByRole("button", { name: "Attach files" }).click();
		// The content is just filler and no real picture, since only name, type and size matter
		// here. 6,000 bytes are 0.006 MB, shown rounded as 0.01.
		const picture = { name, mimeType: "image/png", buffer: Buffer.alloc(6000, 1) };
		const chooseButton = page.getByRole("button", { name: "Choose photos & videos" }).last();
		await chooseFiles(chooseButton, picture);
		await expect(page.getByText(/attached 0\.01 MB/)).toBeVisible();
	};
	await attachPicture("wrong.png");
	const sizeWarning = page.getByText(/exceed the 10 MB limit/);
	await page.getByRole("checkbox", { name: video.fileName }).click();
	await expect(sizeWarning).toBeVisible();
	await page.getByLabel("wrong.png").click();
	await button(page, "Delete").click();
	await page.getByRole("alertdialog").getByRole("button", { name: "Delete" }).click();
	await expect(sizeWarning).toBeHidden();
	await attachPicture("gate.png");

	await business.control("fail", {
		operation: "CreateEmailAttachments",
		kind: "userErrors",
		userErrors: [{ path: ["url"], message: "The file is damaged" }],
		times: 1,
	});
	await button(page, "Save").click();
	await expect(page.getByText("The file is damaged")).toBeVisible();
	// The second press uses the same form, so the selection has to survive the failed first one.
	await button(page, "Save").click();
	await expect(page.getByText("Email invoice")).toBeVisible();
	await page.getByLabel("gate.png").click();
	const viewer = page.getByTestId("gallery-preview");
	await expect(viewer.getByRole("button", { name: "Delete" })).toBeVisible();
	await expect(viewer.getByRole("button", { name: "Annotate image" })).toBeHidden();
	await viewer.getByRole("button", { name: "Close" }).click();
	await button(page, "Send Email").click();
	await expect(page.getByText("Invoice sent")).toBeVisible();
	await expect(page.getByText(/^Invoice for Harriet Bloom/).last()).toBeVisible();

	// `others` must be empty: one press on the button makes exactly one e-mail.
	const [email, ...others] = await loadSentMessages(business, "SentEmail");
	expect(others).toEqual([]);
	expect(email).toMatchObject({
		attachmentId: invoice.id,
		recipients: ["harriet.bloom@example.com"],
		attachPdf: true,
		files: [{ fileName: "gate.png" }],
	});
	// A file from the notes goes along by its id and isn't listed among the uploaded `files`.
	expect(email.noteFileIds).toHaveLength(1);
});

test("a plan keeps its pixels as a document, and a refusal goes once the recipients are changed", async ({
	page,
	business,
}) => {
	await openReview(page, business);
	await button(page, "Send by email").click();
	await button(page, "Attachments").click();
	await button(page, "Attach files").click();
	// Draws a real PNG in the browser, because its width is measured later. The bytes return as a
	// plain array of numbers, since `evaluate` can only hand over serializable values.
	const plan = await page.evaluate(async () => {
		const canvas = new OffscreenCanvas(2400, 1600);
		canvas.getContext("2d")?.fillRect(0, 0, 9, 9);
		return [...new Uint8Array(await (await canvas.convertToBlob()).arrayBuffer())];
	});
	await chooseFiles(button(page, "Choose documents"), {
		name: "plan.png",
		mimeType: "image/png",
		buffer: Buffer.from(plan),
	});
	await expect(page.getByLabel("plan.png")).toBeVisible();
	await button(page, "Save").click();
	await business.control("fail", {
		operation: "SendByEmail",
		kind: "userErrors",
		userErrors: [{ path: ["recipients"], message: "This address doesn't exist" }],
		times: 1,
	});
	await button(page, "Send Email").click();
	const refusal = page.getByText("This address doesn't exist");
	await expect(refusal).toBeVisible();
	// Pressing the recipient changes the list that the refusal was about, so the message no longer
	// applies.
	await page.getByRole("button", { name: /harriet\.bloom@example\.com/ }).click();
	await expect(refusal).toBeHidden();

	const [{ url }] = await business.control("records", { type: "EmailAttachment" });
	// Decodes the stored file itself. A copy that was scaled down on the way would have fewer than
	// 2400 pixels.
	const imageWidth = await page.evaluate(async (address) => {
		const file = await (await fetch(address)).blob();
		return (await createImageBitmap(file)).width;
	}, url);
	expect(imageWidth).toBe(2400);
});

test("the address of a client who has none is typed at once", async ({ page, business }) => {
	const { clientId } = await findInvoice(business, "Bloom");
	// Has to happen before the review opens, so that the form starts without a recipient.
	await business.control("update", { id: clientId, fields: { emails: [] } });
	await openReview(page, business);
	await button(page, "Send by email").click();
	await expect(page.getByTestId("email:recipient-input:input")).toBeFocused();
	await expect(page.getByText(/^At least one email/)).toBeHidden();
	// Types into whatever has the focus, which is why the focus is checked first. The address
	// isn't confirmed with a key, so sending has to take it over from the field.
	await page.keyboard.type("harriet@example.com");
	await button(page, "Send Email").click();
	await expect(page.getByText("Invoice sent")).toBeVisible();
	const [email] = await loadSentMessages(business, "SentEmail");
	expect(email.recipients).toEqual(["harriet@example.com"]);
});

test("an incomplete number gets no text, and a contact is chosen with the cursor in the field", async ({
	page,
	business,
}) => {
	await openReview(page, business);
	await button(page, "Send by text").click();
	await expect(page.getByText("(208) 555-0111")).toBeVisible();
	await page.getByRole("button", { name: "Add recipient" }).click();
	await page.keyboard.type("555");
	await button(page, "Send Text").click();
	await expect(page.getByText(/^555 is not a valid phone number/)).toBeVisible();
	// The message on the screen isn't enough: no text may have been stored either.
	expect(await loadSentMessages(business, "SentText")).toEqual([]);

	await page.getByRole("button", { name: "Add recipient" }).click();
	await page.getByText("Theo Bloom").click();
	await expect(page.getByText("(208) 555-0152")).toBeVisible();
	await button(page, "Send Text").click();
	await expect(page.getByText("Invoice sent")).toBeVisible();
	const [smsField] = await loadSentMessages(business, "SentText");
	// The contact's number is stored in international form: (208) 555-0152 becomes +12085550152.
	// `toContain` allows for other recipients beside it.
	expect(smsField.recipients).toContain("+12085550152");
});

test("an empty text isn't sent while numbers are listed, and no e-mail is sent twice", async ({
	page,
	business,
}) => {
	await openReview(page, business);
	await button(page, "Send by text").click();
	await expect(page.getByText("(208) 555-0111")).toBeVisible();
	await page.getByTestId("sms-message-input").fill("");
	await page.getByRole("button", { name: "Add recipient" }).click();
	await expect(page.getByText("Theo Bloom")).toBeVisible();
	// A normal click waits until the button is enabled and uncovered. The bare event reaches it at
	// once, even with the list of numbers open.
	await button(page, "Send Text").dispatchEvent("click");
	// There is nothing to wait for when nothing should happen, so a wrongly sent text gets half a
	// second to turn up.
	await page.waitForTimeout(500);
	expect(await loadSentMessages(business, "SentText")).toEqual([]);
	await button(page, "Close").click();
	await button(page, /^Leave|^Discard|^Yes/).click();

	await button(page, /^(Send|Resend)$/).click();
	await button(page, "Send by email").click();
	await page
		.getByText(/^Add CC|CC/)
		.last()
		.click();
	// The same address as the recipient's except for its capitals. The check below expects no
	// copy, so the comparison has to ignore case.
	await page.keyboard.type("Harriet.Bloom@example.com");
	await button(page, "Send Email").click();
	await expect(page.getByText("Invoice sent")).toBeVisible();
	const [email] = await loadSentMessages(business, "SentEmail");
	expect(email).toMatchObject({ recipients: ["harriet.bloom@example.com"], ccEmails: [] });
});

test("a message whose answer got lost is reported as possibly sent, and offline nothing is sent", async ({
	page,
	business,
}) => {
	await openReview(page, business);
	await button(page, "Send by email").click();
	await expect(page.getByText("harriet.bloom@example.com")).toBeVisible();
	await page.getByRole("textbox", { name: "Subject" }).fill("Your lawn");
	await setNetwork(page, false);
	await button(page, "Send Email").click();
	await expect(page.getByText("Network unavailable")).toBeVisible();
	await page
		.getByRole("button", { name: /^(OK|Cancel|Dismiss)$/ })
		.last()
		.click();
	await setNetwork(page, true);

	// Here the message is processed and only the answer is lost, so the app can't tell whether it
	// was sent.
	await business.control("fail", { operation: "SendByEmail", kind: "dropAfter", times: 1 });
	await button(page, "Send Email").click();
	await expect(page.getByText(/The message may have been sent/)).toBeVisible();
	await expect(page.getByRole("textbox", { name: "Subject" })).toHaveValue("Your lawn");
	// One e-mail, from the second attempt. The one made offline must not have been kept and sent
	// once the network returned.
	expect(await loadSentMessages(business, "SentEmail")).toHaveLength(1);
});

test("a text has the current amount after a colleague's change, and the user reads it before it is sent", async ({
	page,
	business,
}) => {
	const invoice = await openReview(page, business);
	const lines = await business.control("records", { type: "InvoiceLineItem" });
	const line = lines.find((one: { invoiceId: string }) => one.invoiceId === invoice.id);
	const setPrice = (unitPrice: number) =>
		business.control("update", { id: line.id, fields: { unitPrice } });
	const changeHint = page.getByText("Something has changed since this was written");

	await button(page, "Send by text").click();
	const text = page.getByTestId("sms-message-input");
	// Waits for the amount to be filled in. A text read earlier would differ from the later one
	// even without a change of price.
	await expect(text).toHaveValue(/\$/);
	const messageBefore = await text.inputValue();
	await setPrice(1234);
	// The first press must not send. It brings in the new amount and shows the hint, and the
	// second press sends exactly the text that was visible in between.
	await button(page, "Send Text").click();
	await expect(changeHint).toBeVisible();
	await expect(text).not.toHaveValue(messageBefore);
	expect(await loadSentMessages(business, "SentText")).toEqual([]);
	const visibleMessage = await text.inputValue();
	await button(page, "Send Text").click();
	await expect(page.getByText("Invoice sent")).toBeVisible();
	expect(await loadSentMessages(business, "SentText")).toEqual([
		expect.objectContaining({ message: visibleMessage }),
	]);

	await button(page, "Resend").click();
	await button(page, "Send by email").click();
	const messageField = page.getByLabel("Message", { exact: true }).last();
	// The prepared message has to arrive first, or it could overwrite what is filled in next.
	await expect(messageField).toHaveValue(/./);
	await messageField.fill("You owe us what we said on the phone.");
	await setPrice(1500);
	await button(page, "Send Email").click();
	await expect(changeHint).toBeVisible();
	// Words the user wrote are kept, unlike the untouched text above. The hint still holds back
	// the first press.
	await expect(messageField).toHaveValue("You owe us what we said on the phone.");
	expect(await loadSentMessages(business, "SentEmail")).toEqual([]);
	await button(page, "Send Email").click();
	await expect(page.getByText("Invoice sent")).toBeVisible();
});

test("closing an edited e-mail asks first, and waits for one that is being sent", async ({
	page,
	business,
}) => {
	await openReview(page, business);
	await button(page, "Send by email").click();
	const messageField = page.getByLabel("Message", { exact: true }).last();
	await expect(messageField).toHaveValue(/./);
	const closeButton = button(page, "Close");
	// Opened and left unchanged, it closes without a question.
	await closeButton.click();
	await expect(messageField).toBeHidden();
	await button(page, "Resend").click();
	await button(page, "Send by email").click();
	await messageField.fill("See you on Monday.");
	await closeButton.click();
	// Cancelling the question returns to the form with the edit intact.
	await page.getByRole("button", { name: "Cancel", exact: true }).click();
	await expect(messageField).toHaveValue("See you on Monday.");

	await business.control("fail", {
		operation: "SendByEmail",
		kind: "userErrors",
		userErrors: [{ path: ["to"], message: "That address is closed" }],
		times: 1,
	});
	// Requests that mention the operation are held for 1.5 seconds and others pass at once, so the
	// press on "Close" falls while the e-mail is on its way.
	await page.route("**/*", async (route) => {
		const isSending = route.request().postData()?.includes("SendByEmail");
		if (isSending) await new Promise((resolve) => setTimeout(resolve, 1500));
		await route.continue();
	});
	await button(page, "Send Email").click();
	await closeButton.click();
	// Had the form closed at once, the refusal and the written message would both be lost.
	await expect(page.getByText("That address is closed")).toBeVisible();
	await expect(messageField).toHaveValue("See you on Monday.");
});

test("a first quote is sent once, though the answer is lost", async ({ page, business }) => {
	const quotes = await business.control("records", { type: "Quote" });
	const draftQuote = quotes.find(
		({ quoteStatus }: { quoteStatus: string }) => quoteStatus === "DRAFT",
	);
	await page.goto("/");
	await openScreen(page, `QuoteView ${draftQuote.id}`);
	await button(page, "Send").click();
	await button(page, "Send by email").click();
	await business.control("fail", { operation: "SendByEmail", kind: "dropAfter", times: 1 });
	await button(page, "Send Email").click();
	await expect(page.getByText("Quote sent")).toBeVisible();
	// The log counts requests, not stored e-mails, so a silent second attempt would show up here.
	expect(await business.control("log", { operation: "SendByEmail" })).toHaveLength(1);
});

test("an e-mail that is sent while it is being rewritten goes out in its new words", async ({
	page,
	business,
}) => {
	await openReview(page, business);
	await button(page, "Send by email").click();
	await page.getByRole("textbox", { name: "Message" }).fill("Your invoice");
	await button(page, "Rewrite").click();
	// Set before the rewrite starts, so that "Send Email" is pressed during the second in which
	// the new words are still missing.
	await business.control("fail", { operation: "AiAssistantTextRevise", kind: "delay", ms: 1000 });
	await button(page, "Cheerful").click();
	await button(page, "Send Email").click();
	// Polled, because sending has to wait for the rewrite first. Had it not waited, the message
	// would be the plain "Your invoice".
	await expect.poll(() => loadSentMessages(business, "SentEmail")).toHaveLength(1);
	const [email] = await loadSentMessages(business, "SentEmail");
	expect(email.message).toBe("Your invoice! Have a great day!");
});
