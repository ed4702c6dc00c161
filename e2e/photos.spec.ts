import type { Page } from "@playwright/test";
import { buttonOrTab, type Row } from "./editForms";
import { type Business, expect, openScreen, test } from "./walk";

/* Tests every place that takes photos, with hasty input on a bad connection: several are chosen at once, drawn on,
  deleted and replaced, and "Save" is pressed too early. Then the record must hold what the form showed, in that
  order, except for reported failures. `PHOTO_RUNS=50 npm run e2e -- photos` does it fifty times in each place. */
const RUNS = Number(process.env.PHOTO_RUNS ?? 2);
const SEED = Number(process.env.PHOTO_SEED ?? 1);

interface Place {
	/** Opens the form, which may hold photos of an earlier run. */
	open: (page: Page, business: Business, run: string) => Promise<unknown>;
	attach: string;
	save: string;
	/** Further steps after "Save" until the record exists, if there are any. */
	send?: (page: Page) => Promise<unknown>;
	/** The names of the record's photos. */
	stored: (business: Business, run: string) => Promise<string[] | undefined>;
	isSingle?: boolean;
	isNewestFirst?: boolean;
	/** Photos are chosen one at a time, though there is room for more. */
	isOneByOne?: boolean;
	/** "Save" is disabled until the uploads are done. */
	isDisabled?: boolean;
	/** Failed uploads have to be removed first. */
	wantsAll?: boolean;
	/** Failed uploads are repeated after the save. */
	sendsAll?: boolean;
	/** The viewer allows drawing on them. */
	isDrawnOn?: boolean;
	/** Failed uploads are reported and removed; a failed drawing's original is back. */
	dropsFailed?: boolean;
	/** A draft survives the end of the app. */
	hasDraft?: boolean;
	/** Photos that aren't uploaded by then survive too. */
	keepsContent?: boolean;
}

const records = (business: Business, type: string): Promise<Row[]> =>
	business.control("records", { type });
const find = async (business: Business, type: string, which: (record: Row) => unknown) =>
	(await records(business, type)).find(which);
const write = (page: Page, name: string | RegExp, text: string) =>
	page.getByRole("textbox", { name }).filter({ visible: true }).last().fill(text);

async function openQuote(page: Page, business: Business) {
	const quote = await find(business, "Quote", ({ quoteNumber }) => quoteNumber === "42");
	await openScreen(page, `QuoteView ${quote.id}`);
}
const quoteFiles = async (business: Business, read: (sections: Row) => string[]) => {
	const { sections } = await find(business, "Quote", ({ quoteNumber }) => quoteNumber === "42");
	const uploads = [
		...(await records(business, "DirectUpload")),
		...(await records(business, "FileAttachment")),
	];
	return read(sections ?? {}).map((id) => {
		const file = uploads.find((one) => one.id === id);
		return file?.name ?? file?.fileName ?? id;
	});
};

