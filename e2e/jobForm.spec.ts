import type { Page } from "@playwright/test";
import { setNetwork } from "./phone";
import { type Business, expect, openScreen, test } from "./walk";

interface Submission {
	form: { sections: { items: { key: string; answer?: string; attachments?: Photos }[] }[] };
	unansweredRequiredFieldsCount: number;
}
interface Photos {
	nodes: unknown[];
}

const button = (page: Page, name: string | RegExp) =>
	page
		.getByRole("button", { name, exact: typeof name === "string" })
		.filter({ visible: true })
		.last();

/** A visit that wants one form. */
async function openVisit(page: Page, business: Business) {
	const jobs = await business.tell("records", { type: "Job" });
	const job = jobs.find(({ formIds }: { formIds?: string[] }) => formIds?.length === 1);
	const visits = await business.tell("records", { type: "Visit" });
	const visit = visits.find(
		({ jobId, isComplete }: { jobId: string; isComplete: boolean }) =>
			jobId === job.id && !isComplete,
	);
	await openScreen(page, `VisitView ${visit.id}`);
	await expect(button(page, /^Site safety checklist/)).toBeVisible();
}

async function openForm(page: Page) {
	await button(page, /^Site safety checklist/).click();
	await expect(page.getByText("Before you start")).toBeVisible();
}

async function chooseHazard(page: Page, hazard: string) {
	await page.getByLabel("Hazards on site").selectOption(hazard);
}

async function addPhoto(page: Page) {
	const buffer = await page.screenshot({ type: "jpeg" });
	await button(page, "Attach files").click();
	const chooser = page.waitForEvent("filechooser");
	await page.getByRole("button", { name: "Choose photos" }).last().click();
	await (await chooser).setFiles({ name: "Gate.jpg", mimeType: "image/jpeg", buffer });
	await expect(page.getByText("1/10")).toBeVisible();
}

async function sign(page: Page) {
	await button(page, "Collect Signature").click();
	const paper = page.locator("canvas:not(.leaflet-tile)").last();
	// It slides in, and is signed where it stays.
	await paper.click({ trial: true, position: { x: 100, y: 200 } });
	const { x, y, width, height } = (await paper.boundingBox()) ?? {
		x: 0,
		y: 0,
		width: 0,
		height: 0,
	};
	await page.mouse.move(x + width / 3, y + height / 4);
	await page.mouse.down();
	await page.mouse.move(x + width / 2, y + height / 2, { steps: 12 });
	await page.mouse.up();
	await button(page, "Confirm").click();
	await expect(page.getByTestId("signature-image")).toBeVisible();
}

const submissions = (business: Business): Promise<Submission[]> =>
	business.tell("records", { type: "Submission" });
const answersOf = ({ form }: Submission) => form.sections.flatMap(({ items }) => items);

test("a form from the cellar, with its photo and signature, outlasts the end of the app and arrives once", async ({
	page,
	context,
	business,
}) => {
	// Two starts of the app, on a machine that may be busy.
	test.setTimeout(180_000);
	await page.goto("/");
	await openVisit(page, business);
	await setNetwork(page, false);
	await openForm(page);
	await chooseHazard(page, "Slope");
	await addPhoto(page);
	await sign(page);
	await expect(page.getByText("2/2 required fields complete")).toBeVisible();
	await button(page, "Mark Job Form Complete").click();
	await expect(page.getByText(/^Saved to your device/)).toBeVisible();
	await expect(page.getByText("Waiting to sync")).toBeVisible();
	await button(page, "Complete Visit").click();
	await expect(page.getByText("Complete visit and...")).toBeVisible();
	await page.close();

	// The service does the work, and the answer is lost.
	await business.tell("fail", {
		operation: "VisitFormSubmissionSave",
		kind: "dropAfter",
		times: 1,
	});
	await context.unroute(`${process.env.SERVICE}/**`);
	const street = await context.newPage();
	await street.goto("/");
	await expect(street.getByText("Your notes and job forms have now synced")).toBeVisible({
		timeout: 30_000,
	});
	const [submission, ...others] = await submissions(business);
	expect(others).toEqual([]);
	expect(submission?.unansweredRequiredFieldsCount).toBe(0);
	const photos = submission && answersOf(submission).find(({ key }) => key === "photos");
	expect(photos?.attachments?.nodes).toHaveLength(1);
	await openVisit(street, business);
	await expect(street.getByText(/^Updated .* by Maya Okafor$/)).toBeVisible();
});

test("where forms can't wait in line, the phone keeps the draft until there is a network", async ({
	page,
	business,
}) => {
	await business.tell("set", { flags: { job_form_async_submissions: "off" } });
	await page.goto("/");
	await openVisit(page, business);
	await setNetwork(page, false);
	await openForm(page);
	await page.getByLabel("Describe them").fill("Wet stones");
	await button(page, "Save Progress").click();
	await expect(page.getByText("Progress saved to your phone")).toBeVisible();
	await button(page, "Return Later").click();
	await expect(page.getByText("Unsynced changes")).toBeVisible();

	await setNetwork(page, true);
	await openForm(page);
	await expect(page.getByLabel("Describe them")).toHaveValue("Wet stones");
	await button(page, "Save Progress").click();
	await expect(page.getByText("Job form saved")).toBeVisible();
	await expect(page.getByText(/^Updated .* by Maya Okafor$/)).toBeVisible();
	const [submission] = await submissions(business);
	expect(submission && answersOf(submission).find(({ key }) => key === "details")?.answer).toBe(
		"Wet stones",
	);
});
