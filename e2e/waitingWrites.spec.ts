/*
 * Checks, through the app's own screens, that queued or interrupted writes neither undo a
 * colleague's work nor get lost. The page plays the user, while `business.control` reads and edits
 * records, sets up delays and failures, and returns the logged operations; `signInToApi` adds a
 * colleague who sends real requests. The visit tests share one path: choose a visit by its job,
 * open it, start a write, change the records meanwhile, then compare screen and records. Failures
 * are set up before the tap they are meant for, and offline conflicts are created before the
 * network comes back.
 */
import type { Page } from "@playwright/test";
import { setNetwork } from "./phone";
import { controlRequest, PASSWORD } from "./session";
import { type Business, button, expect, openScreen, pressBack, test } from "./walk";

/* Writes that were queued on a phone, and what colleagues did meanwhile. */

interface Visit {
	id: string;
	jobId: string;
	isComplete: boolean;
	/**
	 * Set once the visit is on an invoice, so the tests read a truthy value as billed.
	 */
	invoiceId?: string;
}
/**
 * The service returns visits of both states and the open ones are picked here. An empty result
 * isn't handled: callers take the first match as given, so the starting data has to contain one.
 */
const loadOpenVisits = async (business: Business): Promise<Visit[]> =>
	(await business.control("records", { type: "Visit" })).filter(
		({ isComplete }: Visit) => !isComplete,
	);
/** A phone without screens, which sends what a user's app would. */
async function signInToApi(email: string) {
	// Signs in by email with the password that the test accounts share.
	const { access_token } = await controlRequest("/api/tokens", {
		login: email,
		password: PASSWORD,
	});
	// Keeps the token for its caller, who can send several requests as this user without signing
	// in again.
	return async (query: string, variables: object) => {
		const response = await fetch(`${process.env.SERVICE}/api/graphql`, {
			method: "POST",
			headers: { "Content-Type": "application/json", "x-api-access-token": access_token },
			body: JSON.stringify({ query, variables }),
		});
		// The status isn't turned into an exception. A rejected GraphQL request shows up as
		// `errors` in the returned body, which the caller inspects if the test depends on it.
		return response.json();
	};
}
/**
 * Returns only when the visit's heading is visible, so callers can tap right away. Several
 * elements may match the heading, and `last()` picks one, as Playwright's check demands.
 */
async function openVisit(page: Page, { id }: Visit) {
	await openScreen(page, `VisitView ${id}`);
	await expect(page.getByText(/^Visit for /).last()).toBeVisible();
}
/**
 * `closingChoice` answers the question that may follow. Left out, that question stays on the
 * screen for the caller.
 */
async function completeVisit(page: Page, closingChoice?: string) {
	await button(page, "Complete Visit").click();
	// Checks the present moment only, without waiting. When the reminder has appeared, the visit
	// isn't completed yet and the same button has to be tapped again.
	if (await page.getByText(/^Before you go/).isVisible())
		await button(page, "Complete Visit").click();
	if (closingChoice) await button(page, closingChoice).click();
}
/** Completes a visit that is billed by itself, with "Invoice Now". The service takes `ms` milliseconds to complete it. */
async function completeAndBillSlowly(page: Page, business: Business, ms: number): Promise<Visit> {
	const jobs: { id: string; billingType: string }[] = await business.control("records", {
		type: "Job",
	});
	// Joins visit and job by id, since only the job knows its billing type. A visit on a
	// "FIXED_PRICE" job is passed over.
	const isBilledByVisit = ({ jobId }: Visit) =>
		jobs.some(({ id, billingType }) => id === jobId && billingType === "VISIT_BASED");
	const visit = (await loadOpenVisits(business)).find(isBilledByVisit) as Visit;
	await page.goto("/");
	await openVisit(page, visit);
	// Comes after the visit is open and before it is completed, so the delay hits this completion.
	// With `times: 1` it is used up by one call.
	await business.control("fail", { operation: "VisitComplete", kind: "delay", ms, times: 1 });
	await completeVisit(page, "Invoice Now");
	// The service is still busy at this point; what callers do next happens during the `ms`
	// milliseconds.
	return visit;
}
/**
 * Stands for a completion by someone else. It is built once at load, so each use carries the same
 * time.
 */
const completedFields = { isComplete: true, completedAt: new Date().toISOString() };

