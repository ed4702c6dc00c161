import { QuoteStatusTypeEnum as Status } from "@/graphql/enums";
import { type ActionPermissions, getActionsByQuoteState } from "./quoteActions";

const allPermissions: ActionPermissions = {
	readQuotes: true,
	writeQuotes: true,
	createJobs: true,
	createInvoices: true,
	deleteQuotes: true,
	showPricing: true,
	canAccessFlattenedNav: true,
};
const without = (...names: (keyof ActionPermissions)[]): ActionPermissions => ({
	...allPermissions,
	...Object.fromEntries(names.map((name) => [name, false])),
});

it.each<[string, Status, ActionPermissions, boolean, string]>([
	[
		"a draft",
		Status.DRAFT,
		allPermissions,
		false,
		"approveAndScheduleJob reviewAndSend approve delete",
	],
	["a draft with a deposit", Status.DRAFT, allPermissions, true, "approve reviewAndSend delete"],
	[
		"a sent quote, for who may not plan jobs",
		Status.AWAITING_RESPONSE,
		without("createJobs"),
		false,
		"approveAndInvoice resend approve archive delete",
	],
	[
		"the same in the classic layout",
		Status.CHANGES_REQUESTED,
		without("createJobs", "canAccessFlattenedNav"),
		false,
		"approve resend archive delete",
	],
	[
		"an approved quote that waits for its deposit",
		Status.APPROVED,
		allPermissions,
		true,
		"scheduleJob generateInvoice resend collectSignature collectDeposit archive delete",
	],
	[
		"a converted quote",
		Status.CONVERTED,
		allPermissions,
		false,
		"scheduleJob resend collectSignature delete",
	],
	[
		"an archived quote",
		Status.ARCHIVED,
		without("deleteQuotes"),
		false,
		"approveAndScheduleJob resend approve",
	],
	["somebody without prices", Status.APPROVED, without("showPricing"), true, "scheduleJob"],
	["the same on a draft", Status.DRAFT, without("showPricing"), false, ""],
	["a status that is new to the app", "PAUSED" as Status, allPermissions, false, ""],
])("offers what can be done next: %s", (_, status, permissions, isDepositDue, expected) => {
	expect(getActionsByQuoteState(status, permissions, isDepositDue).join(" ")).toBe(expected);
});
