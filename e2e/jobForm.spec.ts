import type { Page } from "@playwright/test";
import {
	addPhotoToForm,
	answersOf,
	chooseHazard,
	loadSubmissions,
	openJobForm,
	signForm,
} from "./jobForm";
import { setNetwork } from "./phone";
import { logIn } from "./session";
import { type Business, button, expect, openScreen, test } from "./walk";

/** Opens a visit with one form. */
async function openVisit(page: Page, business: Business) {
	const jobs = await business.control("records", { type: "Job" });
	const job = jobs.find(({ formIds }: { formIds?: string[] }) => formIds?.length === 1);
	const visits = await business.control("records", { type: "Visit" });
	const visit = visits.find(
		({ jobId, isComplete }: { jobId: string; isComplete: boolean }) =>
			jobId === job.id && !isComplete,
	);
	await openScreen(page, `VisitView ${visit.id}`);
	await expect(button(page, /^Site safety checklist/)).toBeVisible();
}

async function openFormOffline(page: Page, business: Business) {
	await page.goto("/");
	await openVisit(page, business);
	await setNetwork(page, false);
	await openJobForm(page);
}

test("a form filled in offline, with photo and signature, survives the end of the app and arrives once", async ({
	page,
	context,
	business,
}) => {
	// Two starts of the app, on a machine that may be busy.
	test.setTimeout(180_000);
	await openFormOffline(page, business);
	await chooseHazard(page, "Slope");
	await addPhotoToForm(page);
	await signForm(page);
	await expect(page.getByText("2/2 required fields complete")).toBeVisible();
	await button(page, "Mark Job Form Complete").click();
	await expect(page.getByText(/^Saved to your device/)).toBeVisible();
	await expect(page.getByText("Waiting to sync")).toBeVisible();
	await button(page, "Complete Visit").click();
	await expect(page.getByText("Complete visit and...")).toBeVisible();
	await page.close();

	// The service saves the form, but its answer gets lost.
	await business.control("fail", {
		operation: "VisitFormSubmissionSave",
		kind: "dropAfter",
		times: 1,
	});
	await context.unroute(`${process.env.SERVICE}/**`);
	const onlinePage = await context.newPage();
	await onlinePage.goto("/");
	await expect(onlinePage.getByText("Your notes and job forms have now synced")).toBeVisible({
		timeout: 30_000,
	});
	const [submission, ...others] = await loadSubmissions(business);
	expect(others).toEqual([]);
	expect(submission?.unansweredRequiredFieldsCount).toBe(0);
	const photos = submission && answersOf(submission).find(({ key }) => key === "photos");
	expect(photos?.attachments?.nodes).toHaveLength(1);
	await openVisit(onlinePage, business);
	await expect(onlinePage.getByText(/^Updated .* by Maya Okafor$/)).toBeVisible();
});

test("without the queue for forms, the phone keeps the draft until there is a network", async ({
	page,
	business,
}) => {
	await business.control("set", { flags: { job_form_async_submissions: "off" } });
	await openFormOffline(page, business);
	await page.getByLabel("Describe them").fill("Wet stones");
	await button(page, "Save Progress").click();
	await expect(page.getByText("Progress saved to your phone")).toBeVisible();
	await button(page, "Return Later").click();
	await expect(page.getByText("Unsynced changes")).toBeVisible();

	await setNetwork(page, true);
	await openJobForm(page);
	await expect(page.getByLabel("Describe them")).toHaveValue("Wet stones");
	await button(page, "Save Progress").click();
	await expect(page.getByText("Job form saved")).toBeVisible();
	await expect(page.getByText(/^Updated .* by Maya Okafor$/)).toBeVisible();
	const [submission] = await loadSubmissions(business);
	expect(submission && answersOf(submission).find(({ key }) => key === "details")?.answer).toBe(
		"Wet stones",
	);
});

test("a finished form with its photo and signature is left without a question", async ({
	page,
	business,
}) => {
	await page.goto("/");
	await openVisit(page, business);
	await openJobForm(page);
	await chooseHazard(page, "Slope");
	await addPhotoToForm(page);
	await signForm(page);
	await expect(page.getByText("2/2 required fields complete")).toBeVisible();
	await button(page, "Mark Job Form Complete").click();
	await button(page, "Done").click();
	await expect(page.getByText(/^Updated .* by Maya Okafor$/)).toBeVisible();
	await expect(page.getByText(/Your progress will be lost/)).toBeHidden();
});