test("a visit that was completed and reopened offline stays billed if the office has billed it meanwhile", async ({
	page,
	business,
}) => {
	const [visit] = (await loadOpenVisits(business)) as [Visit];
	await page.goto("/");
	await openVisit(page, visit);
	// The visit has to be loaded first, because from here on the phone can't fetch anything.
	await setNetwork(page, false);
	await completeVisit(page);
	// `completeVisit` was called without a choice, so the question about the job may be open.
	// Either label postpones the billing, and if no question is shown the step is skipped.
	const leaveButton = button(page, /^(Leave Job Open|Invoice Later)$/);
	if (await leaveButton.isVisible()) await leaveButton.click();
	await button(page, "Completed").click();
	await button(page, "Reopen Visit").click();
	await expect(button(page, "Complete Visit")).toBeVisible();

	// The invoice needn't belong to this visit: the test only needs a real id to store.
	const [invoice] = await business.control("records", { type: "Invoice" });
	// Written while the phone is still offline, which makes it older than anything the phone sends
	// later.
	await business.control("update", {
		id: visit.id,
		fields: { ...completedFields, invoiceId: invoice.id },
	});
	await setNetwork(page, true);
	// Gives the queue two seconds to do harm. Polling wouldn't help, as the expected state already
	// holds before the first write goes out.
	await page.waitForTimeout(2000);
	expect(await business.control("records", { id: visit.id })).toMatchObject({
		isComplete: true,
		invoiceId: invoice.id,
	});
	// Proves that the reopening was never sent, and not merely that the record ended up right.
	expect(await business.control("log", { operation: "VisitUncomplete" })).toEqual([]);
});

test("a visit that is reopened while its completion is under way isn't billed", async ({
	page,
	business,
}) => {
	// The completion takes three seconds, so both taps below fall before its answer.
	const visit = await completeAndBillSlowly(page, business, 3000);
	await button(page, "Completed").click();
	await button(page, "Reopen Visit").click();
	await expect
		.poll(async () => (await business.control("log", { operation: "VisitUncomplete" })).length)
		.toBe(1);
	// Starts only after the reopening is logged, and gives an unwanted invoice request time to
	// appear before the log is read.
	await page.waitForTimeout(1500);
	expect(await business.control("log", { operation: "InvoiceCreateFromVisits" })).toEqual([]);
	expect((await business.control("records", { id: visit.id })).isComplete).toBe(false);
});

test("a visit says that its invoice is being made, and a toast leads there if the user has left", async ({
	page,
	business,
}) => {
	// Four seconds are enough to see the notice and go back while the invoice is still missing,
	// which is the case the toast is for.
	await completeAndBillSlowly(page, business, 4000);
	await expect(page.getByText("The invoice is being made.")).toBeVisible();
	await pressBack(page);
	await expect(page.getByText("The invoice is ready.")).toBeVisible();
	await button(page, "Open invoice").click();
	// The toast has done its work once it is followed, so it has to go.
	await expect(page.getByText("The invoice is ready.")).toBeHidden();
	await expect(page).toHaveURL(/invoice/i);
});

test("a user whose timer runs on a visit can stop it after a colleague has completed the visit", async ({
	page,
	business,
}) => {
	const [visit] = (await loadOpenVisits(business)) as [Visit];
	await page.goto("/");
	await openVisit(page, visit);
	await button(page, "Start Visit").click();
	await expect(button(page, "Pause Time")).toBeVisible();
	// Loads afresh on each poll and counts only entries that are still ticking on this visit.
	const loadRunningEntries = async () =>
		(await business.control("records", { type: "TimeSheetEntry" })).filter(
			({ ticking, visitId }: { ticking: boolean; visitId: string }) =>
				ticking && visitId === visit.id,
		);
	// Waits until the start is stored. Otherwise the colleague's completion might come first, and
	// the case under test wouldn't arise.
	await expect.poll(loadRunningEntries).toHaveLength(1);
	await business.control("update", { id: visit.id, fields: completedFields });
	// After the reload the app has to learn of the running timer and the completion anew, not from
	// memory.
	await page.reload();
	await expect(button(page, "Pause Time")).toBeVisible();
	await openVisit(page, visit);
	await expect(button(page, "Completed")).toBeVisible();
	await button(page, "Pause Time").click();
	// First the entry has to stop in the records, then the button has to vanish, so a change on
	// the screen alone isn't enough.
	await expect.poll(loadRunningEntries).toHaveLength(0);
	await expect(button(page, "Pause Time")).toBeHidden();
});

