import type { Page } from "@playwright/test";
import { prepareAnswer } from "./phone";
import { logIn } from "./session";
import { type Business, expect, test } from "./walk";

test.use({ person: null });

/** An owner who has signed up with Google or Apple, and answered the questions up to this one. */
async function logInDuringSetup(page: Page, business: Business, lastSubmittedRoute?: string) {
	const [account] = await business.control("records", { type: "Account" });
	const questionsAndAnswers = lastSubmittedRoute
		? [{ question: "last_submitted_route_mobile", answer: lastSubmittedRoute }]
		: [];
	const setupWizard = { completed: false, questionsAndAnswers };
	const fields = lastSubmittedRoute ? { setupWizard } : { setupWizard, name: "" };
	await business.control("update", { id: account.id, fields });
	await page.goto("/");
	await logIn(page, business.email("maya"));
	return account.id;
}

const nextButton = (page: Page) => page.getByRole("button", { name: "Next" });
const firstTab = (page: Page) => page.getByRole("tab").first();
const chooseAnswer = (page: Page, name: string | RegExp) =>
	page.getByRole("radio", { name }).click();

/** Loses the answer to the next save. If the service broke the connection, some browsers would repeat the request. */
async function loseNextSaveResponse(page: Page) {
	let isLost = false;
	await page.route("**/api/graphql", async (route) => {
		const isSave = route.request().postData()?.includes("mutation SetupWizard(");
		if (isLost || !isSave) return route.fallback();
		isLost = true;
		await route.fetch();
		await route.abort();
	});
}

test("a new owner is asked each question once, although answers get lost and the app is closed", async ({
	page,
	business,
}) => {
	const id = await logInDuringSetup(page, business);
	await page.getByPlaceholder("Full name").fill("Maya Okafor");
	const phoneField = page.getByPlaceholder("Phone number");
	await phoneField.fill("2085550199");
	await page.getByRole("checkbox").click();
	await phoneField.fill("");
	await expect(page.getByRole("checkbox")).toBeHidden();
	await loseNextSaveResponse(page);
	await nextButton(page).click();

	await expect(page.getByText("Tell us about your business")).toBeVisible();
	await page.reload();
	await page.getByPlaceholder("Company name").fill("Okafor Lawns");
	await nextButton(page).click();
	await expect(page.getByText("Required")).toBeVisible();
	await page.getByRole("button", { name: "Select your industry" }).click();
	await page.getByRole("button", { name: "Lawn Care & Lawn Maintenance" }).click();
	await nextButton(page).click();

	await chooseAnswer(page, "2-3 people");
	await chooseAnswer(page, "3-5 years");
	await loseNextSaveResponse(page);
	await nextButton(page).click();
	await expect(page.getByText("$50K - $150K")).toBeVisible();
	await page.reload();
	await chooseAnswer(page, "$50K - $150K");
	await nextButton(page).click();
	await chooseAnswer(page, /^Win more work/);
	await nextButton(page).click();

	await page.getByPlaceholder("Let us know").fill("A neighbour");
	await loseNextSaveResponse(page);
	await nextButton(page).click();
	await expect(page.getByText(/^Welcome,/)).toBeVisible();
	await page.reload();
	await expect(firstTab(page)).toBeVisible();

	const { name, industry, setupWizard } = await business.control("records", { id });
	expect([name, industry]).toEqual(["Okafor Lawns", "LAWN_CARE_LAWN_MAINTENANCE"]);
	expect(setupWizard).toMatchObject({
		completed: true,
		companySize: "2-3 people",
		heardAboutUs: "A neighbour",
		// Without a number there is no consent to messages.
		smsOptIn: false,
	});
	expect(setupWizard.questionsAndAnswers.toSorted()).toHaveLength(5);
});

test("an owner who wants to win work first gets the form for a quote above the tabs, once", async ({
	page,
	business,
}) => {
	await business.control("set", { experiments: { mobile_signup_goals: "on" } });
	await logInDuringSetup(page, business, "Revenue");
	await expect(page.getByText("How did you hear about Brisko?")).toBeVisible();
	await nextButton(page).click();
	await expect(page.getByText("Greenfield Lawn & Garden . . .")).toBeVisible();
	await expect(page.getByText("Welcome to Brisko, Maya")).toBeVisible();
	for (const text of ["Manage your business", "Cut down", "Win more", "What matters most"]) {
		// Each screen asks the phone, which gives a prepared answer only once.
		await prepareAnswer(page, "may the app show notices?", { status: "denied", settings: {} });
		await expect(async () => {
			// The second of two quick taps is ignored.
			await nextButton(page).click();
			await expect(page.getByText(text)).toBeVisible({ timeout: 3000 });
		}).toPass();
	}
	await chooseAnswer(page, /^Quote faster/);
	await nextButton(page).click();
	await page.getByRole("button", { name: "Do not enable notifications" }).click();
	await expect(page).toHaveURL(/HomeTab\/QuoteCreate$/);
	await page.goto("/");
	await expect(firstTab(page)).toBeVisible();
	await expect(page).toHaveURL(/HomeTab$/);
});
