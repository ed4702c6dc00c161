/*
 * Describes the places in the app that take photos, so that one test procedure can serve them all.
 * `PhotoRun` opens a form with `open`, presses the named buttons, calls `finish` if there is one,
 * and compares the names from `loadStoredNames` with those it expects. The flags decide which
 * steps it takes and what it expects after them, so a wrong flag makes it check for the wrong
 * result. The stored names have to come in the order of the form's tiles.
 */
import type { Page } from "@playwright/test";
import { buttonOrTab, type Row } from "./editForms";
import { type Business, expect, openScreen } from "./walk";

/* The forms that take photos. */

export interface PhotoForm {
	/** Opens the form, which may hold photos of an earlier run. `runTitle` tells the runs' records apart. */
	open: (page: Page, business: Business, runTitle: string) => Promise<unknown>;
	attachButton: string;
	/** Removes the only photo. Others are removed in the viewer. */
	removeButton?: string;
	/**
	 * `PhotoRun` takes the form as open once this button is visible, and as saved early once it is
	 * gone.
	 */
	saveButton: string;
	/** Further steps after the save until the record exists, if there are any. */
	finish?: (page: Page) => Promise<unknown>;
	/** The names of the record's photos. */
	loadStoredNames: (business: Business, runTitle: string) => Promise<string[] | undefined>;
	/**
	 * One photo is attached at a time, and none while the form holds one.
	 */
	holdsOnePhoto?: boolean;
	/**
	 * New photos go before the older ones: if p1-1 and p1-2 are chosen together, p1-2 comes first.
	 */
	isNewestFirst?: boolean;
	/** Photos are chosen one at a time, though there is room for more. */
	takesOneAtATime?: boolean;
	/** The save button is disabled until the uploads are done. */
	blocksSaveWhileUploading?: boolean;
	/** Failed uploads have to be removed before the save. */
	needsFailuresRemoved?: boolean;
	/**
	 * Photos whose upload failed are expected in the record too, because the app tries them again
	 * after the save.
	 */
	repeatsUploadsAfterSave?: boolean;
	/** The viewer allows drawing on the photos. */
	allowsDrawing?: boolean;
	/** Failed uploads are reported and removed; a failed drawing's original is back. */
	dropsFailedUploads?: boolean;
	/** A draft survives the end of the app. */
	hasDraft?: boolean;
	/** Photos that aren't uploaded when the app ends survive too. */
	draftKeepsUnfinishedUploads?: boolean;
}

const loadRecords = (business: Business, type: string): Promise<Row[]> =>
	business.control("records", { type });
/**
 * Gives the first match, or undefined. Callers that read a field without `?.` fail at once if the
 * record is missing.
 */
const findRecord = async (business: Business, type: string, isMeant: (record: Row) => unknown) =>
	(await loadRecords(business, type)).find(isMeant);
/**
 * Takes the last visible match, so that a field of the same name earlier in the document doesn't
 * get the text.
 */
const fillIn = (page: Page, name: string | RegExp, text: string) =>
	page.getByRole("textbox", { name }).filter({ visible: true }).last().fill(text);

async function openQuote(page: Page, business: Business) {
	const quote = await findRecord(business, "Quote", ({ quoteNumber }) => quoteNumber === "42");
	await openScreen(page, `QuoteView ${quote.id}`);
}
const loadQuoteFileNames = async (business: Business, getFileIds: (sections: Row) => string[]) => {
	const { sections } = await findRecord(
		business,
		"Quote",
		({ quoteNumber }) => quoteNumber === "42",
	);
	// An id in a quote's sections may belong to either type of record, so both are searched.
	const uploads = [
		...(await loadRecords(business, "DirectUpload")),
		...(await loadRecords(business, "FileAttachment")),
	];
	return getFileIds(sections ?? {}).map((id) => {
		const file = uploads.find((one) => one.id === id);
		// An id without a file stands for itself, so it shows up in the comparison instead of
		// vanishing from the list.
		return file?.name ?? file?.fileName ?? id;
	});
};

