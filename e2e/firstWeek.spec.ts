import { TZDate } from "@date-fns/tz";
import type { Page } from "@playwright/test";
import { addDays, format } from "date-fns";
import { simulateEvent } from "./phone";
import { controlRequest, PASSWORD, signUp } from "./session";
import { button, enterDateOrTime, expect, moreButton, openScreen, test } from "./walk";

/** Another time zone and country than the sample business's, but also one where cards can be taken. */
const TIME_ZONE = "America/Toronto";

const visibleText = (page: Page, words: string | RegExp) =>
	page.getByText(words).filter({ visible: true }).last();
const pressNext = (page: Page) => button(page, "Next").click();
const startNewRecord = async (page: Page, what: string) => {
	await button(page, "Show quick create menu").click();
	await button(page, `Create ${what}`).click();
};

test.describe("a stranger", () => {
	test.use({ person: null, timezoneId: TIME_ZONE });

	test("signs up, quotes a custom line item, books the job and is paid by card", async ({
		page,
	}) => {
		// On a busy machine, a week takes longer than other walks.
		test.slow();
		const email = `ana@lawns-${Date.now()}.example`;
		await page.goto("/");
		await signUp(page, email);

		for (const answer of ["Lawn Care & Lawn Maintenance", "2-3 people", "$50K - $150K"])
			await page.locator("select", { hasText: answer }).selectOption(answer);
		// The e-mail's link is opened on the same phone, long before the last question.
		const { access_token } = await controlRequest("/api/tokens", {
			login: email,
			password: PASSWORD,
		});
		const claims = JSON.parse(Buffer.from(access_token.split(".")[1], "base64url").toString());
		const token = encodeURIComponent(Buffer.from(`${claims.user_id}`).toString("base64"));
		await expect(visibleText(page, "Verify email")).toBeVisible();
		await simulateEvent(page, "link arrived", `brisko://VerifyEmail?t=${token}`);
		await expect(page.getByText("Verify email")).toBeHidden();
		await pressNext(page);
		await expect(visibleText(page, "Select your business priority")).toBeVisible();
		await page.reload();
		await page.getByRole("radio", { name: /^Get more customers/ }).click();
		await pressNext(page);
		for (const slide of ["Welcome to Brisko, Ana", "Manage your", "Cut down", "Win more work"]) {
			await expect(visibleText(page, slide)).toBeVisible();
			// The second of two quick taps is ignored.
			await page.waitForTimeout(400);
			await button(page, /^(Next|Get started)$/).click();
		}

		await startNewRecord(page, "Quote");
		await visibleText(page, "Start a blank quote").click();
		await page.getByLabel("First name").fill("Nora");
		await page.getByLabel("Last name").fill("Berg");
		await page.getByLabel("Property address").fill("12 Elm Way");
		await visibleText(page, "Add Email").click();
		await page.getByLabel("Email address").fill("nora@example.com");
		await button(page, "Line items").click();
		await page.getByLabel("Search").last().fill("Hedge trimming");
		await button(page, 'Add "Hedge trimming"').click();
		await page.getByLabel("Unit price").fill("120");
		await button(page, "Save").click();
		await button(page, "Review and Send").click();
		await button(page, "Send by email").click();
		await button(page, "Send Email").click();
		await expect(visibleText(page, "Awaiting Response")).toBeVisible();

		await button(page, "Approve & Schedule").click();
		await button(page, "Skip").click();
		await button(page, format(new TZDate(Date.now(), TIME_ZONE), "MMMM dd yyyy")).click();
		await button(page, "Save").click();
		await expect(visibleText(page, /^Job #\d+ for Nora Berg/)).toBeVisible();
		await moreButton(page).click();
		await button(page, "Create Invoice").click();

		await button(page, "Collect Payment").click();
		await button(page, /^Payment method/).click();
		await visibleText(page, "Set up card payments").click();
		await visibleText(page, "Get Started").click();
		await visibleText(page, "Continue").click();
		await page.getByLabel("Mobile phone number").fill("2085550199");
		await visibleText(page, "Send Code").click();
		await page.getByPlaceholder("Verification code").fill("123456");
		await button(page, "Verify").click();
		await page.frameLocator("iframe").getByText("Agree and submit").click();
		await expect(visibleText(page, "Your clients can now pay online!")).toBeVisible();
		await button(page, /close/i).click();
		await button(page, "Leave").click();

		// Back on the screen where the card was to be charged.
		await button(page, "Collect Payment").click();
		await button(page, /^Payment method/).click();
		await button(page, "Add new card").click();
		// Key by key, as users type.
		await page.getByLabel(/: number$/).pressSequentially("4242424242424242");
		await page.keyboard.type("1230");
		await page.keyboard.type("123");
		await page.getByLabel("Name on card").fill("Nora Berg");
		await button(page, "Use This Card").click();
		await button(page, /^Collect Payment button/).click();
		await expect(visibleText(page, "$120.00 payment collected")).toBeVisible();
	});
});

test.describe("a stranger in Melbourne", () => {
	const timeZone = "Australia/Melbourne";
	test.use({ person: null, timezoneId: timeZone });

	test("has Australian numbers, addresses and dates, and confirms a visit at its own hour", async ({
		page,
	}) => {
		const email = `ana@panes-${Date.now()}.example`;
		const controlBusiness = (action: string, details: object) =>
			controlRequest(`/control/${action}`, { business: email, ...details });
		await page.goto("/");
		await signUp(page, email);
		await expect(page.getByText("Set up your company")).toBeVisible();
		const [{ id }] = await controlBusiness("records", { type: "Account" });
		await controlBusiness("update", { id, fields: { setupWizard: { completed: true } } });

		await page.goto("/");
		await openScreen(page, "ClientCreate");
		await page.getByLabel("First name").fill("Nora");
		await button(page, "Add Phone Number").click();
		await page.getByRole("textbox", { name: "Phone number", exact: true }).fill("0412345678");
		await page.getByLabel("Property address").fill("12 Ryrie Street");
		await page.getByLabel("Postcode").fill("3220");
		await button(page, "Save").click();
		await expect(visibleText(page, "0412 345 678")).toBeVisible();

		await openScreen(page, "JobCreate");
		await page.getByText("Try it yourself").click();
		await button(page, "Select Existing Client").click();
		await button(page, /^Nora/).click();
		const tomorrow = addDays(new TZDate(Date.now(), timeZone), 1);
		await button(page, format(tomorrow, "MMMM dd yyyy")).click();
		await enterDateOrTime(page, "Start time", "09:00");
		await button(page, "Save").click();
		await expect(visibleText(page, format(tomorrow, "dd/MM/yyyy"))).toBeVisible();
		await button(page, "Send Booking Confirmation").click();
		await button(page, "Send by text message").click();
		const bookingText = `${format(tomorrow, "EEEE, MMMM d")} at 9:00 AM, 12 Ryrie Street.`;
		await expect(page.getByText(bookingText)).toBeVisible();
	});
});

test("Home doesn't change its offer while it is in view", async ({ page, business }) => {
	await business.control("reset", { empty: true });
	const [account] = await business.control("records", { type: "Account" });
	const createdAt = new Date(Date.now() - 60 * 24 * 3_600_000).toISOString();
	await business.control("update", { id: account.id, fields: { createdAt } });
	const quoteOffer = button(page, "Send Yourself a Quote");
	await page.goto("/");
	await expect(button(page, "Clock In")).toBeVisible();
	await expect
		.poll(() => page.evaluate(() => localStorage.getItem("brisko:@homeOffer")))
		.toContain("first action");
	await expect(button(page, "Clock In")).toBeVisible();
	await expect(quoteOffer).toBeHidden();

	await business.control("fail", { operation: "QuotesCount", kind: "delay", ms: 20_000 });
	await page.reload();
	await expect(quoteOffer).toBeVisible();
});
