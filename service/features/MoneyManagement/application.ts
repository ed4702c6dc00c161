import { HtmlPage } from "../../core/fileResponse";
import { createOnboarding } from "../../core/onboarding";
import type { Context, Domain, Row } from "../../core/types";

const CAPABILITIES = ["treasury", "us_bank_account_ach_payments", "card_issuing"];
const INFORMATION_DUE_AT_FIRST = ["company.tax_id", "external_account"];

/** The business's application at the card processor, empty until the owner has filled in the processor's page. */
export const moneyApplicationOf = ({ db }: Pick<Context, "db">): Row =>
	db.all("MoneyApplication")[0] ??
	db.create("MoneyApplication", { capabilities: {}, informationDueNow: INFORMATION_DUE_AT_FIRST });

/** What the application contains once the processor's page was sent. */
export const approvedApplication = {
	capabilities: Object.fromEntries(CAPABILITIES.map((name) => [name, "active"])),
	informationDueNow: ["external_account"],
};

const onboarding = createOnboarding("money_onboarding", ({ db }) => {
	db.update(moneyApplicationOf({ db }), approvedApplication);
});
export const { newOnboarding } = onboarding;

const pageWith = (title: string, text: string) =>
	new HtmlPage(`<!doctype html><meta name="viewport" content="width=device-width"><title>${title}</title>
<body style="font:17px system-ui;margin:24px;color:#1a2b22"><h1>${title}</h1><p>${text}</p></body>`);

export const rest: Domain["rest"] = {
	...onboarding.rest,
	"GET /money_receipts/:id": ({ params }) =>
		pageWith("Receipt", `Transaction ${encodeURIComponent(params.id ?? "")}`),
	"GET /money_management/tos": () => pageWith("Terms of Service", "Terms of the money account."),
};