const places: Record<string, Place> = {
	"a note": {
		async open(page, business, run) {
			const client = await find(business, "Client", ({ lastName }) => lastName === "Bloom");
			await openScreen(page, `ClientView ${client.id}`);
			await buttonOrTab(page, "Notes").click();
			await buttonOrTab(page, "Add Note").click();
			await write(page, "Write a note to your team", run);
		},
		attach: "Attach files",
		save: "Save",
		stored: async (business, run) =>
			(await find(business, "ClientNote", ({ message }) => message === run))?.fileAttachments
				?.map(({ fileName }: Row) => fileName)
				.reverse(),
		isNewestFirst: true,
		isDrawnOn: true,
		sendsAll: true,
		hasDraft: true,
	},
	"a request": {
		async open(page, _business, run) {
			await openScreen(page, "RequestCreate");
			await expect(page.getByLabel("Request title")).toBeVisible();
			if (await buttonOrTab(page, "Client").isVisible()) {
				await buttonOrTab(page, "Client").click();
				await page.getByText("Hassan Yusuf").filter({ visible: true }).last().click();
			}
			await page.getByLabel("Request title").fill(run);
		},
		attach: "Attach files",
		save: "Save Request",
		async stored(business, run) {
			const request = await find(business, "Request", ({ title }) => title === run);
			const items = request?.requestDetails.form.sections[0].items;
			return items
				?.find(({ attachments }: Row) => attachments)
				?.attachments.nodes.map(({ file }: Row) => file.fileName);
		},
		wantsAll: true,
	},
	"a job form": {
		async open(page, business) {
			const job = await find(business, "Job", ({ formIds }) => formIds?.length === 1);
			const visit = await find(
				business,
				"Visit",
				({ jobId, isComplete }) => jobId === job.id && !isComplete,
			);
			await openScreen(page, `VisitView ${visit.id}`);
			await buttonOrTab(page, /^Site safety checklist/).click();
			await expect(page.getByText("Before you start")).toBeVisible();
		},
		attach: "Attach files",
		save: "Save Progress",
		stored: async (business) =>
			(await records(business, "Submission"))[0]?.form.sections
				.flatMap(({ items }: Row) => items)
				.find(({ key }: Row) => key === "photos")
				?.attachments?.nodes.map(({ file }: Row) => file.fileName) ?? [],
		keepsContent: true,
		wantsAll: true,
		hasDraft: true,
	},
	"a line of a quote": {
		async open(page, business) {
			await openQuote(page, business);
			await page.getByText("Garden bed maintenance").filter({ visible: true }).last().click();
		},
		attach: "Add image",
		save: "Save",
		stored: async (business) => {
			const quote = await find(business, "Quote", ({ quoteNumber }) => quoteNumber === "42");
			const line = await find(
				business,
				"QuoteLineItem",
				({ name, quoteId }) => name === "Garden bed maintenance" && quoteId === quote.id,
			);
			return line.image ? [line.image.fileName] : [];
		},
		isSingle: true,
		isDrawnOn: true,
	},
	"a quote's introduction": {
		async open(page, business, run) {
			await openQuote(page, business);
			await buttonOrTab(page, "Introduction").click();
			await write(page, "Title", run);
		},
		attach: "Add Image",
		save: "Save",
		stored: (business) =>
			quoteFiles(business, ({ introduction }) => [introduction?.imageSignedId].filter((id) => id)),
		isSingle: true,
		isDrawnOn: true,
		dropsFailed: true,
	},
	"a quote's images": {
		async open(page, business) {
			await openQuote(page, business);
			await buttonOrTab(page, "Images").click();
		},
		attach: "Attach files",
		save: "Save",
		stored: (business) => quoteFiles(business, ({ images }) => images?.imageIds ?? []),
		isDrawnOn: true,
	},
	"an e-mail": {
		async open(page, business) {
			const client = await find(business, "Client", ({ lastName }) => lastName === "Bloom");
			const invoice = await find(business, "Invoice", ({ clientId }) => clientId === client.id);
			await openScreen(page, `InvoiceView ${invoice.id}`);
			await buttonOrTab(page, /^(Send|Resend)$/).click();
			await buttonOrTab(page, "Send by email").click();
			await buttonOrTab(page, "Attachments").click();
			await expect(page.getByText("Client attachment")).toBeVisible();
		},
		attach: "Attach files",
		save: "Save",
		async send(page) {
			await buttonOrTab(page, "Send Email").click();
			await expect(page.getByText("Invoice sent")).toBeVisible();
		},
		stored: async (business) =>
			((await records(business, "SentEmail")).at(-1)?.files ?? []).map(
				({ fileName }: Row) => fileName,
			),
		isOneByOne: true,
		isDrawnOn: true,
		dropsFailed: true,
	},
	"a text message": {
		async open(page, business, run) {
			const flags = { comms_image_support_in_message_center: "on" };
			await business.control("set", { flags });
			const [conversation] = await records(business, "Conversation");
			await page.reload();
			await openScreen(page, `SmsConversation ${conversation.id}`);
			await page
				.getByPlaceholder(/message/i)
				.filter({ visible: true })
				.last()
				.fill(run);
		},
		attach: "Add images",
		save: "Send a message button",
		stored: async (business, run) =>
			// The client gets them in the order in which they were chosen.
			(await find(business, "TextMessage", ({ content }) => content === run))?.files
				.map((key: string) => decodeURIComponent(key).replace(/^.*?[0-9a-f]{12}-/, ""))
				.reverse(),
		isNewestFirst: true,
		isDisabled: true,
	},
	"an expense": {
		async open(page, _business, run) {
			await openScreen(page, "ExpenseCreate");
			await write(page, "Title", run);
		},
		attach: "Attach receipt",
		save: "Save",
		stored: async (business, run) => {
			const expense = await find(business, "Expense", ({ title }) => title === run);
			return expense && (expense.receipt ? [expense.receipt.fileName] : []);
		},
		isSingle: true,
		hasDraft: true,
	},
};

