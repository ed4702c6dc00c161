/*
 * Drives the app in a browser while writes are queued, slow or cut off, and checks how they get
 * along with a colleague's changes. `business.tell` works beside the page: it reads and edits
 * records, arranges delays and failures, and reads the log of operations. The visit tests pick a
 * visit from the records, open its screen, and then check both the screen and the records. Order
 * matters: a delay has to be arranged before the tap that starts its operation, and a change meant
 * to overtake an offline write has to land before the network returns.
 */
import type { Page } from "@playwright/test";
import { setNetwork } from "./phone";
import { PASSWORD, post } from "./session";
import { type Business, button, expect, openScreen, pressBack, test } from "./walk";

/* Writes that were queued on a phone, and what colleagues did meanwhile. */

interface Visit {
	id: string;
	jobId: string;
	isComplete: boolean;
	/**
	 * Without a value the visit counts as not billed; the tests wait for a truthy id here to know
	 * that an invoice was made.
	 */
	invoiceId?: string;
}
/**
 * Filters here, after fetching every visit, completed ones included. Callers destructure or cast
 * the result without a check, so the business has to start with a suitable open visit.
 */
const openVisits = async (business: Business): Promise<Visit[]> =>
	(await business.tell("records", { type: "Visit" })).filter(
		({ isComplete }: Visit) => !isComplete,
	);
/** A phone without screens, which sends what a user's app would. */
async function phoneOf(email: string) {
	const { access_token } = await post("/api/tokens", { login: email, password: PASSWORD });
	// The token stays in this closure, so one sign-in serves any number of requests by the same
	// user.
	return async (query: string, variables: object) => {
		const answer = await fetch(`${process.env.SERVICE}/api/graphql`, {
			method: "POST",
			headers: { "Content-Type": "application/json", "x-api-access-token": access_token },
			body: JSON.stringify({ query, variables }),
		});
		// A refused GraphQL request comes back as a body with `errors` and doesn't throw, so a
		// caller that depends on success has to look for that entry.
		return answer.json();
	};
}
/**
 * Waits for the heading, so that the next tap can't hit the previous screen. `last()` settles on
 * one element if several match, because Playwright refuses an ambiguous locator.
 */
async function show(page: Page, { id }: Visit) {
	await openScreen(page, `VisitView ${id}`);
	await expect(page.getByText(/^Visit for /).last()).toBeVisible();
}
/**
 * Without `choice`, a question that follows the completion is left open, and the caller has to
 * deal with it.
 */
async function complete(page: Page, choice?: string) {
	await button(page, "Complete Visit").click();
	// `isVisible` looks once and doesn't wait. If the reminder is there, the first tap has only
	// opened it, and the second tap is the one that completes the visit.
	if (await page.getByText(/^Before you go/).isVisible())
		await button(page, "Complete Visit").click();
	if (choice) await button(page, choice).click();
}
/** Completes a visit that is billed by itself, with "Invoice Now". The service takes `ms` milliseconds to complete it. */
async function billSlowly(page: Page, business: Business, ms: number): Promise<Visit> {
	const jobs: { id: string; billingType: string }[] = await business.tell("records", {
		type: "Job",
	});
	// The billing type is on the job and not on the visit, hence the lookup: a visit with jobId J1
	// passes if job J1 is "VISIT_BASED", and fails if J1 is "FIXED_PRICE".
	const isBilled = ({ jobId }: Visit) =>
		jobs.some(({ id, billingType }) => id === jobId && billingType === "VISIT_BASED");
	const visit = (await openVisits(business)).find(isBilled) as Visit;
	await page.goto("/");
	await show(page, visit);
	// Arranged before the tap, or the completion could pass undelayed. `times: 1` limits the delay
	// to one call.
	await business.tell("fail", { operation: "VisitComplete", kind: "delay", ms, times: 1 });
	await complete(page, "Invoice Now");
	// Returns without waiting for the service, so callers act while the completion is still under
	// way.
	return visit;
}
/**
 * What a colleague's completion writes. The time is taken once, when the module loads, and shared
 * by the tests that use it.
 */
const completed = { isComplete: true, completedAt: new Date().toISOString() };

