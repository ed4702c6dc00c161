import { QuoteStatusTypeEnum as Status } from "@/graphql/enums";
import { type ActionRights, getActionsByQuoteState } from "./quoteActions";

const everything: ActionRights = {
	readQuotes: true,
	writeQuotes: true,
	createJobs: true,
	createInvoices: true,
	deleteQuotes: true,
	showPricing: true,
	canAccessFlattenedNav: true,
};
const without = (...rights: (keyof ActionRights)[]): ActionRights => ({
	...everything,
	...Object.fromEntries(rights.map((right) => [right, false])),
});

it.each<[string, Status, ActionRights, boolean, string]>([
	[
		"a draft",
		Status.DRAFT,
		everything,
		false,
		"approveAndScheduleJob reviewAndSend approve delete",
	],
	["a draft with a deposit", Status.DRAFT, everything, true, "approve reviewAndSend delete"],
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
		everything,
		true,
		"scheduleJob generateInvoice resend collectSignature collectDeposit archive delete",
	],
	[
		"a converted quote",
		Status.CONVERTED,
		everything,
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
	["a status that is new to the app", "PAUSED" as Status, everything, false, ""],
])("offers what can be done next: %s", (_, status, may, isDepositDue, expected) => {
	expect(getActionsByQuoteState(status, may, isDepositDue).join(" ")).toBe(expected);
});