test("on a slow connection a finished form stays open for who keeps editing", async ({
	page,
	business,
}) => {
	await page.goto("/");
	await openVisit(page, business);
	await openJobForm(page);
	await chooseHazard(page, "Slope");
	await signForm(page);
	await business.control("fail", { operation: "VisitFormSubmissionSave", kind: "delay", ms: 8000 });
	await button(page, "Mark Job Form Complete").click();
	await button(page, "Keep Editing").click();
	await page.getByLabel("Describe them").fill("Wet stones");
	await expect(page.getByText(/^Saved to your device/)).toBeVisible({ timeout: 15_000 });
	await business.control("heal");
	await expect(page.getByText("Your notes and job forms have now synced")).toBeVisible();
	await expect(page.getByLabel("Describe them")).toHaveValue("Wet stones");
	await expect(
		page.getByText("2/2 required fields complete").filter({ visible: true }),
	).toBeVisible();
});

test("a half-filled form with its photo and signature is kept for its user after a logout", async ({
	page,
	business,
}) => {
	await page.goto("/");
	await openVisit(page, business);
	await openJobForm(page);
	await addPhotoToForm(page);
	await signForm(page);
	await page.waitForTimeout(500);
	await page.reload();

	for (const person of ["dana", "maya"]) {
		await page.getByRole("tab", { name: "More" }).click();
		await button(page, "Logout").click();
		await page.waitForTimeout(300);
		await button(page, "Logout").click();
		await logIn(page, business.email(person));
		await openVisit(page, business);
		await openJobForm(page);
		const isOwner = person === "maya";
		await expect(page.getByText(isOwner ? "1/10" : "0/10")).toBeVisible();
		await expect(page.getByTestId("signature-image")).toBeVisible({ visible: isOwner });
		await page.reload();
	}
});

test("answers whose questions the office has removed wait behind the job's “Add Note”, with their photos", async ({
	page,
	context,
	business,
}) => {
	test.setTimeout(180_000);
	await openFormOffline(page, business);
	await chooseHazard(page, "Slope");
	await page.getByLabel("Describe them").fill("Steep behind the shed");
	await addPhotoToForm(page);
	await signForm(page);
	await button(page, "Mark Job Form Complete").click();
	await expect(page.getByText("Waiting to sync")).toBeVisible();
	await page.close();

	const forms = await business.control("records", { type: "Form" });
	const form = forms.find(({ name }: { name: string }) => name === "Site safety checklist");
	const [{ items, ...sectionFields }] = form.sections;
	const sections = [{ ...sectionFields, items: items.slice(0, 1) }];
	await business.control("update", { id: form.id, fields: { sections } });
	await context.unroute(`${process.env.SERVICE}/**`);
	const onlinePage = await context.newPage();
	await onlinePage.goto("/");
	await expect(onlinePage.getByText("“Site safety checklist” has other questions now")).toBeVisible(
		{
			timeout: 30_000,
		},
	);
	await button(onlinePage, "OK").click();
	const [submission] = await loadSubmissions(business);
	expect(submission && answersOf(submission)).toMatchObject([{ answer: "Slope" }]);

	const jobs = await business.control("records", { type: "Job" });
	const job = jobs.find(({ formIds }: { formIds?: string[] }) => formIds?.length === 1);
	await openScreen(onlinePage, `JobView ${job.id}`);
	await onlinePage.getByRole("tab", { name: "Notes" }).last().click();
	await button(onlinePage, "Add Note").click();
	await expect(onlinePage.getByPlaceholder("Write a note to your team")).toHaveValue(
		"Site safety checklist\nDescribe them: “Steep behind the shed”\nPhotos of the site\nCrew lead's signature",
	);
	await button(onlinePage, "Save").click();
	const loadSavedNote = async () =>
		(await business.control("records", { type: "JobNote" })).find(
			({ message }: { message: string }) => message.startsWith("Site safety"),
		);
	await expect.poll(async () => (await loadSavedNote())?.fileAttachments).toHaveLength(2);
});