/** Pseudorandom numbers: the same for the same seed. */
function dice(seed: number) {
	let state = seed * 2_654_435_761;
	return (sides: number) => {
		state = (Math.imul(state ^ (state >>> 15), 2_246_822_519) + 1_013_904_223) | 0;
		return (state >>> 8) % sides;
	};
}

const UPLOADS = ["POST /uploads/:business", "PUT /uploads/:business/:key"];
const DRAWN = /^photo_\d+\.\w+$/;
const LOST = /couldn't be uploaded|could not be attached/i;
const BUSY = "Upload in progress";
const FAILED = "Failed upload";

/** By their labels for screen readers. */
const tiles = (page: Page) =>
	page
		.getByRole("button", { name: /\.(jpe?g|png)$|^(Upload in progress|Failed upload)$/ })
		.filter({ visible: true });
const shown = (page: Page): Promise<string[]> =>
	tiles(page).evaluateAll((all) => all.map((one) => one.getAttribute("aria-label") ?? ""));

async function choose(page: Page, place: Place, names: string[], isLarge: boolean) {
	const buffer = await page.evaluate(
		async ([text, size]) => {
			const canvas = new OffscreenCanvas(4 * size, 3 * size);
			const pen = canvas.getContext("2d") as OffscreenCanvasRenderingContext2D;
			pen.fillText(text, 20, 100);
			const file = await canvas.convertToBlob({ type: "image/jpeg" });
			return [...new Uint8Array(await file.arrayBuffer())];
		},
		[names.join(), isLarge ? 1000 : 100] as const,
	);
	await buttonOrTab(page, place.attach).click();
	const chooser = page.waitForEvent("filechooser");
	await page
		.getByRole("button", { name: /^Choose photos/ })
		.last()
		.click();
	await (await chooser).setFiles(
		names.map((name) => ({ name, mimeType: "image/jpeg", buffer: Buffer.from(buffer) })),
	);
}

async function draw(page: Page, at: number) {
	await tiles(page).nth(at).click();
	const viewer = page.getByRole("dialog", { name: "Pictures" });
	await viewer.getByRole("button", { name: "Annotate image" }).click();
	await page.getByTestId("annotation-area").click();
	await viewer.getByRole("button", { name: "Done" }).click();
	await expect(viewer.getByRole("button", { name: "Annotate image" })).toBeVisible();
	await viewer.getByRole("button", { name: "Close" }).click();
	await expect(viewer).toHaveCount(0);
}

/**
 * Removes a file: in the viewer, or through the question that a tap on an unfinished upload opens. Returns true if
 * only a drawing was removed, so that its original is back.
 */
async function remove(page: Page, place: Place, at: number): Promise<boolean> {
	if (place.attach === "Attach receipt") {
		await buttonOrTab(page, "Remove receipt").click();
		await page.getByRole("alertdialog").getByRole("button", { name: "Remove" }).click();
		return false;
	}
	const viewer = page.getByRole("dialog", { name: "Pictures" });
	const question = page
		.getByRole("alertdialog")
		.getByRole("button", { name: /^(Stop|Remove)/ })
		.or(page.getByRole("button", { name: "Remove image", exact: true }));
	const before = (await shown(page)).join();
	await tiles(page).nth(at).click();
	await expect
		.poll(
			async () =>
				(await viewer.count()) + (await question.count()) > 0 ||
				(await shown(page)).join() !== before,
		)
		.toBe(true);
	if (await question.count()) {
		await question.click();
		return true;
	}
	if (!(await viewer.count())) return true;
	await viewer.getByRole("button", { name: "Delete" }).click();
	await page.getByRole("alertdialog").getByRole("button", { name: "Delete" }).click();
	await expect(page.getByRole("alertdialog")).toHaveCount(0);
	if (await viewer.count()) await viewer.getByRole("button", { name: "Close" }).click();
	await expect(viewer).toHaveCount(0);
	return false;
}

