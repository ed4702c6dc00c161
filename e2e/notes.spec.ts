/*
 * Checks that notes and their pictures survive lost connections, refused requests and the end of
 * the app. Each test works through the screen as a worker would and then compares it with the
 * records that the service holds, which savedNotes finds by their exact text. Faults are switched
 * on with the business's "fail" control and, unless they are limited by "times", last until
 * "heal". The end of the app is played by closing the page and opening a new one in the same
 * browser context, which keeps the stored data. Since saving goes on in the background, most
 * results are polled for rather than read once.
 */
import type { Page } from "@playwright/test";
import { chooseFiles } from "./chooseFiles";
import { setNetwork } from "./phone";
import { type Business, expect, openScreen, test } from "./walk";

interface Note {
	message: string;
	fileAttachments: { url: string; fileName: string; contentType: string }[];
}

const visible = { visible: true };
const pressSave = (page: Page) => page.getByRole("button", { name: "Save", exact: true }).click();
const runningUploads = (page: Page) => page.getByRole("button", { name: "Upload in progress" });
const messageField = (page: Page) =>
	page.getByRole("textbox", { name: "Write a note to your team" });

/**
 * Loads the app anew and opens the notes of one client, found by last name or by company name. The
 * name has to match exactly; without a match, taking the id from undefined throws.
 */
async function openNotes(page: Page, business: Business, lastName: string) {
	await page.goto("/");
	const clients = await business.control("records", { type: "Client" });
	const { id } = clients.find((client: { lastName: string; companyName: string | null }) =>
		[client.lastName, client.companyName].includes(lastName),
	);
	await openScreen(page, `ClientView ${id}`);
	// Screens below the current one may still be in the page, so the last visible tab is the one
	// to press.
	await page.getByRole("tab", { name: "Notes" }).filter(visible).last().click();
}

/**
 * Reads from the service and not from the screen, so a note that is still waiting on the phone is
 * not among the results.
 */
const savedNotes = (business: Business, text: string): Promise<Note[]> =>
	business
		.control("records", { type: "ClientNote" })
		.then((notes: Note[]) => notes.filter((note) => note.message === text));

/** Pictures with a number on them. */
const paint = (page: Page, count: number, width: number, height: number) =>
	page
		.evaluate(
			async ([count, width, height]) => {
				// Runs inside the browser, where it can use a canvas, and therefore can't reach
				// anything in the test except the arguments passed in.
				const paint = async (number: number) => {
					const canvas = new OffscreenCanvas(width, height);
					const pen = canvas.getContext("2d") as OffscreenCanvasRenderingContext2D;
					// The hue turns by 67 degrees for each picture, so that neighbours differ
					// clearly: 67 for the first, 134 for the second.
					pen.fillStyle = `hsl(${number * 67} 70% 45%)`;
					pen.fillRect(0, 0, width, height);
					pen.fillStyle = "white";
					pen.font = `${height / 2}px sans-serif`;
					pen.fillText(String(number), width / 4, height * 0.7);
					const file = await canvas.convertToBlob({ type: "image/jpeg" });
					const bytes = new Uint8Array(await file.arrayBuffer());
					// Each byte becomes one character with a code from 0 to 255, so the picture
					// can leave the browser as a plain string. Reading it back as latin1 restores
					// the same bytes; UTF-8 would turn those above 127 into two.
					return Array.from(bytes, (byte) => String.fromCharCode(byte)).join("");
				};
				return Promise.all(Array.from({ length: count }, (_, at) => paint(at + 1)));
			},
			[count, width, height] as const,
		)
		.then((pictures) =>
			pictures.map((content, at) => ({
				name: `Lawn ${at + 1}.jpg`,
				mimeType: "image/jpeg",
				buffer: Buffer.from(content, "latin1"),
			})),
		);

type Files = Awaited<ReturnType<typeof paint>>;

async function attachFiles(page: Page, source: string, files: Files) {
	await page.getByRole("button", { name: "Attach files" }).click();
	await chooseFiles(page.getByRole("button", { name: source }), files);
}

/**
 * Leaves the camera open, so the caller has to press "Done" or leave it in another way. Waiting
 * for the counter after each picture keeps the next press from coming before the last one has
 * counted.
 */
async function takePhotos(page: Page, count: number) {
	await page.getByRole("button", { name: "Attach files" }).click();
	await page.getByRole("button", { name: "Take a photo" }).click();
	for (let taken = 1; taken <= count; taken++) {
		await page.getByRole("button", { name: "Take photo" }).click();
		await expect(page.getByText(`${taken}/50`)).toBeVisible();
	}
}