/** By where the photos go. */
export const photoForms: Record<string, PhotoForm> = {
	"a note": {
		async open(page, business, runTitle) {
			const client = await findRecord(business, "Client", ({ lastName }) => lastName === "Bloom");
			await openScreen(page, `ClientView ${client.id}`);
			await buttonOrTab(page, "Notes").click();
			await buttonOrTab(page, "Add Note").click();
			await fillIn(page, "Write a note to your team", runTitle);
		},
		attachButton: "Attach files",
		saveButton: "Save",
		// The note lists its files in the opposite order to the tiles, hence the reversal. The
		// result is undefined until a note with this message exists.
		loadStoredNames: async (business, runTitle) =>
			(
				await findRecord(business, "ClientNote", ({ message }) => message === runTitle)
			)?.fileAttachments
				?.map(({ fileName }: Row) => fileName)
				.reverse(),
		isNewestFirst: true,
		allowsDrawing: true,
		repeatsUploadsAfterSave: true,
		hasDraft: true,
	},
	"a request": {
		async open(page, _business, runTitle) {
			await openScreen(page, "RequestCreate");
			// `isVisible` below answers at once without waiting, so the form has to be there
			// first.
			await expect(page.getByLabel("Request title")).toBeVisible();
			if (await buttonOrTab(page, "Client").isVisible()) {
				await buttonOrTab(page, "Client").click();
				await page.getByText("Hassan Yusuf").filter({ visible: true }).last().click();
			}
			await page.getByLabel("Request title").fill(runTitle);
		},
		attachButton: "Attach files",
		saveButton: "Save Request",
		async loadStoredNames(business, runTitle) {
			const request = await findRecord(business, "Request", ({ title }) => title === runTitle);
			// Photos are looked up in the form's first section, in the first item that has
			// attachments.
			const items = request?.requestDetails.form.sections[0].items;
			return items
				?.find(({ attachments }: Row) => attachments)
				?.attachments.nodes.map(({ file }: Row) => file.fileName);
		},
		needsFailuresRemoved: true,
	},
	"a job form": {
		// The run's title isn't used: the runs open the same checklist, which may therefore hold
		// photos already.
		async open(page, business) {
			const job = await findRecord(business, "Job", ({ formIds }) => formIds?.length === 1);
			const visit = await findRecord(
				business,
				"Visit",
				({ jobId, isComplete }) => jobId === job.id && !isComplete,
			);
			await openScreen(page, `VisitView ${visit.id}`);
			await buttonOrTab(page, /^Site safety checklist/).click();
			await expect(page.getByText("Before you start")).toBeVisible();
		},
		attachButton: "Attach files",
		saveButton: "Save Progress",
		// Reads the first submission. If it doesn't exist yet, or has no photos, the list is
		// empty.
		loadStoredNames: async (business) =>
			(await loadRecords(business, "Submission"))[0]?.form.sections
				.flatMap(({ items }: Row) => items)
				.find(({ key }: Row) => key === "photos")
				?.attachments?.nodes.map(({ file }: Row) => file.fileName) ?? [],
		draftKeepsUnfinishedUploads: true,
		needsFailuresRemoved: true,
		hasDraft: true,
	},
	"a line of a quote": {
		async open(page, business) {
			await openQuote(page, business);
			await page.getByText("Garden bed maintenance").filter({ visible: true }).last().click();
		},
		attachButton: "Add image",
		saveButton: "Save",
		loadStoredNames: async (business) => {
			const quote = await findRecord(business, "Quote", ({ quoteNumber }) => quoteNumber === "42");
			// Another quote may have a line of the same name, so the quote's id is compared too.
			const line = await findRecord(
				business,
				"QuoteLineItem",
				({ name, quoteId }) => name === "Garden bed maintenance" && quoteId === quote.id,
			);
			return line.image ? [line.image.fileName] : [];
		},
		holdsOnePhoto: true,
		allowsDrawing: true,
	},
	"a quote's introduction": {
		async open(page, business, runTitle) {
			await openQuote(page, business);
			await buttonOrTab(page, "Introduction").click();
			await fillIn(page, "Title", runTitle);
		},
		attachButton: "Add Image",
		saveButton: "Save",
		// Without an image, the id is filtered out and the list is empty.
		loadStoredNames: (business) =>
			loadQuoteFileNames(business, ({ introduction }) =>
				[introduction?.imageSignedId].filter((id) => id),
			),
		holdsOnePhoto: true,
		allowsDrawing: true,
		dropsFailedUploads: true,
	},
	"a quote's images": {
		async open(page, business) {
			await openQuote(page, business);
			await buttonOrTab(page, "Images").click();
		},
		attachButton: "Attach files",
		saveButton: "Save",
		loadStoredNames: (business) =>
			loadQuoteFileNames(business, ({ images }) => images?.imageIds ?? []),
		allowsDrawing: true,
	},
	"an e-mail": {
		async open(page, business) {
			const client = await findRecord(business, "Client", ({ lastName }) => lastName === "Bloom");
			const invoice = await findRecord(
				business,
				"Invoice",
				({ clientId }) => clientId === client.id,
			);
			await openScreen(page, `InvoiceView ${invoice.id}`);
			// The button has one of two names. The anchors keep the pattern from matching longer
			// names such as "Send by email".
			await buttonOrTab(page, /^(Send|Resend)$/).click();
			await buttonOrTab(page, "Send by email").click();
			await buttonOrTab(page, "Attachments").click();
			await expect(page.getByText("Client attachment")).toBeVisible();
		},
		attachButton: "Attach files",
		saveButton: "Save",
		// The save keeps the attachments for the e-mail. The SentEmail record that is read below
		// needs the sending as well.
		async finish(page) {
			await buttonOrTab(page, "Send Email").click();
			await expect(page.getByText("Invoice sent")).toBeVisible();
		},
		// The run's title isn't in the e-mail, so the last one sent is taken.
		loadStoredNames: async (business) =>
			((await loadRecords(business, "SentEmail")).at(-1)?.files ?? []).map(
				({ fileName }: Row) => fileName,
			),
		takesOneAtATime: true,
		allowsDrawing: true,
		dropsFailedUploads: true,
	},
	"a text message": {
		async open(page, business, runTitle) {
			const flags = { comms_image_support_in_message_center: "on" };
			await business.control("set", { flags });
			const [conversation] = await loadRecords(business, "Conversation");
			// The flag is set before this reload, so that the app starts with it.
			await page.reload();
			await openScreen(page, `SmsConversation ${conversation.id}`);
			await page
				.getByPlaceholder(/message/i)
				.filter({ visible: true })
				.last()
				.fill(runTitle);
		},
		attachButton: "Add images",
		saveButton: "Send a message button",
		// A file is given by its encoded key. "a%2F0123456789ab-p1-2.jpg" is decoded to
		// "a/0123456789ab-p1-2.jpg", and cutting up to the hyphen after the twelve hexadecimal
		// digits leaves "p1-2.jpg".
		loadStoredNames: async (business, runTitle) =>
			// The client gets them in the order in which they were chosen.
			(await findRecord(business, "TextMessage", ({ content }) => content === runTitle))?.files
				.map((key: string) => decodeURIComponent(key).replace(/^.*?[0-9a-f]{12}-/, ""))
				.reverse(),
		isNewestFirst: true,
		blocksSaveWhileUploading: true,
	},
	"an expense": {
		async open(page, _business, runTitle) {
			await openScreen(page, "ExpenseCreate");
			await fillIn(page, "Title", runTitle);
		},
		attachButton: "Attach receipt",
		removeButton: "Remove receipt",
		saveButton: "Save",
		// Undefined means that the expense isn't stored yet, an empty list that it is stored
		// without a receipt.
		loadStoredNames: async (business, runTitle) => {
			const expense = await findRecord(business, "Expense", ({ title }) => title === runTitle);
			return expense && (expense.receipt ? [expense.receipt.fileName] : []);
		},
		holdsOnePhoto: true,
		hasDraft: true,
	},
};
