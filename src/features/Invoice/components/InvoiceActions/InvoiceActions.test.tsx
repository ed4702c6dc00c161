import { fireEvent, render, screen } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { LocalErrorProvider } from "@/components/LoadAndError";
import type { InvoiceStatusTypeEnum } from "@/graphql/enums";
import { InvoiceActions } from "./InvoiceActions";

const mockDenied = new Set<string>();
jest.mock("@/modules/Authentication/authorization", () => ({
	useAuthorize: () => ({ can: (right: string) => !mockDenied.has(right) }),
}));
beforeEach(() => mockDenied.clear());

const all = /^(Send|Resend|Collect payment|Collect signature|Delete invoice)$/i;

/** The buttons, and what is behind "more", in the order in which they stand. */
function offered(status: InvoiceStatusTypeEnum, canCollectPayment: boolean) {
	const nothing = () => undefined;
	render(
		<IntlProvider locale="en">
			<LocalErrorProvider>
				<InvoiceActions
					invoiceStatusType={status}
					canCollectPayment={canCollectPayment}
					onDeleteInvoice={async () => undefined}
					navigateTo={{
						collectPayment: nothing,
						collectSignature: nothing,
						invoiceReview: nothing,
						search: nothing,
					}}
				/>
			</LocalErrorProvider>
		</IntlProvider>,
	);
	const names = () => screen.queryAllByText(all).map((text) => text.props.children);
	const buttons = names();
	const more = screen.queryByLabelText("More");
	if (more) fireEvent.press(more);
	return [buttons, names().slice(buttons.length)];
}

const secondary = ["Collect signature", "Delete invoice"];

it.each([
	["DRAFT", true, ["Send", "Collect Payment"]],
	["AWAITING_PAYMENT", true, ["Collect Payment", "Resend"]],
	["SENT_NOT_DUE", true, ["Collect Payment", "Resend"]],
	["PAST_DUE", true, ["Collect Payment", "Resend"]],
	["BAD_DEBT", false, ["Resend"]],
	["PAID", false, ["Resend"]],
] as const)("an invoice that is %s", (status, canCollectPayment, buttons) => {
	expect(offered(status, canCollectPayment)).toEqual([buttons, secondary]);
});

it("offers nothing that the person may not do", () => {
	mockDenied.add("deleteInvoices");
	expect(offered("PAID", false)).toEqual([["Resend"], ["Collect signature"]]);
	screen.unmount();
	mockDenied.add("editInvoices");
	expect(offered("PAID", false)).toEqual([[], []]);
});
