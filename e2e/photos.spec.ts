/*
 * Puts photos into forms while uploads fail or lag, and compares the names stored at the end with
 * those that the form showed. One test per form leaves the steps to a seeded `PhotoRun`; two more
 * go through a fixed order of steps. In those, `business.control` sets up a failure before the
 * step that it should hit, and the label of a tile tells how far its upload is: it is the file's
 * name once the upload is done.
 */
import { buttonOrTab } from "./editForms";
import { type PhotoForm, photoForms } from "./photoForms";
import { PhotoRun, UPLOAD_OPERATIONS } from "./photoRun";
import { attachPhotos, drawOnPhoto, FAILED, UPLOADING } from "./photoTiles";
import { expect, openScreen, test } from "./walk";

/* Tests every form that takes photos, with hasty input on a bad connection: several are chosen at once, drawn on,
  deleted and replaced, and the form is saved too early. Then the record must hold what the form showed, in that
  order, except for reported failures. `PHOTO_RUNS=50 npm run e2e -- photos` does it fifty times in each form. */
const RUNS = Number(process.env.PHOTO_RUNS ?? 2);
/**
 * This is the number of a run, not the seed itself: PHOTO_SEED=7 with PHOTO_RUNS=1 repeats just
 * run 7.
 */
const FIRST_RUN = Number(process.env.PHOTO_SEED ?? 1);

// Without this limit, a click on something that doesn't appear would wait until the whole test
// runs out of time.
test.use({ actionTimeout: 20_000 });

for (const [formName, form] of Object.entries(photoForms))
	test(`${formName} holds the photos that its form showed, even on a bad connection`, async ({
		page,
		business,
	}) => {
		// The runs of a form follow each other in one test, so its limit grows with them: 2 runs
		// get 180 seconds.
		test.setTimeout(60_000 + RUNS * 60_000);
		await page.goto("/");
		for (let runNumber = FIRST_RUN; runNumber < FIRST_RUN + RUNS; runNumber++) {
			// Forms whose names differ in length get different seeds in the same run: run 1 of "an
			// e-mail" has 109.
			const seed = runNumber * 100 + formName.length;
			await new PhotoRun({ page, business, form, runNumber, seed }).fillInAndSave();
		}
	});

test("a photo that gets no connection waits, and goes with the e-mail that was saved meanwhile", async ({
	page,
	business,
}) => {
	const emailForm = photoForms["an e-mail"] as PhotoForm;
	await page.goto("/");
	await emailForm.open(page, business, "");
	// Without `times`, these failures last until `heal`, so no retry gets through before the
	// e-mail is saved.
	for (const operation of UPLOAD_OPERATIONS)
		await business.control("fail", { operation, kind: "dropBefore" });
	await attachPhotos(page, emailForm, { names: ["Gate.jpg"] });
	await expect(page.getByText(/^Your files wait for a connection/)).toBeVisible({
		timeout: 30_000,
	});
	await buttonOrTab(page, UPLOADING).click();
	await page.getByRole("alertdialog").getByRole("button", { name: "Keep uploading" }).click();
	await buttonOrTab(page, emailForm.saveButton).click();
	// The save must be waiting before the connection returns, or the upload could be done first
	// and nothing would be tested.
	await expect(page.getByText("File upload in progress")).toBeVisible();
	await business.control("heal");
	await expect(buttonOrTab(page, emailForm.saveButton)).toHaveCount(0, { timeout: 45_000 });
	await emailForm.finish?.(page);
	await expect.poll(() => emailForm.loadStoredNames(business, "")).toEqual(["Gate.jpg"]);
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

	const lineForm = photoForms["a line of a quote"] as PhotoForm;
	const operation = "POST /uploads/:business";
	// Only the first upload is slow, so the photo that replaces it overtakes it.
	await business.control("fail", { operation, kind: "delay", ms: 4000, times: 1 });
	await page.getByText("Lawn mowing").filter({ visible: true }).click();
	await attachPhotos(page, lineForm, { names: ["Neighbour.jpg"] });
	await buttonOrTab(page, "Save").click();
	await expect(page.getByText("File upload in progress")).toBeVisible();
	await buttonOrTab(page, UPLOADING).click();
	await page.getByRole("alertdialog").getByRole("button", { name: "Stop" }).click();
	await attachPhotos(page, lineForm, { names: ["Lawn.jpg"] });
	await expect(buttonOrTab(page, "Lawn.jpg")).toBeVisible();
	// By now the first one would be uploaded.
	await page.waitForTimeout(4500);
	// The wait outlasts the delay of 4 seconds, so a late answer for the stopped upload would show
	// here.
	await expect(buttonOrTab(page, "Lawn.jpg")).toBeVisible();
	await buttonOrTab(page, "Save").click();

	await page.getByText("Core aeration").filter({ visible: true }).click();
	await attachPhotos(page, lineForm, { names: ["Soil.jpg"] });
	// This upload must be done before the next failure is set up, or the 403 would hit it instead
	// of the drawing.
	await expect(buttonOrTab(page, "Soil.jpg")).toBeVisible();
	await business.control("fail", { operation, kind: "status", status: 403, times: 1 });
	await drawOnPhoto(page, 0);
	await expect(buttonOrTab(page, FAILED)).toBeVisible();
	await buttonOrTab(page, "Save").click();
	await expect(buttonOrTab(page, "Line items")).toBeVisible();
	// The draft is stored a moment after the last change.
	await page.waitForTimeout(1000);

	await page.reload();
	await openScreen(page, "QuoteCreate");
	await expect(page.getByLabel("First name")).toHaveValue("Nora");
	await page.getByText("Core aeration").filter({ visible: true }).click();
	// The failed drawing is gone after the restart, and the photo under it is back.
	await expect(buttonOrTab(page, "Soil.jpg").locator("img").first()).toBeVisible();
	// The first press saves the line, the second one the quote.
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