test("“Close Job & Invoice Now” ends once the user declines to bill again what a colleague has billed", async ({
	page,
	business,
}) => {
	const openVisits = await loadOpenVisits(business);
	const jobs = await business.control("records", { type: "Job" });
	// Looks for a fixed price without a progress invoicing schedule, and requires an open visit so
	// that the list below isn't empty.
	const job = jobs.find(
		({ id, ...one }: { id: string; billingType: string; progressInvoicingScheduleId?: string }) =>
			one.billingType === "FIXED_PRICE" &&
			!one.progressInvoicingScheduleId &&
			openVisits.some(({ jobId }) => jobId === id),
	);
	// The first open visit becomes the job's last one, because the others are removed. Of A, B and
	// C only A stays open, and completing it can then close the job.
	const [lastVisit, ...others] = openVisits.filter(({ jobId }) => jobId === job.id) as [
		Visit,
		...Visit[],
	];
	for (const { id } of others) await business.control("remove", { id });
	const openFields = { isComplete: false, completedAt: null };
	// The visit is open already by its flag; this makes sure that no completion time is left on it
	// either.
	await business.control("update", { id: lastVisit.id, fields: openFields });

	await page.goto("/");
	await openVisit(page, lastVisit);
	// The app has to show the visit before the job is billed, so that the invoice comes as news to
	// it.
	await expect(button(page, "Complete Visit")).toBeVisible();
	const sendRequest = await signInToApi(business.email("tom"));
	const billJob = `mutation ($jobId: EncodedId!) {
		invoiceCreateFromJob(jobId: $jobId, origin: NEW_MOBILE) { invoice { id } }
	}`;
	// A mutation that failed quietly would leave the job unbilled, and the message expected below
	// would never come.
	expect(await sendRequest(billJob, { jobId: job.id })).not.toHaveProperty("errors");
	await completeVisit(page, "Close Job & Invoice Now");
	await expect(page.getByText("This job is fully invoiced")).toBeVisible();
	await button(page, "Cancel").click();
	await expect(button(page, "Completed")).toBeVisible();
	// Demands that the reminder is absent from the page, not just invisible: declining ends the
	// task for good.
	await expect(page.getByText(/isn't done yet/)).toHaveCount(0);
});

test("“Close Job & Invoice Now” survives the end of the app, and says what prevents it", async ({
	page,
	context,
	business,
}) => {
	const jobs: { id: string; billingType: string }[] = await business.control("records", {
		type: "Job",
	});
	const openVisits = await loadOpenVisits(business);
	const job = jobs.find(
		({ id, billingType }) =>
			billingType === "VISIT_BASED" && openVisits.some(({ jobId }) => jobId === id),
	);
	const [lastVisit, ...others] = openVisits.filter(({ jobId }) => jobId === job?.id) as [
		Visit,
		...Visit[],
	];
	for (const { id } of others) await business.control("remove", { id });
	await page.goto("/");
	await openVisit(page, lastVisit);
	// Slows this one request by five seconds, so that the page can be closed while the app still
	// waits for it.
	await business.control("fail", {
		operation: "jobCloseVisitInfo",
		kind: "delay",
		ms: 5000,
		times: 1,
	});
	await completeVisit(page, "Close Job & Invoice Now");
	// Closing the page any earlier could lose the completion itself, which isn't what this test is
	// about.
	await expect
		.poll(async () => (await business.control("records", { id: lastVisit.id })).isComplete)
		.toBe(true);
	await page.close();
	// Everything but the id is copied, so `create` makes a separate visit on the same job. Its
	// open state is the obstacle that the restarted app has to report.
	const { id: _, ...fields } = await business.control("records", { id: lastVisit.id });
	await business.control("create", {
		type: "Visit",
		fields: { ...fields, isComplete: false, completedAt: null },
	});

	// Playwright pages of one context share their storage, so this behaves like the same phone
	// with the app started again.
	const restartedPage = await context.newPage();
	await restartedPage.goto("/");
	await openVisit(restartedPage, lastVisit);
	// The single dot allows for whatever space stands between "&" and "Invoice".
	await expect(restartedPage.getByText(/Close Job &.Invoice Now.* isn't done yet/)).toBeVisible();
	await restartedPage.getByText("Decide").click();
	await button(restartedPage, "Close Job & Invoice Now").click();
	// Accepts either wording of the confirmation, and the same element is then tapped to go ahead.
	const confirmationText = restartedPage.getByText(/^Remove|^Delete/).last();
	await expect(confirmationText).toBeVisible();
	await confirmationText.click();
	await expect(restartedPage.getByText("Invoice", { exact: true }).first()).toBeVisible();
	// The invoice is made after the taps, so the record is polled until the visit carries an id.
	await expect
		.poll(async () => (await business.control("records", { id: lastVisit.id })).invoiceId)
		.toBeTruthy();
	await openVisit(restartedPage, lastVisit);
	await expect(button(restartedPage, "Completed")).toBeVisible();
	await expect(restartedPage.getByText(/isn't done yet/)).toBeHidden();
});

test("“Close Job & Invoice Later” is done, though the app ended before the answer", async ({
	page,
	context,
	business,
}) => {
	const openVisits = await loadOpenVisits(business);
	const jobs = await business.control("records", { type: "Job" });
	// Keeps visits whose job is billed by visit. They can belong to different jobs, so `others`
	// isn't limited to the job of `lastVisit`.
	const [lastVisit, ...others] = openVisits.filter(
		({ jobId }) =>
			jobs.find(({ id }: { id: string }) => id === jobId).billingType === "VISIT_BASED",
	) as [Visit, ...Visit[]];
	// Removes only visits of the same job: from J1, J1, J2 the second goes, and J2 keeps its
	// visit.
	for (const { id, jobId } of others)
		if (jobId === lastVisit.jobId) await business.control("remove", { id });
	await page.goto("/");
	await openVisit(page, lastVisit);
	await business.control("fail", { operation: "jobClose", kind: "cutOff", times: 1 });
	await completeVisit(page, "Close Job & Invoice Later");
	// Shows that the closing took effect in the service although its answer was cut off. The page
	// is closed only after that, so the restarted app has to find out by itself.
	await expect
		.poll(async () => (await business.control("records", { id: lastVisit.jobId })).completedAt)
		.toBeTruthy();
	await page.close();
	await business.control("heal");

	const restartedPage = await context.newPage();
	await restartedPage.goto("/");
	await openVisit(restartedPage, lastVisit);
	await expect(button(restartedPage, "Completed")).toBeVisible();
	await expect(restartedPage.getByText(/isn't done yet/)).toHaveCount(0);
});

test("a note whose job was deleted is reported, and can go with the next note, photo included", async ({
	page,
	business,
}) => {
	// `findIndex` gives the position of a job's first visit, so later visits of that job drop out.
	// Jobs J1, J1, J2 give 0, 0, 2 against positions 0, 1, 2, and the first and third remain.
	const [visit, otherVisit] = (await loadOpenVisits(business)).filter(
		({ jobId }, at, all) => all.findIndex((one) => one.jobId === jobId) === at,
	) as [Visit, Visit];
	await page.goto("/");
	await openVisit(page, visit);
	await page.getByRole("tab", { name: "Notes" }).last().click();
	await button(page, "Add Note").click();
	await page.getByRole("button", { name: "Attach files" }).click();
	await page.getByRole("button", { name: "Take a photo" }).click();
	await page.getByRole("button", { name: "Take photo" }).click();
	await page.getByRole("button", { name: "Done" }).click();
	// The photo has to be attached before the phone goes offline and the note is saved, since the
	// end of the test counts it.
	await expect(page.getByRole("button", { name: /^photo_/ })).toBeVisible();
	await page.getByPlaceholder("Write a note to your team").fill("Water in the cellar");
	await setNetwork(page, false);
	await button(page, "Save").click();
	await expect(page.getByText("Waiting to sync until online")).toBeVisible();
	// Takes completed visits along as well, so the list is loaded again without the filter for
	// open ones. The job goes last.
	for (const { id, jobId } of await business.control("records", { type: "Visit" }))
		if (jobId === visit.jobId) await business.control("remove", { id });
	await business.control("remove", { id: visit.jobId });
	await setNetwork(page, true);
	// Allows 15 seconds in place of the default, because the queued note has to be sent and
	// refused first.
	await expect(page.getByText(/has been deleted\. Add a note/)).toBeVisible({ timeout: 15_000 });
	await button(page, "OK").click();

	await openVisit(page, otherVisit);
	await page.getByRole("tab", { name: "Notes" }).last().click();
	await button(page, "Add Note").click();
	await page.getByText("Add It Here").click();
	await button(page, "Save").click();
	// Matches both owner and text, so a copy on the wrong job doesn't count. While there is none,
	// the result is undefined and the poll continues.
	const loadSavedNote = async () =>
		(await business.control("records", { type: "JobNote" }))
			.filter(({ ownerId }: { ownerId: string }) => ownerId === otherVisit.jobId)
			.find(({ message }: { message: string }) => message === "Water in the cellar");
	await expect.poll(async () => (await loadSavedNote())?.fileAttachments).toHaveLength(1);
	// Opens another new note to show that the rescued text is offered once and not again.
	await button(page, "Add Note").click();
	await expect(page.getByText("Add It Here")).toBeHidden();
});

// Runs one test for each place where the user's answer can be when the colleague's arrives.
for (const answerLocation of ["a save that waits", "a draft", "an open form"])
	test(`an answer in ${answerLocation} replaces a colleague's warning only after a question`, async ({
		page,
		business,
	}) => {
		const isDraft = answerLocation === "a draft";
		const isOpen = answerLocation === "an open form";
		// The draft case needs this flag off, and sets it before the app is loaded.
		if (isDraft) await business.control("set", { flags: { job_form_async_submissions: "off" } });
		const jobs: { id: string; formIds?: string[] }[] = await business.control("records", {
			type: "Job",
		});
		// A single form leaves no doubt that the colleague answers the same form that the user
		// opens.
		const job = jobs.find(({ formIds }) => formIds?.length === 1);
		const visit = (await loadOpenVisits(business)).find(({ jobId }) => jobId === job?.id) as Visit;
		await page.goto("/");
		await openVisit(page, visit);
		await setNetwork(page, false);
		const formButton = button(page, /^Site safety checklist/);
		await formButton.click();
		await page.getByLabel("Describe them").fill("All clear");
		// An open form skips the save, a waiting save stops here, and a draft also needs "Return
		// Later" below.
		if (!isOpen) await button(page, "Save Progress").click();
		if (isDraft) await button(page, "Return Later").click();
		if (!isOpen) await expect(formButton).toBeVisible();

		// The colleague answers through the service while the phone is offline, so the phone can't
		// know of the warning when the user's answer is written.
		const sendAsDana = await signInToApi(business.email("dana"));
		await sendAsDana(
			`mutation ($visitId: EncodedId!, $formId: EncodedId!, $items: [FormSubmissionItemInput!]!) {
				visitFormSubmissionSave(visitId: $visitId, formId: $formId, items: $items) { submission { id } }
			}`,
			{
				visitId: visit.id,
				formId: job?.formIds?.[0],
				items: [{ key: "details", answer: { textAnswer: "LIVE CABLE" } }],
			},
		);
		await setNetwork(page, true);
		// The draft is opened by hand to bring up the conflict, an open form is still on the
		// screen, and a waiting save goes out by itself.
		if (isDraft) await formButton.click();
		if (isDraft || isOpen) {
			await expect(page.getByText(/by Dana Whitehorse$/)).toBeVisible();
			// The user's text has to survive the news of the colleague's answer, or the question
			// below would have nothing to compare.
			await expect(page.getByLabel("Describe them")).toHaveValue("All clear");
			await button(page, "Save Progress").click();
		}
		await expect(page.getByText(/Dana Whitehorse: “LIVE CABLE”\nYou: “All clear”/)).toBeVisible();
		await button(page, "Keep Both").click();
		// Flattens the items of all sections into one list and reads the answer with the key
		// "details".
		const loadSavedAnswer = async () => {
			const [submission] = await business.control("records", { type: "Submission" });
			const items = submission.form.sections.flatMap(({ items }: { items: object[] }) => items);
			return items.find(({ key }: { key: string }) => key === "details").answer;
		};
		// The warning stays in front and the user's text follows on a new line, so neither answer
		// is lost.
		await expect.poll(loadSavedAnswer).toBe("LIVE CABLE\nAll clear");
	});

test("a logout lists the queued writes, and sends them first", async ({ page, business }) => {
	await page.goto("/");
	await page.getByRole("tab", { name: "Timesheet" }).click();
	await setNetwork(page, false);
	await button(page, "Clock In").click();
	await expect(page.getByText("Not sent yet")).toBeVisible();
	await page.getByRole("tab", { name: "More" }).click();
	await button(page, "Logout").click();
	// Offline, the logout can only warn that the write will wait. The line break before "Clock In"
	// is matched explicitly, as a dot doesn't cross lines.
	await expect(
		page.getByText(/waits on this phone until you sign in here again.*\nClock In, /),
	).toBeVisible();
	// Cancelling keeps the user signed in and the write queued for the second half of the test.
	await button(page, "Cancel").click();

	// Set before the network returns, because the queue may be sent from that moment. The 1.5
	// seconds keep the write pending while the logout is confirmed.
	await business.control("fail", { operation: "ClockIn", kind: "delay", ms: 1500, times: 1 });
	await setNetwork(page, true);
	await button(page, "Logout").click();
	await expect(page.getByText(/is sent first:\nClock In, /)).toBeVisible();
	await button(page, "Logout").click();
	await expect(page.getByText("Sending what waits on this phone…")).toBeVisible();
	await expect(page.getByText("Log In")).toBeVisible();
	// One entry rules out both a lost clock-in and one sent twice, by the queue and by the logout.
	expect(await business.control("log", { operation: "ClockIn" })).toHaveLength(1);
});