/** A file that must be there: its name, and its original if it was drawn on. */
interface Held {
	name: string;
	before?: Held;
}
const isNamed = (label: string, { name }: Held) =>
	name === "drawn on" ? DRAWN.test(label) : label === name;
/** Whether the tile shows the file, or says that it has failed. */
const fits = (label: string | undefined, held: Held): boolean =>
	label !== undefined && (label === FAILED || label === BUSY || isNamed(label, held));

/** The expected files that the tiles still show; missing ones must have been reported. */
function follow(labels: string[], held: Held[], mayMiss = false): Held[] {
	if (!mayMiss) {
		expect(labels, `shows ${held.map(({ name }) => name)}`).toHaveLength(held.length);
		for (const [at, one] of held.entries())
			expect(fits(labels[at], one), `${labels[at]} for ${one.name}`).toBe(true);
		return held;
	}
	const left = [...labels];
	const rest = held.flatMap((one) => {
		for (let file: Held | undefined = one; file; file = file.before)
			if (fits(left[0], file)) {
				left.shift();
				return [file];
			}
		return [];
	});
	expect(left, `${labels} for ${held.map(({ name }) => name)}`).toEqual([]);
	return rest;
}

/** For a failed drawing, its original is saved. */
const expected = (labels: string[], held: Held[]): string[] =>
	held.flatMap((one, at) => {
		if (labels[at] !== FAILED) return [labels[at] ?? ""];
		return one.before ? expected([one.before.name], [one.before]) : [];
	});
const generic = (names: string[] | undefined) =>
	names?.map((name) => (DRAWN.test(name) ? "drawn on" : name));

