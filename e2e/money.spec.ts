import { button, expect, test } from "./walk";

test("a transfer goes out once, though it was pressed twice and its answer got lost", async ({
	page,
	business,
}) => {
	const transfers = async () => {
		const all = await business.tell("records", { type: "MoneyManagementTransaction" });
		return all.filter(({ amount }: { amount: number }) => amount === -250).length;
	};
	await page.goto("/");
	await page.getByRole("tab", { name: "More" }).click();
	await button(page, "Money").click();
	await button(page, "move money").click();
	await page.getByRole("radio", { name: /First Idaho Bank/ }).click();
	await button(page, "Continue").click();
	await page.getByRole("radio", { name: /Standard/ }).click();
	await button(page, "Continue").click();
	await page.getByLabel("Amount").fill("250");
	await button(page, "Continue").click();
	await button(page, "Transfer funds").dblclick();

	const code = page.getByLabel("Enter the two factor authentication verification code");
	await code.fill("123456");
	const operation = "MoneyManagementInitiateOutboundTransfer";
	await business.tell("fail", { operation, kind: "dropDuring", times: 1 });
	await button(page, "Verify").click();
	await expect(page.getByText("Transfer initiated")).toBeVisible();
	expect(await transfers()).toBe(1);
	await button(page, "Done").click();
	await expect(page.getByText("$6,232.15")).toBeVisible();
});

test("the account and its first card are made once, though the line breaks while the service is at work", async ({
	page,
	business,
}) => {
	const kinds = ["MoneyManagementAccount", "Card", "CardHolder", "MoneyManagementTransaction"];
	const records = async (type: string): Promise<{ id: string }[]> =>
		business.tell("records", { type });
	for (const kind of kinds)
		for (const { id } of await records(kind)) await business.tell("remove", { id });
	const breakDuring = (operation: string) =>
		business.tell("fail", { operation, kind: "dropDuring", times: 1 });

	await breakDuring("MoneyManagementCreateAccount");
	await page.goto("/");
	await page.getByRole("tab", { name: "More" }).click();
	await button(page, "Money").click();
	const firstName = page.getByLabel("Legal first name");
	const goOn = button(page, "Complete application");
	await expect(goOn.or(firstName)).toBeVisible();
	if (await goOn.isVisible()) await goOn.click();
	await firstName.fill("Maya");
	await page.getByLabel("Legal last name").fill("Okafor");
	await page.getByLabel("Business name printed on card").fill("Greenfield");
	await button(page, "Complete").click();

	await page.getByLabel("Enter the two factor authentication verification code").fill("123456");
	await breakDuring("MoneyManagementCreateCardHolderAndIssueCard");
	await button(page, "Verify").click();
	await expect(page.getByText("Checking whether it went through…")).toBeVisible();
	await expect(page.getByText("Your card is on the way!")).toBeVisible();
	for (const kind of kinds.slice(0, 2)) expect(await records(kind)).toHaveLength(1);
});
