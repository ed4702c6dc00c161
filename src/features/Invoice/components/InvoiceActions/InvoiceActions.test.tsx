import { fireEvent, render, screen } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { LocalErrorProvider } from "@/components/LoadAndError";
import type { InvoiceStatusTypeEnum } from "@/graphql/enums";
import { AuthorizationContext } from "@/providers/Authorization";
import { InvoiceActions } from "./InvoiceActions";

const all = /^(Send|Resend|Collect payment|Collect signature|Delete invoice)$/i;

/** The buttons and the items of the menu "More", in the order of the screen. */
function offered(
	status: InvoiceStatusTypeEnum,
	canCollectPayment: boolean,
	denied: readonly string[] = [],
) {
	const nothing = () => undefined;
	render(
		<IntlProvider locale="en">
			<AuthorizationContext value={{ can: (right) => !denied.includes(right) }}>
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
			</AuthorizationContext>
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

it("offers no actions that the user has no right to", () => {
	expect(offered("PAID", false, ["deleteInvoices"])).toEqual([["Resend"], ["Collect signature"]]);
	screen.unmount();
	expect(offered("PAID", false, ["editInvoices"])).toEqual([[], []]);
});