test.use({ actionTimeout: 20_000 });
for (const [where, place] of Object.entries(places)) {
	test(`${where} holds the photos that its form showed, even on a bad connection`, async ({
		page,
		business,
	}) => {
		test.setTimeout(60_000 + RUNS * 60_000);
		await page.goto("/");
		for (let run = SEED; run < SEED + RUNS; run++) {
			const roll = dice(run * 100 + where.length);
			const title = `Run ${run}`;
			const story: string[] = [title];
			const settle = () =>
				expect
					.poll(async () => (await shown(page)).includes(BUSY), { timeout: 30_000 })
					.toBe(false);
			/** Checks that files which have disappeared were reported. */
			const hearOfLosses = async (held: Held[]) => {
				await settle();
				const names = follow(await shown(page), held, true);
				if (names.some((one, at) => one !== held[at]) || names.length < held.length) {
					story.push("heard of a failure");
					await expect(page.getByText(LOST).filter({ visible: true }).first()).toBeVisible();
				}
			};
			/** Presses "Save" once. Until the form is saved, it has to say what it waits for. */
			const saveEarly = async () => {
				const save = buttonOrTab(page, place.save);
				const told = page
					.getByText(/upload.*in progress|must be completed|still uploading/i)
					.filter({ visible: true });
				await save.click();
				await expect
					.poll(async () => (await told.count()) > 0 || (await save.count()) === 0)
					.toBe(true);
				if ((await save.count()) > 0) story.push("was told to wait");
				// The press isn't forgotten.
				await expect(save).toHaveCount(0, { timeout: 30_000 });
				story.push("saved early");
			};
			const compare = async (wanted: string[]) => {
				await place.send?.(page);
				await expect
					.poll(async () => generic(await place.stored(business, title)), {
						message: story.join("; "),
						timeout: 30_000,
					})
					.toEqual(generic(wanted));
			};

			await place.open(page, business, title);
			await expect(buttonOrTab(page, place.save)).toBeVisible();
			// Waits for the photos of the last run, which the form gets from the screen below.
			const before = (!place.send && (await place.stored(business, title))) || [];
			await expect.poll(() => shown(page)).toHaveLength(before.length);
			let held: Held[] = (await shown(page)).map((name) => ({ name }));
			let number = 0;
			const steps = 2 + roll(4);
			let isSaved = false;
			for (let step = 0; step < steps && !isSaved; step++) {
				if (place.hasDraft && held.length && roll(5) === 0) {
					// The draft is stored a moment after the last change.
					await page.waitForTimeout(1000);
					story.push(`the app ended at ${await shown(page)}`);
					await page.reload();
					await place.open(page, business, title);
					await expect(buttonOrTab(page, place.save)).toBeVisible();
					await settle();
					const left = follow(await shown(page), held, true);
					if (left.length < held.length) {
						expect(place.keepsContent, story.join("; ")).toBeFalsy();
						await expect(page.getByText(/^\d+ files? (is|are) gone/)).toBeVisible();
					}
					held = left;
				}
				await business.control("heal");
				const labels = await shown(page);
				held = follow(labels, held, place.dropsFailed);
				const what = held.length ? roll(7) : 0;
				const at = held.length ? roll(held.length) : 0;
				const one = held[at];
				const isEarly = !place.isDisabled && roll(3) === 0;
				// A file that disappears while another is being removed would be taken for that one.
				const isCalm = isEarly || (place.dropsFailed && (what === 3 || what === 4));
				let isRefused = false;
				for (const operation of UPLOADS) {
					const fault = [
						{ kind: "delay", ms: 200 + 300 * roll(5) },
						{ kind: "delay", ms: 400 },
						{ kind: "dropBefore", times: 1 },
						{ kind: "status", status: 503, times: 1 },
						{ kind: "status", status: 403, times: 1 },
					][roll(isCalm ? 2 : 5)];
					await business.control("fail", { operation, ...fault });
					isRefused ||= fault?.status === 403;
				}
				if (what >= 5 && place.isDrawnOn && one && isNamed(labels[at] ?? "", one)) {
					story.push(`drew on ${one.name}`);
					await draw(page, at);
					held[at] = { name: "drawn on", before: one };
					if (place.dropsFailed && isRefused) await hearOfLosses(held);
				} else if ((what === 3 || what === 4) && one) {
					story.push(`removed ${one.name}`);
					const isBack = (await remove(page, place, at)) && one.before;
					held.splice(at, 1, ...(isBack ? [isBack] : []));
				} else if (held.length < (place.isSingle ? 1 : 5)) {
					const count =
						place.isSingle || place.isOneByOne ? 1 : 1 + roll(Math.min(3, 5 - held.length));
					const names = Array.from({ length: count }, () => `p${run}-${++number}.jpg`);
					story.push(`chose ${names}`);
					await choose(page, place, names, isEarly);
					const chosen = names.map((name) => ({ name }));
					held = place.isNewestFirst ? [...chosen.reverse(), ...held] : [...held, ...chosen];
					isSaved = isEarly && !labels.includes(FAILED);
					if (isSaved) await saveEarly();
					if (isSaved) break;
					if (place.dropsFailed && isRefused) {
						await page.waitForTimeout(1500);
						await hearOfLosses(held);
					} else await expect(tiles(page)).toHaveCount(held.length);
				}
			}
			if (isSaved) {
				await compare(held.map(({ name }) => name));
				continue;
			}
			await settle();
			let labels = await shown(page);
			held = follow(labels, held, place.dropsFailed);
			while (place.wantsAll && labels.includes(FAILED)) {
				const at = labels.indexOf(FAILED);
				story.push(`gave up ${held[at]?.name}`);
				await remove(page, place, at);
				held.splice(at, 1);
				await expect(tiles(page)).toHaveCount(held.length);
				labels = await shown(page);
			}
			const wanted = place.sendsAll ? held.map(({ name }) => name) : expected(labels, held);
			story.push(`saw ${labels}`);
			await buttonOrTab(page, place.save).click();
			await compare(wanted);
		}
	});
}

