import { fireEvent, render, screen } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { LocalErrorProvider } from "@/components/LoadAndError";
import type { InvoiceStatusTypeEnum } from "@/graphql/enums";
import { AuthorizationContext } from "@/providers/Authorization";
import { InvoiceActions } from "./InvoiceActions";

const buttonTexts = /^(Send|Resend|Collect payment|Collect signature|Delete invoice)$/i;

/** The buttons and the items of the menu "More", in the order of the screen. */
function renderButtons(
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
	const getButtonTexts = () =>
		screen.queryAllByText(buttonTexts).map((text) => text.props.children);
	const buttons = getButtonTexts();
	const more = screen.queryByLabelText("More");
	if (more) fireEvent.press(more);
	return [buttons, getButtonTexts().slice(buttons.length)];
}

const secondaryActions = ["Collect signature", "Delete invoice"];

it.each([
	["DRAFT", true, ["Send", "Collect Payment"]],
	["AWAITING_PAYMENT", true, ["Collect Payment", "Resend"]],
	["SENT_NOT_DUE", true, ["Collect Payment", "Resend"]],
	["PAST_DUE", true, ["Collect Payment", "Resend"]],
	["BAD_DEBT", false, ["Resend"]],
	["PAID", false, ["Resend"]],
] as const)("an invoice that is %s", (status, canCollectPayment, buttons) => {
	expect(renderButtons(status, canCollectPayment)).toEqual([buttons, secondaryActions]);
});

it("offers no actions that the user has no right to", () => {
	expect(renderButtons("PAID", false, ["deleteInvoices"])).toEqual([
		["Resend"],
		["Collect signature"],
	]);
	screen.unmount();
	expect(renderButtons("PAID", false, ["editInvoices"])).toEqual([[], []]);
});
