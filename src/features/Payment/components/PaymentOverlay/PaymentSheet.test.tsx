/** @jest-environment ./service/testEnvironment.js */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { useEffect, useRef } from "react";
import { cancelledByUser } from "@/graphql/submit";
import type { ContentOverlayHandle } from "@/tessaline";
import { showScreen } from "../../../../../scripts/jest/showScreen";
import { standIn } from "../../../../../scripts/jest/standIn";
import { idOf } from "../../../../../service/core/records";
import type { ChargeOutcome } from "../../charging";
import { collect } from "../../charging/collect";
import { messages } from "../../charging/messages";
import type { AddedCard } from "../../utils";
import { CollectContent } from "./CollectContent";
import { PaymentOverlay } from "./PaymentOverlay";

// No charge is made: each test sets the outcome that collect resolves with, and the sheet's own
// handling of it runs for real.
jest.mock("../../charging/collect", () => ({ collect: jest.fn() }));
// Renders nothing but records its props, so the tests act through the callbacks that the sheet
// passes, and the visible texts are those around the choice.
jest.mock("./CollectContent", () => ({ CollectContent: jest.fn(() => null) }));

standIn();

/** What the sheet passes to the part in which a payment is chosen. */
const getChoiceProps = () => jest.mocked(CollectContent).mock.lastCall![0];

/**
 * Opens the overlay through its ref, as a screen would. The effect runs after the ref has been
 * attached, and only on mount.
 */
function InvoicePayment() {
	const overlayRef = useRef<ContentOverlayHandle>(null);
	useEffect(() => overlayRef.current?.open?.(), []);
	return (
		<PaymentOverlay
			overlayRef={overlayRef}
			workObjectId={idOf("Invoice", 1022)}
			workObjectType="invoice"
			clientId={idOf("Client", 1)}
		/>
	);
}

/**
 * One shared object, since the tests compare it by identity. It isn't kept on file, so adding it
 * doesn't make the sheet refetch.
 */
const typedCard = {
	paymentMethod: { __typename: "CreditCardPaymentMethod", brand: "Visa", last4: "4242" },
	stripeId: "pm_1",
	keepCardOnFile: false,
} as AddedCard;

/**
 * Gives the texts in tree order. A text built from several children is joined, so that it compares
 * as one string. At least one text has to be there, or getAllByText throws.
 */
const visibleTexts = () =>
	screen.getAllByText(/./).map(({ props }) => [props.children].flat().join(""));

/** Charges a typed card. */
async function charge(outcome: ChargeOutcome) {
	jest.mocked(collect).mockResolvedValue(outcome);
	showScreen(InvoicePayment);
	await act(async () => {
		getChoiceProps().onAddedCard(typedCard);
		getChoiceProps().onSelectionChange({
			selectedPaymentType: "card",
			selectedPaymentMethod: typedCard.paymentMethod,
		});
		// A press right after the sheet has opened counts as a double tap.
		await new Promise((resolve) => setTimeout(resolve, 600));
	});
	// The props are read again after the update: the earlier onCollect still sees no selected type
	// and would only mark that as an error.
	await act(async () => getChoiceProps().onCollect());
}

it.each<[string, ChargeOutcome, string[]]>([
	[
		"a payment",
		{ type: "collected", paymentRecordId: "1", amount: 20 },
		["Payment Collected", "$20.00 payment collected", "View Receipt", "Done"],
	],
	[
		"an earlier payment",
		{ type: "earlier", payment: { paymentRecordId: "1", amount: 20, method: "cash" } },
		[
			"Collect payment",
			"An earlier payment went through",
			"$20.00 (Cash). Nothing more was charged or recorded now.",
			"View Receipt",
			"Done",
		],
	],
	[
		"an invoice that somebody else has collected",
		{ type: "refused", message: messages.invoiceAlreadyPaid, balance: "settled" },
		["Collect payment", "This invoice has already been paid", "Done"],
	],
	["a cancelled payment", { type: "refused", failure: cancelledByUser }, ["Collect payment"]],
])("%s ends the sheet's work or leaves the choice as it was", async (_, outcome, texts) => {
	await charge(outcome);
	expect(visibleTexts()).toEqual(texts);
	// Once an outcome has replaced the choice, the last recorded props are those from before it.
	// After a cancellation the choice is still shown, so there they are current.
	expect(getChoiceProps().addedCard).toBe(typedCard);
});

// The processor accepts a typed card for one charge only.
it.each<[string, ChargeOutcome, string, "kept" | "forgotten"]>([
	[
		"without an answer before the charge",
		{ type: "refused", message: messages.notSent },
		"No answer from the service, so nothing was charged. Please try again.",
		"kept",
	],
	[
		"after a lost connection",
		{ type: "refused", message: messages.notMade },
		"The connection was lost, and nothing was charged. Please try again.",
		"forgotten",
	],
	[
		"after a refusal",
		{ type: "refused", failure: new Error("Your card was declined.") },
		"Your card was declined.",
		"forgotten",
	],
	[
		"when less is due",
		{ type: "refused", message: messages.lessIsDue, balance: "changed" },
		"Less is due by now, so this payment wasn't taken.",
		"forgotten",
	],
	[
		"while the outcome isn't known",
		{ type: "unclear" },
		"We couldn't confirm this payment. Before anything is charged, the app will check again.",
		"forgotten",
	],
])(
	"%s, the sheet gives the reason, and a typed card is charged again only if it is unused",
	async (_, outcome, reason, card) => {
		await charge(outcome);
		// An outcome that isn't known has its own heading, as the payment may have gone through.
		const heading = outcome.type === "unclear" ? "Payment Incomplete" : "Something went wrong";
		expect(visibleTexts()).toEqual(["Collect payment", heading, reason, "Try Again"]);
		await act(async () => fireEvent.press(screen.getByText("Try Again")));
		const isKept = card === "kept";
		expect(getChoiceProps().addedCard).toBe(isKept ? typedCard : undefined);
		// Forgetting the card clears the selected type too, so a method has to be chosen anew
		// before another charge.
		expect(getChoiceProps().selection.selectedPaymentType).toBe(isKept ? "card" : undefined);
	},
);