test("a photo that gets no connection waits, and goes with the e-mail that was saved meanwhile", async ({
	page,
	business,
}) => {
	const place = places["an e-mail"] as Place;
	await page.goto("/");
	await place.open(page, business, "");
	for (const operation of UPLOADS)
		await business.control("fail", { operation, kind: "dropBefore" });
	await choose(page, place, ["Gate.jpg"], false);
	await expect(page.getByText(/^Your files wait for a connection/)).toBeVisible({
		timeout: 30_000,
	});
	await buttonOrTab(page, BUSY).click();
	await page.getByRole("alertdialog").getByRole("button", { name: "Keep uploading" }).click();
	await buttonOrTab(page, place.save).click();
	await expect(page.getByText("File upload in progress")).toBeVisible();
	await business.control("heal");
	await expect(buttonOrTab(page, place.save)).toHaveCount(0, { timeout: 45_000 });
	await place.send?.(page);
	await expect.poll(() => place.stored(business, "")).toEqual(["Gate.jpg"]);
});

test("two lines of a new quote keep their own photos, though one was replaced, one drawn on, and the app ended", async ({
	page,
	business,
}) => {
	await page.goto("/");
	await openScreen(page, "QuoteCreate");
	await page.getByLabel("First name").fill("Nora");
	await page.getByLabel("Property address").fill("12 Elm Way");
	await page.getByLabel("Job title").fill("Hedges");
	await buttonOrTab(page, "Line items").click();
	await page.getByText("Lawn mowing").click();
	await page.getByText("Core aeration").click();
	await buttonOrTab(page, "Add to Quote").click();

	const line = places["a line of a quote"] as Place;
	const operation = "POST /uploads/:business";
	await business.control("fail", { operation, kind: "delay", ms: 4000, times: 1 });
	await page.getByText("Lawn mowing").filter({ visible: true }).click();
	await choose(page, line, ["Neighbour.jpg"], false);
	await buttonOrTab(page, "Save").click();
	await expect(page.getByText("File upload in progress")).toBeVisible();
	await buttonOrTab(page, "Upload in progress").click();
	await page.getByRole("alertdialog").getByRole("button", { name: "Stop" }).click();
	await choose(page, line, ["Lawn.jpg"], false);
	await expect(buttonOrTab(page, "Lawn.jpg")).toBeVisible();
	// By now the first one would be uploaded.
	await page.waitForTimeout(4500);
	await expect(buttonOrTab(page, "Lawn.jpg")).toBeVisible();
	await buttonOrTab(page, "Save").click();

	await page.getByText("Core aeration").filter({ visible: true }).click();
	await choose(page, line, ["Soil.jpg"], false);
	await expect(buttonOrTab(page, "Soil.jpg")).toBeVisible();
	await business.control("fail", { operation, kind: "status", status: 403, times: 1 });
	await draw(page, 0);
	await expect(buttonOrTab(page, "Failed upload")).toBeVisible();
	await buttonOrTab(page, "Save").click();
	await expect(buttonOrTab(page, "Line items")).toBeVisible();
	// The draft is stored a moment after the last change.
	await page.waitForTimeout(1000);

	await page.reload();
	await openScreen(page, "QuoteCreate");
	await expect(page.getByLabel("First name")).toHaveValue("Nora");
	await page.getByText("Core aeration").filter({ visible: true }).click();
	await expect(buttonOrTab(page, "Soil.jpg").locator("img").first()).toBeVisible();
	await buttonOrTab(page, "Save").click();
	await buttonOrTab(page, "Save").click();
	await expect(page.getByText(/^Quote #\d+ for Nora/)).toBeVisible();
	const quote = (await business.control("records", { type: "Quote" })).at(-1);
	const lines = await business.control("records", { type: "QuoteLineItem" });
	expect(
		lines
			.filter(({ quoteId }: { quoteId: string }) => quoteId === quote.id)
			.map(({ image }: { image?: { fileName: string } }) => image?.fileName),
	).toEqual(["Lawn.jpg", "Soil.jpg"]);
});
