import { HtmlPage } from "../../core/errors";
import { createOnboarding } from "../../core/onboarding";
import type { Context, Domain, Row } from "../../core/types";

const CAPABILITIES = ["treasury", "us_bank_account_ach_payments", "card_issuing"];
const DUE = ["company.tax_id", "external_account"];

/** The business's application at the card processor, empty until the owner has filled in the processor's page. */
export const moneyApplicationOf = ({ db }: Pick<Context, "db">): Row =>
	db.all("MoneyApplication")[0] ??
	db.create("MoneyApplication", { capabilities: {}, informationDueNow: DUE });

export const approvedApplication = {
	capabilities: Object.fromEntries(CAPABILITIES.map((name) => [name, "active"])),
	informationDueNow: ["external_account"],
};

const onboarding = createOnboarding("money_onboarding", ({ db }) => {
	db.update(moneyApplicationOf({ db }), approvedApplication);
});
export const { newOnboarding } = onboarding;

export const rest: Domain["rest"] = {
	...onboarding.rest,
	"GET /money_receipts/:id": ({ params }) =>
		new HtmlPage(`<!doctype html><meta name="viewport" content="width=device-width"><title>Receipt</title>
<body style="font:17px system-ui;margin:24px;color:#1a2b22"><h1>Receipt</h1><p>Transaction ${encodeURIComponent(params.id ?? "")}</p></body>`),
	"GET /money_management/tos": () =>
		new HtmlPage(`<!doctype html><meta name="viewport" content="width=device-width"><title>Terms of Service</title>
<body style="font:17px system-ui;margin:24px;color:#1a2b22"><h1>Terms of Service</h1><p>Terms of the money account.</p></body>`),
};