test("a visit that was completed and reopened offline stays billed if the office has billed it meanwhile", async ({
	page,
	business,
}) => {
	// Any open visit will do here, so the first one is taken.
	const [visit] = (await openVisits(business)) as [Visit];
	await page.goto("/");
	await show(page, visit);
	// Goes offline only after the visit is on the screen, so that the taps below work on data the
	// phone already has.
	await setNetwork(page, false);
	await complete(page);
	// `complete` got no choice, so a question may still cover the screen. Its wording varies, and
	// the pattern accepts either way of leaving the job unbilled.
	const leave = button(page, /^(Leave Job Open|Invoice Later)$/);
	if (await leave.isVisible()) await leave.click();
	await button(page, "Completed").click();
	await button(page, "Reopen Visit").click();
	await expect(button(page, "Complete Visit")).toBeVisible();

	// Any existing invoice serves, since only its id is needed to mark the visit as billed.
	const [invoice] = await business.tell("records", { type: "Invoice" });
	// Has to land while the phone is offline, so that the queued writes meet a visit that is
	// already billed.
	await business.tell("update", { id: visit.id, fields: { ...completed, invoiceId: invoice.id } });
	await setNetwork(page, true);
	// A fixed wait, because the checks below expect that nothing changes: a poll would pass at
	// once, before the phone had time to send anything.
	await page.waitForTimeout(2000);
	expect(await business.tell("records", { id: visit.id })).toMatchObject({
		isComplete: true,
		invoiceId: invoice.id,
	});
	// The record alone could look right by chance of timing; the empty log shows that no reopening
	// reached the service.
	expect(await business.tell("log", { operation: "VisitUncomplete" })).toEqual([]);
});

test("a visit that is reopened while its completion is under way isn't billed", async ({
	page,
	business,
}) => {
	// Three seconds leave room for both taps below while the completion is unanswered.
	const visit = await billSlowly(page, business, 3000);
	await button(page, "Completed").click();
	await button(page, "Reopen Visit").click();
	// The reopening has to be logged before the wait starts, or the wait could end before a wrong
	// invoice had its chance.
	await expect
		.poll(async () => (await business.tell("log", { operation: "VisitUncomplete" })).length)
		.toBe(1);
	await page.waitForTimeout(1500);
	expect(await business.tell("log", { operation: "InvoiceCreateFromVisits" })).toEqual([]);
	expect((await business.tell("records", { id: visit.id })).isComplete).toBe(false);
});

test("a visit says that its invoice is being made, and a toast leads there if the user has left", async ({
	page,
	business,
}) => {
	// The four seconds keep the notice up long enough to be read and the screen to be left before
	// the invoice exists.
	await billSlowly(page, business, 4000);
	await expect(page.getByText("The invoice is being made.")).toBeVisible();
	await pressBack(page);
	await expect(page.getByText("The invoice is ready.")).toBeVisible();
	await button(page, "Open invoice").click();
	// Following the toast has to dismiss it as well, not only change the screen.
	await expect(page.getByText("The invoice is ready.")).toBeHidden();
	await expect(page).toHaveURL(/invoice/i);
});

test("a user whose timer runs on a visit can stop it after a colleague has completed the visit", async ({
	page,
	business,
}) => {
	const [visit] = (await openVisits(business)) as [Visit];
	await page.goto("/");
	await show(page, visit);
	await button(page, "Start Visit").click();
	await expect(button(page, "Pause Time")).toBeVisible();
	// Reads the records anew at each call, so that it can be polled. Entries of other visits, and
	// those no longer ticking, don't count.
	const running = async () =>
		(await business.tell("records", { type: "TimeSheetEntry" })).filter(
			({ ticking, visitId }: { ticking: boolean; visitId: string }) =>
				ticking && visitId === visit.id,
		);
	// The timer has to be in the records before the colleague completes the visit, otherwise the
	// two writes could arrive in the wrong order.
	await expect.poll(running).toHaveLength(1);
	await business.tell("update", { id: visit.id, fields: completed });
	// Makes the app start again with a running timer on a completed visit, so it can't rely on
	// what it held in memory.
	await page.reload();
	await expect(button(page, "Pause Time")).toBeVisible();
	await show(page, visit);
	await expect(button(page, "Completed")).toBeVisible();
	await button(page, "Pause Time").click();
	await expect.poll(running).toHaveLength(0);
	await expect(button(page, "Pause Time")).toBeHidden();
});

