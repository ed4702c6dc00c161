import type { Page } from "@playwright/test";
import { send, setNetwork } from "./phone";
import { type Business, expect, test } from "./walk";

const codeOf = (business: Business) => `sms-nina+${/\+(.+)@/.exec(business.email("nina"))?.[1]}`;

/** What the phone's native module sends the app after an invitation's link was followed. */
const receive = (page: Page, deep_link_sub2: string) =>
	send(page, "deferred link", {
		action: "JoinTeam",
		values: { deep_link_sub1: "sms", deep_link_sub2 },
	});

/** The lifetime of the new member's tokens. The app renews them whenever they are refused. */
const USABLE_SECONDS = 3;

const landing = (page: Page) => page.getByText("Sign Up Free");
const goOn = (page: Page) => page.getByRole("button", { name: "Continue" });
const skip = (page: Page) => page.getByRole("button", { name: "Not right now" });
const password = (page: Page) => page.getByPlaceholder("Password");

// An earlier run may have used the invitation, if the service is still running.
test.beforeEach(({ business }) => business.tell("reset"));

test.describe("an invited worker", () => {
	test.use({ person: null });

	test("joins although the answer gets lost, is asked everything once, and never sees the form again", async ({
		page,
		business,
	}) => {
		await page.goto("/");
		await expect(landing(page)).toBeVisible();
		await receive(page, codeOf(business));
		await expect(
			page.getByText("you've been added to the Greenfield Lawn & Garden team"),
		).toBeVisible();
		await page.getByPlaceholder("Name", { exact: true }).fill("Nina D.");
		await password(page).fill("nina-pass");

		await business.tell("set", { tokenLife: USABLE_SECONDS });
		await business.tell("fail", { operation: "AcceptInvitation", kind: "dropAfter", times: 1 });
		await goOn(page).click();

		await expect(page.getByText("Stay up to date on your")).toBeVisible();
		await skip(page).dblclick();
		await expect(page.getByText("Navigate through your day with ease")).toBeVisible();
		await page.waitForTimeout(500);
		await skip(page).click();
		await expect(page.getByText("Capture job details on-site")).toBeVisible();
		await page.waitForTimeout(500);
		await skip(page).click();
		await expect(page.getByText("You're all set, Nina D.!")).toBeVisible();
		expect(await business.tell("log", { operation: "AcceptInvitation" })).toHaveLength(1);

		// Each prompt replaces the one before, so Back leads to none of them.
		expect(await page.evaluate(() => history.length)).toBeLessThanOrEqual(2);
		await page.getByRole("button", { name: "Get Started" }).click();
		await expect(page.getByRole("tab").first()).toBeVisible();

		// When she is signed out later, the invitation is no longer used.
		await business.tell("fail", { operation: "POST /tokens/refresh", kind: "status", status: 401 });
		await expect(async () => {
			// Back online, the app fetches the user, and renews an expired token first.
			await setNetwork(page, false);
			await setNetwork(page, true);
			await expect(landing(page)).toBeVisible({ timeout: 1000 });
		}).toPass();
	});

	test("with a used invitation logs in, and an unknown one leads back to the landing", async ({
		page,
		business,
	}) => {
		await page.goto("/");
		await expect(landing(page)).toBeVisible();
		await receive(page, codeOf(business).replace("nina", "nobody"));
		await expect(page.getByText("Don't have an invitation?")).toBeVisible();
		await expect(password(page)).toBeHidden();
		await page.waitForTimeout(350);
		await page.getByRole("button", { name: "Back" }).click();
		await expect(landing(page)).toBeVisible();

		const [nina] = (await business.tell("records", { type: "User" })).filter(
			({ status }: { status: string }) => status === "INVITED",
		);
		await business.tell("update", { id: nina.id, fields: { status: "ACTIVATED" } });
		await receive(page, codeOf(business));
		await expect(page.getByText("This invite has already been accepted.")).toBeVisible();
		await page.waitForTimeout(350);
		await page.getByRole("button", { name: "Back" }).click();
		await expect(landing(page)).toBeVisible();
	});
});

test("an invitation signs another user out, but not before hours that wait were offered to be sent", async ({
	page,
	business,
}) => {
	const entries = async () => (await business.tell("records", { type: "TimeSheetEntry" })).length;
	const count = await entries();
	await page.goto("/");
	await page.getByRole("tab", { name: "Timesheet" }).click();
	await setNetwork(page, true, "ClockIn");
	await page.getByRole("button", { name: "Clock In" }).filter({ visible: true }).click();
	await expect(page.getByText("Not sent yet")).toBeVisible();
	await receive(page, codeOf(business));
	await expect(page.getByText(/is sent first:\nClock In, /)).toBeVisible();
	await page.getByRole("button", { name: "Cancel" }).click();
	await expect(page.getByRole("tab").first()).toBeVisible();

	await setNetwork(page, true);
	await expect.poll(entries, { timeout: 40_000 }).toBe(count + 1);
	await expect(page.getByText("Not sent yet")).toBeHidden();
	await receive(page, codeOf(business));
	await expect(page.getByText("You’ve been logged out of your other account")).toBeVisible();
	await expect(password(page)).toBeVisible();
});