test("two photos of one camera session go with a note", async ({ page, business }) => {
	await openNotes(page, business, "Bloom");
	await page.getByRole("button", { name: "Add Note" }).click();
	await messageField(page).fill("The gate sticks");
	await takePhotos(page, 2);

	// Leaving the camera with pictures in it has to ask first, and after "Cancel" both pictures
	// must still be there.
	await page.getByRole("button", { name: "Brisko Cam Exit" }).click();
	await expect(page.getByText("Your progress will be lost")).toBeVisible();
	await page.getByRole("button", { name: "Cancel" }).click();
	await page.getByRole("button", { name: "Done" }).click();
	await expect(page.getByRole("button", { name: /^photo_/ })).toHaveCount(2);
	await pressSave(page);

	const pictures = page.getByRole("button", { name: /^photo_/ }).filter(visible);
	await expect(pictures).toHaveCount(2);
	// Exactly one note is expected, so a second copy would fail here as well.
	await expect.poll(async () => (await savedNotes(business, "The gate sticks")).length).toBe(1);
	await pictures.first().click();
	await expect(page.getByText("1/2")).toBeVisible();
});

test("a note is saved at the press, and its photos follow in their order, though the line breaks and the app ends", async ({
	page,
	business,
}) => {
	await openNotes(page, business, "Bloom");
	await page.getByRole("button", { name: "Add Note" }).click();
	await messageField(page).fill("Twenty beds");
	// Keeps the uploads running long enough for all twenty to be counted, for four to be stopped
	// and for the note to be saved before they end.
	await business.control("fail", {
		operation: "POST /uploads/:business",
		kind: "delay",
		ms: 20_000,
	});
	await attachFiles(page, "Choose photos & videos", await paint(page, 20, 1600, 1200));
	await expect(runningUploads(page)).toHaveCount(20);
	// The newest files come first in the list. Two of these four are being uploaded, and two are waiting.
	for (const uploadIndex of [19, 18, 1, 0]) {
		// Going from the highest index down means that a stopped file doesn't shift those still to
		// be stopped. With the newest first, 19 and 18 are Lawn 1 and Lawn 2, while 1 and 0 are
		// Lawn 19 and Lawn 20.
		await runningUploads(page).nth(uploadIndex).click();
		await page.getByRole("button", { name: "Stop", exact: true }).click();
	}
	await pressSave(page);
	await expect(messageField(page)).toBeHidden();
	await expect(page.getByText("Twenty beds").filter(visible)).toBeVisible();
	// A second note without files must get through while the first one still waits for its
	// uploads.
	await page.getByRole("button", { name: "Add Note" }).click();
	await messageField(page).fill("Gate code 11");
	await pressSave(page);
	await expect.poll(async () => (await savedNotes(business, "Gate code 11")).length).toBe(1);
	// The first note is visible on the phone but hasn't reached the service, so the restart below
	// has something to finish.
	expect(await savedNotes(business, "Twenty beds")).toEqual([]);
	await setNetwork(page, false);
	// Kept in a variable because the next page has to open in the same context, where the unsent
	// note is stored.
	const context = page.context();
	await page.close();

	await business.control("heal");
	// Takes away the context's handlers for the service's addresses, so that the new page can
	// reach it.
	await context.unroute(`${process.env.SERVICE}/**`);
	const restartedPage = await context.newPage();
	await openNotes(restartedPage, business, "Bloom");
	await expect.poll(async () => (await savedNotes(business, "Twenty beds")).length).toBe(1);
	const files = (await savedNotes(business, "Twenty beds"))[0]?.fileAttachments ?? [];
	// Twenty files less the four stopped ones leave sixteen, Lawn 3 to Lawn 18, in the order in
	// which they were chosen.
	expect(files.map(({ fileName }) => fileName)).toEqual(
		Array.from({ length: 16 }, (_, at) => `Lawn ${at + 3}.jpg`),
	);
	// A stored name doesn't prove that there is a file, so each URL is fetched and its type
	// compared.
	const downloads = await Promise.all(files.map(({ url }) => fetch(url)));
	expect(downloads.map(({ headers }) => headers.get("content-type"))).toEqual(
		Array(16).fill("image/jpeg"),
	);
});