test("“Close Job & Invoice Now” ends once the user declines to bill again what a colleague has billed", async ({
	page,
	business,
}) => {
	const open = await openVisits(business);
	const jobs = await business.tell("records", { type: "Job" });
	// The job needs a fixed price, no progress invoicing schedule and at least one open visit. The
	// last condition ensures that the destructuring below finds a visit.
	const job = jobs.find(
		({ id, ...one }: { id: string; billingType: string; progressInvoicingScheduleId?: string }) =>
			one.billingType === "FIXED_PRICE" &&
			!one.progressInvoicingScheduleId &&
			open.some(({ jobId }) => jobId === id),
	);
	// Leaves the job with one open visit, so that completing it can close the job. With open
	// visits A, B and C, `last` is A, while B and C are removed.
	const [last, ...others] = open.filter(({ jobId }) => jobId === job.id) as [Visit, ...Visit[]];
	for (const { id } of others) await business.tell("remove", { id });
	const isOpen = { isComplete: false, completedAt: null };
	await business.tell("update", { id: last.id, fields: isOpen });

	await page.goto("/");
	await show(page, last);
	// Ensures that the phone has loaded the visit before the colleague bills the job behind its
	// back.
	await expect(button(page, "Complete Visit")).toBeVisible();
	const send = await phoneOf(business.email("tom"));
	const billJob = `mutation ($jobId: EncodedId!) {
		invoiceCreateFromJob(jobId: $jobId, origin: NEW_MOBILE) { invoice { id } }
	}`;
	// Without this check a refused mutation would go unnoticed, and the test would fail later for
	// want of an invoice.
	expect(await send(billJob, { jobId: job.id })).not.toHaveProperty("errors");
	await complete(page, "Close Job & Invoice Now");
	await expect(page.getByText("This job is fully invoiced")).toBeVisible();
	await button(page, "Cancel").click();
	await expect(button(page, "Completed")).toBeVisible();
	// Count zero is stricter than hidden: no reminder of unfinished work may remain in the page at
	// all.
	await expect(page.getByText(/isn't done yet/)).toHaveCount(0);
});

test("“Close Job & Invoice Now” survives the end of the app, and says what prevents it", async ({
	page,
	context,
	business,
}) => {
	const jobs: { id: string; billingType: string }[] = await business.tell("records", {
		type: "Job",
	});
	const open = await openVisits(business);
	const job = jobs.find(
		({ id, billingType }) =>
			billingType === "VISIT_BASED" && open.some(({ jobId }) => jobId === id),
	);
	const [last, ...others] = open.filter(({ jobId }) => jobId === job?.id) as [Visit, ...Visit[]];
	for (const { id } of others) await business.tell("remove", { id });
	await page.goto("/");
	await show(page, last);
	// Holds this request for five seconds, which gives the test time to close the page before the
	// job is closed.
	await business.tell("fail", {
		operation: "jobCloseVisitInfo",
		kind: "delay",
		ms: 5000,
		times: 1,
	});
	await complete(page, "Close Job & Invoice Now");
	// The completion has to be stored before the page goes, so that only the rest of the work is
	// left over.
	await expect
		.poll(async () => (await business.tell("records", { id: last.id })).isComplete)
		.toBe(true);
	await page.close();
	// Copies the completed visit without its id, so that the new record is a visit of its own.
	// Being open and on the same job, it stands in the way of closing that job.
	const { id: _, ...fields } = await business.tell("records", { id: last.id });
	await business.tell("create", {
		type: "Visit",
		fields: { ...fields, isComplete: false, completedAt: null },
	});

	// A page in the same browser context shares storage with the closed one, which is what lets
	// the app find its unfinished work.
	const restarted = await context.newPage();
	await restarted.goto("/");
	await show(restarted, last);
	// The dot after "&" accepts any one character there, such as an ordinary or a non-breaking
	// space.
	await expect(restarted.getByText(/Close Job &.Invoice Now.* isn't done yet/)).toBeVisible();
	await restarted.getByText("Decide").click();
	await button(restarted, "Close Job & Invoice Now").click();
	const question = restarted.getByText(/^Remove|^Delete/).last();
	await expect(question).toBeVisible();
	await question.click();
	await expect(restarted.getByText("Invoice", { exact: true }).first()).toBeVisible();
	await expect
		.poll(async () => (await business.tell("records", { id: last.id })).invoiceId)
		.toBeTruthy();
	await show(restarted, last);
	await expect(button(restarted, "Completed")).toBeVisible();
	await expect(restarted.getByText(/isn't done yet/)).toBeHidden();
});

test("“Close Job & Invoice Later” is done, though the app ended before the answer", async ({
	page,
	context,
	business,
}) => {
	const open = await openVisits(business);
	const jobs = await business.tell("records", { type: "Job" });
	// Open visits of several jobs can pass, so the loop below compares jobs before it removes.
	// With visits on J1, J1 and J2, the second is removed and the third stays.
	const [last, ...others] = open.filter(
		({ jobId }) =>
			jobs.find(({ id }: { id: string }) => id === jobId).billingType === "VISIT_BASED",
	) as [Visit, ...Visit[]];
	for (const { id, jobId } of others)
		if (jobId === last.jobId) await business.tell("remove", { id });
	await page.goto("/");
	await show(page, last);
	// The poll below still expects the job to be closed in the records, so the app loses the
	// answer and not the effect.
	await business.tell("fail", { operation: "jobClose", kind: "cutOff", times: 1 });
	await complete(page, "Close Job & Invoice Later");
	await expect
		.poll(async () => (await business.tell("records", { id: last.jobId })).completedAt)
		.toBeTruthy();
	await page.close();
	await business.tell("heal");

	const restarted = await context.newPage();
	await restarted.goto("/");
	await show(restarted, last);
	await expect(button(restarted, "Completed")).toBeVisible();
	await expect(restarted.getByText(/isn't done yet/)).toHaveCount(0);
});

test("a note whose job was deleted is reported, and can go with the next note, photo included", async ({
	page,
	business,
}) => {
	// Keeps the first visit of each job, so that the two belong to different jobs. For jobs J1,
	// J1, J2 the first matches are at 0, 0 and 2, so positions 0 and 2 stay.
	const [visit, other] = (await openVisits(business)).filter(
		({ jobId }, at, all) => all.findIndex((one) => one.jobId === jobId) === at,
	) as [Visit, Visit];
	await page.goto("/");
	await show(page, visit);
	await page.getByRole("tab", { name: "Notes" }).last().click();
	await button(page, "Add Note").click();
	await page.getByRole("button", { name: "Attach files" }).click();
	await page.getByRole("button", { name: "Take a photo" }).click();
	await page.getByRole("button", { name: "Take photo" }).click();
	await page.getByRole("button", { name: "Done" }).click();
	await expect(page.getByRole("button", { name: /^photo_/ })).toBeVisible();
	await page.getByPlaceholder("Write a note to your team").fill("Water in the cellar");
	await setNetwork(page, false);
	await button(page, "Save").click();
	await expect(page.getByText("Waiting to sync until online")).toBeVisible();
	// Removes the job's visits, completed ones too, before the job itself, so that none is left
	// pointing to a missing job.
	for (const { id, jobId } of await business.tell("records", { type: "Visit" }))
		if (jobId === visit.jobId) await business.tell("remove", { id });
	await business.tell("remove", { id: visit.jobId });
	await setNetwork(page, true);
	await expect(page.getByText(/has been deleted\. Add a note/)).toBeVisible({ timeout: 15_000 });
	await button(page, "OK").click();

	await show(page, other);
	await page.getByRole("tab", { name: "Notes" }).last().click();
	await button(page, "Add Note").click();
	await page.getByText("Add It Here").click();
	await button(page, "Save").click();
	// Yields undefined until the note has arrived on the other job; the length check then fails
	// and the poll tries again.
	const saved = async () =>
		(await business.tell("records", { type: "JobNote" }))
			.filter(({ ownerId }: { ownerId: string }) => ownerId === other.jobId)
			.find(({ message }: { message: string }) => message === "Water in the cellar");
	await expect.poll(async () => (await saved())?.fileAttachments).toHaveLength(1);
	// The rescued note may be offered only until it is used: a further new note must not bring it
	// back.
	await button(page, "Add Note").click();
	await expect(page.getByText("Add It Here")).toBeHidden();
});

// The same conflict is met in three states of the user's answer: saved and queued, kept as a
// draft, or typed and not saved.
for (const place of ["a save that waits", "a draft", "an open form"])
	test(`an answer in ${place} replaces a colleague's warning only after a question`, async ({
		page,
		business,
	}) => {
		const isDraft = place === "a draft";
		const isOpen = place === "an open form";
		if (isDraft) await business.tell("set", { flags: { job_form_async_submissions: "off" } });
		const jobs: { id: string; formIds?: string[] }[] = await business.tell("records", {
			type: "Job",
		});
		// With exactly one form on the job, `formIds[0]` below is sure to be the form that gets
		// opened.
		const job = jobs.find(({ formIds }) => formIds?.length === 1);
		const visit = (await openVisits(business)).find(({ jobId }) => jobId === job?.id) as Visit;
		await page.goto("/");
		await show(page, visit);
		await setNetwork(page, false);
		const form = button(page, /^Site safety checklist/);
		await form.click();
		await page.getByLabel("Describe them").fill("All clear");
		// The open form is left as it is, with its text unsaved, while the other two cases save
		// first and return to the visit.
		if (!isOpen) await button(page, "Save Progress").click();
		if (isDraft) await button(page, "Return Later").click();
		if (!isOpen) await expect(form).toBeVisible();

		const dana = await phoneOf(business.email("dana"));
		await dana(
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
		// A draft has to be opened again to meet the colleague's answer. The queued save needs no
		// tap, because the network's return sets it off.
		if (isDraft) await form.click();
		if (isDraft || isOpen) {
			await expect(page.getByText(/by Dana Whitehorse$/)).toBeVisible();
			// The colleague's answer is announced, but it must not overwrite what the user typed.
			await expect(page.getByLabel("Describe them")).toHaveValue("All clear");
			await button(page, "Save Progress").click();
		}
		await expect(page.getByText(/Dana Whitehorse: “LIVE CABLE”\nYou: “All clear”/)).toBeVisible();
		await button(page, "Keep Both").click();
		const answer = async () => {
			const [submission] = await business.tell("records", { type: "Submission" });
			// Items are nested in sections, so they are joined into one list before the search by
			// key.
			const items = submission.form.sections.flatMap(({ items }: { items: object[] }) => items);
			return items.find(({ key }: { key: string }) => key === "details").answer;
		};
		// Keeping both joins the answers with a line break, the colleague's first and the user's
		// second.
		await expect.poll(answer).toBe("LIVE CABLE\nAll clear");
	});

test("a logout lists the queued writes, and sends them first", async ({ page, business }) => {
	await page.goto("/");
	await page.getByRole("tab", { name: "Timesheet" }).click();
	await setNetwork(page, false);
	await button(page, "Clock In").click();
	await expect(page.getByText("Not sent yet")).toBeVisible();
	await page.getByRole("tab", { name: "More" }).click();
	await button(page, "Logout").click();
	// The dot doesn't match a line break, so the explicit one requires the list of writes to start
	// on a line of its own.
	await expect(
		page.getByText(/waits on this phone until you sign in here again.*\nClock In, /),
	).toBeVisible();
	await button(page, "Cancel").click();

	// The delay keeps the "Sending" message up long enough to be seen. It is arranged before the
	// network returns, since the queue may start at once.
	await business.tell("fail", { operation: "ClockIn", kind: "delay", ms: 1500, times: 1 });
	await setNetwork(page, true);
	await button(page, "Logout").click();
	await expect(page.getByText(/is sent first:\nClock In, /)).toBeVisible();
	await button(page, "Logout").click();
	await expect(page.getByText("Sending what waits on this phone…")).toBeVisible();
	await expect(page.getByText("Log In")).toBeVisible();
	// Exactly one: the clock-in was sent before the logout, and the queue and the logout didn't
	// both send it.
	expect(await business.tell("log", { operation: "ClockIn" })).toHaveLength(1);
});
