import type { ApolloClient } from "@apollo/client";
import type { AddedCard, CreditCardPaymentMethod } from "../utils";
import { getChargeSteps } from "./chargeSteps";
import type { Charge } from "./types";

const createCard = (uuid: string) =>
	({ __typename: "CreditCardPaymentMethod", uuid, last4: "4242" }) as CreditCardPaymentMethod;
const bankAccount = {
	__typename: "BankAccountPaymentMethod",
	uuid: "account",
	last4: "6789",
	bankName: "Boise Valley",
	defaultMethod: false,
} as const;
const createAddedCard = (keepCardOnFile: boolean): AddedCard => ({
	paymentMethod: createCard(keepCardOnFile ? "kept" : ""),
	stripeId: "pm_1",
	keepCardOnFile,
});
const createCharge = (
	method: Charge["method"],
	workObjectType: Charge["workObjectType"] = "invoice",
) => ({ workObjectType, workObjectId: "1", amount: 99.5, tipAmount: 0, method }) as const;

/** A service that gives these answers, one after the other. */
const createService = (...answers: object[]) => {
	const mutate = jest.fn(async (_: { variables: object }) => answers.shift() ?? {});
	const getSentVariables = () => mutate.mock.calls.map(([{ variables }]) => variables);
	return { client: { mutate } as unknown as ApolloClient, getSentVariables };
};
const paymentRecord = { id: "paid", client: null };
const onNextRequest = jest.fn();

it.each([
	["a card on file", createCard("old"), undefined, { briskoPaymentsPaymentMethodId: "old" }],
	[
		"a card entered now and kept",
		"added",
		createAddedCard(true),
		{ briskoPaymentsPaymentMethodId: "kept" },
	],
	["a card entered now", "added", createAddedCard(false), { paymentMethodId: "pm_1" }],
	[
		"a card on file after another was entered",
		createCard("old"),
		createAddedCard(false),
		{ briskoPaymentsPaymentMethodId: "old" },
	],
] as const)("charges %s by the right id", async (_, selected, addedCard, id) => {
	const service = createService({ data: { createPayment: { paymentRecord, errors: [] } } });
	const selectedCard = selected === "added" ? addedCard?.paymentMethod : selected;
	const request = { selectedCard, addedCard };
	const steps = getChargeSteps(service.client, createCharge("card"), request, {});
	expect(await steps?.send(undefined, onNextRequest)).toMatchObject({ paymentRecord });
	expect(service.getSentVariables()).toEqual([
		{
			amount: "99.5",
			tipAmount: "0",
			attachedToId: "1",
			attachedToType: "invoice",
			paymentType: "moto",
			paymentOrigin: "api_origin",
			...id,
		},
	]);
});

it("confirms a payment that the card's bank asks about, and reads it though its client can't be seen", async () => {
	const unreadable = new Error("You may not see e-mail addresses");
	const service = createService(
		{ data: { createPayment: { paymentIntentId: "pi", errors: [], paymentRecord: null } } },
		{ data: { confirmPayment: { errors: [], paymentRecord } }, error: unreadable },
	);
	const steps = getChargeSteps(
		service.client,
		createCharge("card"),
		{ selectedCard: createCard("old") },
		{},
	);
	expect(await steps?.send(undefined, onNextRequest)).toMatchObject({ paymentRecord, errors: [] });
	expect(service.getSentVariables()[1]).toEqual({ paymentIntentId: "pi" });
	expect(onNextRequest).toHaveBeenCalledTimes(1);
});

it("doesn't charge again when only the record of a payment can't be read", async () => {
	const error = new Error("You may not see this client");
	const createPayment = { paymentIntentId: "pi", errors: [], paymentRecord: null };
	const refused = { errors: [{ message: "This payment has already been captured" }] };
	const service = createService(
		{ data: { createPayment }, error },
		{ data: { confirmPayment: refused } },
	);
	const steps = getChargeSteps(
		service.client,
		createCharge("card"),
		{ selectedCard: createCard("old") },
		{},
	);
	// Neither a payment nor a refusal, so the caller searches for the payment.
	expect(await steps?.send(undefined, onNextRequest)).toMatchObject({
		paymentRecord: null,
		errors: [],
		failure: error,
	});
	expect(service.getSentVariables()).toHaveLength(1);
});

it.each([
	["invoice", "cheque", { checkNumber: "118" }, { checkPaymentDetails: { checkNumber: "118" } }],
	["quote", "cash", { checkNumber: "118" }, { cashPaymentDetails: {} }],
	[
		"quote",
		"zelle",
		{ zelleConfirmationNumber: "Z", details: "at the door" },
		{ zellePaymentDetails: { confirmationNumber: "Z", details: "at the door" } },
	],
] as const)(
	"records on the %s what was paid by %s",
	async (type, method, details, expectedDetails) => {
		const service = createService({ data: { data: { paymentRecord, userErrors: [] } } });
		const steps = getChargeSteps(
			service.client,
			{ ...createCharge(method, type), entryDate: "2026-04-30T18:00:00.000Z" },
			{},
			details,
		);
		expect(await steps?.send(undefined, onNextRequest)).toMatchObject({ paymentRecord });
		expect(service.getSentVariables()).toMatchObject([
			{
				input: {
					[`${type}Id`]: "1",
					amount: 99.5,
					entryDate: "2026-04-30T18:00:00.000Z",
					paymentDetails: expectedDetails,
				},
			},
		]);
	},
);

it("debits a bank account, and takes nothing else", async () => {
	const service = createService({ data: { achPayment: { paymentRecord, errors: [] } } });
	const debit = createCharge("ach_bank_transfer");
	await getChargeSteps(service.client, debit, { selectedCard: bankAccount }, {})?.send(
		undefined,
		onNextRequest,
	);
	expect(service.getSentVariables()).toMatchObject([
		{ paymentMethodUuid: "account", amount: "99.5" },
	]);
	expect(
		getChargeSteps(service.client, debit, { selectedCard: createCard("old") }, {}),
	).toBeUndefined();
	expect(getChargeSteps(service.client, createCharge("reader"), {}, {})).toBeUndefined();
});