test("a note waits offline with the picture that was taken for it there, and other notes keep their text", async ({
	page,
	business,
}) => {
	await openNotes(page, business, "Northgate Property Management");
	// Cut off before the camera opens, so that neither the picture nor the note can have been
	// uploaded in advance.
	await setNetwork(page, false);
	await page.getByRole("button", { name: "Add photo" }).click();
	await page.getByRole("button", { name: "Take photo" }).click();
	await page.getByRole("button", { name: "Done" }).click();
	await messageField(page).fill("Water by the boiler");
	await pressSave(page);

	await page.getByRole("button", { name: "View All" }).click();
	await expect(page.getByText("Water by the boiler").filter(visible)).toBeVisible();
	await expect(page.getByRole("button", { name: /^photo_/ }).filter(visible)).toBeVisible();
	// Opens a different note from the one just written. Its field has to hold its own text and not
	// that of the waiting note.
	await page.getByRole("button", { name: "Edit" }).filter(visible).nth(1).click();
	await expect(messageField(page)).toHaveValue("Walk-through of building 1: all in order.");

	const context = page.context();
	await page.close();
	await context.unroute(`${process.env.SERVICE}/**`);
	const restartedPage = await context.newPage();
	// Nothing is pressed after this restart except to open the list; the waiting note has to be
	// sent without help.
	await openNotes(restartedPage, business, "Northgate Property Management");
	await expect(restartedPage.getByText("Water by the boiler").filter(visible)).toBeVisible();
	const loadSavedNotes = () => savedNotes(business, "Water by the boiler");
	await expect.poll(async () => (await loadSavedNotes()).length).toBe(1);
	expect((await loadSavedNotes())[0]?.fileAttachments).toHaveLength(1);
});

test("three notes written offline stay in their list on a slow connection, and a photo survives a busy storage", async ({
	page,
	business,
}) => {
	await openNotes(page, business, "Bloom");
	// The list has to be loaded before the network goes, or there would be nothing to add the
	// offline notes to.
	await expect(page.getByRole("button", { name: "Edit" }).filter(visible).first()).toBeVisible();
	await setNetwork(page, false);
	const notes = ["Pump", "Fuse", "Leak"];
	for (const text of notes) {
		await page.getByRole("button", { name: "Add Note" }).click();
		await messageField(page).fill(text);
		await pressSave(page);
		await expect(page.getByText(text, { exact: true }).filter(visible)).toBeVisible();
	}
	// Set while the phone is still offline, so that even the first calls after the reconnection
	// are slow. Answers then arrive while other notes are still being sent, and an older list
	// could push a newer note out or show it twice.
	await business.control("fail", { operation: "*", kind: "delay", ms: 600 });
	await setNetwork(page, true);
	for (const text of notes)
		await expect.poll(async () => (await savedNotes(business, text)).length).toBe(1);
	await business.control("heal");
	// The answers that were still under way have arrived.
	await page.waitForTimeout(2000);
	// A count of one covers both errors: a note that has vanished and a note that stands there
	// twice.
	for (const text of notes)
		await expect(page.getByText(text, { exact: true }).filter(visible)).toHaveCount(1);

	const uploadFailure = {
		operation: "POST /uploads/:business",
		kind: "status",
		status: 503,
		times: 2,
	};
	// Only two upload calls get the 503, so a further attempt is not refused by this fault.
	await business.control("fail", uploadFailure);
	await page.getByRole("button", { name: "Add Note" }).click();
	await takePhotos(page, 1);
	await page.getByRole("button", { name: "Done" }).click();
	await expect(page.getByRole("button", { name: /^photo_/ })).toBeVisible();
});

test("the viewer and the editor agree on what was drawn on, deleted and kept", async ({
	page,
	business,
}) => {
	await openNotes(page, business, "Bloom");
	await page.getByRole("button", { name: "Add Note" }).click();
	await messageField(page).fill("Plans");
	// The pictures are shown newest first, so Lawn 3 is in the middle, Lawn 2 is fourth and Lawn 5
	// is first.
	await attachFiles(page, "Choose photos & videos", await paint(page, 5, 800, 600));
	await page.getByRole("button", { name: "Lawn 3.jpg" }).click();
	const viewer = page.getByRole("dialog", { name: "Pictures" });
	await expect(viewer.getByText("3/5")).toBeVisible();

	// Moves through the given points with the button held down. The eight steps to each point
	// produce the moves in between, which a gesture or a drawn line needs; a single jump might not
	// count as either.
	const drag = async (...points: [x: number, y: number][]) => {
		await page.mouse.move(...(points[0] as [number, number]));
		await page.mouse.down();
		for (const [x, y] of points.slice(1)) await page.mouse.move(x, y, { steps: 8 });
		await page.mouse.up();
	};
	// A pull of 200 pixels to the left goes on to the next picture, here from Lawn 3 to Lawn 2.
	await drag([300, 400], [100, 405]);
	await expect(viewer.getByText("4/5")).toBeVisible();

	await viewer.getByRole("button", { name: "Annotate image" }).click();
	await expect(page.getByTestId("annotation-area")).toBeVisible();
	await drag([120, 380], [260, 460], [300, 360]);
	await viewer.getByRole("button", { name: "Done" }).click();
	await expect(viewer.getByRole("button", { name: "Annotate image" })).toBeVisible();

	await viewer.getByRole("button", { name: "Thumbnail 1" }).click();
	await viewer.getByRole("button", { name: "Delete" }).click();
	await page.getByRole("alertdialog").getByRole("button", { name: "Delete" }).click();
	await expect(viewer.getByText("1/4")).toBeVisible();
	// A pull of 60 pixels downwards is too short to close the viewer; the next one, of 220 pixels,
	// closes it.
	await drag([200, 300], [205, 360]);
	await expect(viewer).toBeVisible();
	await drag([200, 300], [205, 520]);
	await expect(viewer).toHaveCount(0);

	await expect(runningUploads(page)).toHaveCount(0);
	await pressSave(page);
	await expect.poll(async () => (await savedNotes(business, "Plans")).length).toBe(1);
	const [savedNote] = await savedNotes(business, "Plans");
	// The picture that was drawn on gets a new name with a long number, which differs from run to
	// run. Five or more digits in a row are replaced, so the short numbers of the other names
	// stay.
	const loadFileNames = savedNote?.fileAttachments.map(({ fileName }) =>
		fileName.replace(/\d{5,}/, "…"),
	);
	// The note lists the oldest first, the reverse of the viewer. Lawn 2 was drawn on and keeps
	// its place under the new name, and Lawn 5 was deleted.
	expect(loadFileNames).toEqual(["Lawn 1.jpg", "photo_….jpg", "Lawn 3.jpg", "Lawn 4.jpg"]);
});

test("what the service refuses waits behind Add Note, and leaving the editor asks first", async ({
	page,
	business,
}) => {
	await openNotes(page, business, "Bloom");
	const userErrors = [{ path: ["message"], message: "Notes are closed for this client" }];
	// Only the first attempt is refused, so the same text can be saved later in the test.
	await business.control("fail", {
		operation: "ClientCreateNote",
		kind: "userErrors",
		userErrors,
		times: 1,
	});
	await page.getByRole("button", { name: "Add Note" }).click();
	await messageField(page).fill("Spare key under the pot");
	await pressSave(page);
	await expect(page.getByText("Notes are closed for this client")).toBeVisible();

	// The refused text has to come back in the editor, so that the worker needn't write it again.
	await page.getByRole("button", { name: "Add Note" }).click();
	await expect(messageField(page)).toHaveValue("Spare key under the pot");
	// "Close" brings up the question and "Cancel" answers it by staying, which is why the note can
	// still be saved afterwards.
	await page.getByRole("button", { name: "Close" }).click();
	await page.getByRole("button", { name: "Cancel" }).click();
	await pressSave(page);
	await expect
		.poll(async () => (await savedNotes(business, "Spare key under the pot")).length)
		.toBe(1);
});

test("photos added to a note stand there once, though the answer gets lost and the app ends", async ({
	page,
	context,
	business,
}) => {
	const openEditor = async (page: Page) => {
		await openNotes(page, business, "Bloom");
		const editButton = page.getByRole("button", { name: /^Maya Okafor.*Edit/ }).filter(visible);
		await editButton.first().click();
		// The first matching button is only presumed to belong to the new note; its text confirms
		// it before anything is changed.
		await expect(messageField(page)).toHaveValue("The beds");
	};
	// Gives undefined while the service has no such note and an empty list once it is there
	// without files. Polling for the empty list therefore waits for the note itself.
	const names = async () =>
		(await savedNotes(business, "The beds"))[0]?.fileAttachments.map(({ fileName }) => fileName);
	await openNotes(page, business, "Bloom");
	await page.getByRole("button", { name: "Add Note" }).click();
	await messageField(page).fill("The beds");
	await pressSave(page);
	await expect.poll(names).toEqual([]);
	await openEditor(page);
	await attachFiles(page, "Choose photos & videos", await paint(page, 2, 160, 120));
	await expect(page.getByRole("button", { name: /^Lawn/ })).toHaveCount(2);
	// Without "times" the fault meets each attempt until "heal", so the app can't complete the
	// save before the page is closed.
	await business.control("fail", { operation: "ClientEditNote", kind: "cutOff" });
	await pressSave(page);
	// The service has both pictures by now, although the edit was under the fault.
	await expect.poll(names).toHaveLength(2);
	await page.close();

	await business.control("heal");
	const restartedPage = await context.newPage();
	await openEditor(restartedPage);
	// Saving again from the reopened editor must not attach the same pictures a second time: two
	// are expected, not four.
	await pressSave(restartedPage);
	await expect(messageField(restartedPage)).toBeHidden();
	expect(await names()).toHaveLength(2);
});

test("a note that is deleted while the connection breaks leaves its list once the service has done it", async ({
	page,
	business,
}) => {
	await openNotes(page, business, "Bloom");
	await page.getByRole("button", { name: "Add Note" }).click();
	await messageField(page).fill("Old gate code");
	await pressSave(page);
	// A locator searches afresh at each use, so this one can be defined now and checked after the
	// deletion.
	const noteText = page.getByText("Old gate code").filter(visible);
	// The note has to exist on the service first, or the test would only remove a note that was
	// never sent.
	await expect.poll(() => savedNotes(business, "Old gate code")).toHaveLength(1);
	await page
		.getByRole("button", { name: /^Maya Okafor.*Edit/ })
		.filter(visible)
		.first()
		.click();
	await expect(messageField(page)).toHaveValue("Old gate code");
	const operation = "ClientDeleteNote";
	await business.control("fail", { operation, kind: "dropDuring", ms: 500, takes: 3000, times: 1 });
	await page.getByRole("button", { name: "More", exact: true }).filter(visible).last().click();
	await page.getByText("Delete note").click();
	await page.getByRole("button", { name: "Delete", exact: true }).click();
	await expect(page.getByText("Note deleted")).toBeVisible();
	await expect(noteText).toBeHidden();
	// Read once, without polling: when the screen reports the deletion, the service must already
	// have done it.
	expect(await savedNotes(business, "Old gate code")).toEqual([]);
});

test("a picture opens and can be drawn on when its URL has expired, and says so when it is gone", async ({
	page,
	business,
}) => {
	await business.control("set", { fileLife: 3 });
	// None of the pictures is cached yet.
	const downloadFailure = { operation: "GET /uploads/:business/:key", kind: "status", status: 503 };
	// Set before the notes open, because a picture that had loaded once could later be shown
	// without its URL.
	await business.control("fail", downloadFailure);
	await openNotes(page, business, "Bloom");
	const editButton = page.getByRole("button", { name: "Edit" }).filter(visible).first();
	await expect(editButton).toBeVisible();
	// The list is loaded by now, and with a file life of 3 this pause lets the URLs in it expire
	// before a picture is opened.
	await page.waitForTimeout(3500);
	await business.control("heal");
	await editButton.click();
	const pictureTile = page.getByRole("button", { name: /^IMG_/ }).filter(visible).first();
	await pictureTile.click();
	const viewer = page.getByRole("dialog", { name: "Pictures" });
	await expect(viewer.getByRole("img").first()).toBeVisible();
	await viewer.getByRole("button", { name: "Annotate image" }).click();
	await expect(page.getByTestId("annotation-area")).toBeVisible();
	await viewer.getByRole("button", { name: "Cancel" }).click();
	await viewer.getByRole("button", { name: "Close" }).click();

	// The same picture is opened again, this time with each download failing, to see the message
	// in place of the picture.
	await business.control("fail", downloadFailure);
	await pictureTile.click();
	const missingPictureText = viewer.getByText("This picture could not be loaded");
	await expect(missingPictureText).toBeVisible();
	await business.control("heal");
	await viewer.getByRole("button", { name: "Try again" }).click();
	await expect(missingPictureText).toBeHidden();
	// The message may vanish for a moment while the new attempt runs, so its absence is checked
	// again after a second.
	await page.waitForTimeout(1000);
	await expect(missingPictureText).toBeHidden();
});
