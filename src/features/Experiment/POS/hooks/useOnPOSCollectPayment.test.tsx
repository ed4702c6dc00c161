/** @jest-environment ./service/testEnvironment.js */
import { act, waitFor } from "@testing-library/react-native";
import { lastSale } from "@/utils/lastSale";
import { SESSION_STORAGE_KEY, storage } from "@/utils/storage";
import { showScreen } from "../../../../../scripts/jest/showScreen";
import { standIn } from "../../../../../scripts/jest/standIn";
import type { Row } from "../../../../../service/core/types";
import { POSCheckoutWizard, usePOSCheckoutWizard } from "../views/POSCheckout/wizard";
import { useOnPOSCollectPayment } from "./useOnPOSCollectPayment";

const mockOpen = jest.fn();
const mockFinishPaymentFlow = jest.fn();
jest.mock("@/navigation/routes", () => ({
	...jest.requireActual("@/navigation/routes"),
	open: (...target: unknown[]) => mockOpen(...target),
}));
jest.mock("@/features/Payment/forScreens", () => ({
	...jest.requireActual("@/features/Payment/forScreens"),
	usePaymentFlow: () => ({ finishPaymentFlow: mockFinishPaymentFlow }),
}));
jest.mock("@/features/BriskoPayments/forScreens", () => ({
	...jest.requireActual("@/features/BriskoPayments/forScreens"),
	useSetUpContext: () => ({ hostedOnboardingCompleted: true, bankAccountConnected: true }),
}));

const service = standIn();
beforeAll(() => {
	storage.write(SESSION_STORAGE_KEY, { accountId: "1", userId: "2" });
});
beforeEach(() => {
	jest.clearAllMocks();
	const storedSale = lastSale.read();
	if (storedSale) lastSale.remove(storedSale.invoiceId);
});

/** Opens a new checkout, as after a restart of the app. Returns the press of its button, for the named service. */
function openCheckout() {
	let wizard: ReturnType<typeof usePOSCheckoutWizard>;
	let onCollectPayment: ReturnType<typeof useOnPOSCollectPayment>["onCollectPayment"];
	function Confirmation() {
		wizard = usePOSCheckoutWizard();
		({ onCollectPayment } = useOnPOSCollectPayment({ total: 50, onNewTotal: jest.fn() }));
		return null;
	}
	showScreen(() => (
		<POSCheckoutWizard>
			<Confirmation />
		</POSCheckoutWizard>
	));
	return async (serviceName: string) => {
		const lineItem = { name: serviceName, quantity: 1, unitPrice: 50, cost: 50, taxable: true };
		wizard.setFormData({ lineItems: [lineItem] });
		await act(async () => onCollectPayment({ isByTap: false }));
		expect(wizard.formError.current).toBeUndefined();
	};
}

const fetchInvoiceIds = async (): Promise<string[]> =>
	(await service.control("records", { type: "Invoice" })).map(({ id }: Row) => id);
/** The invoice whose payment was opened last. */
const getCollectedInvoiceId = (): string => {
	const [route, params] = mockOpen.mock.lastCall ?? [];
	expect(route).toBe("CollectPayment");
	return params.workObjectId;
};
/** Records a payment that this phone doesn't know about. */
const payInvoice = (invoiceId: string) =>
	service.control("create", {
		type: "PaymentRecord",
		fields: {
			invoiceId,
			adjustmentType: "PAYMENT",
			amount: 50,
			paymentType: "CASH",
			entryDate: new Date().toISOString(),
		},
	});

test("an unchanged sale keeps its invoice, and that of a changed one is deleted", async () => {
	const collectPayment = openCheckout();
	await collectPayment("Mowing");
	const firstInvoiceId = getCollectedInvoiceId();
	await collectPayment("Mowing");
	expect(getCollectedInvoiceId()).toBe(firstInvoiceId);
	await collectPayment("Edging");
	expect(getCollectedInvoiceId()).not.toBe(firstInvoiceId);
	await waitFor(async () => expect(await fetchInvoiceIds()).not.toContain(firstInvoiceId));
});

test("after a restart, an unpaid sale gets a new invoice, even for the same services", async () => {
	await openCheckout()("Mowing");
	const firstInvoiceId = getCollectedInvoiceId();
	await openCheckout()("Mowing");
	expect(getCollectedInvoiceId()).not.toBe(firstInvoiceId);
	await waitFor(async () => expect(await fetchInvoiceIds()).not.toContain(firstInvoiceId));
});

test("a sale whose invoice the office has deleted gets a new one", async () => {
	const collectPayment = openCheckout();
	await collectPayment("Mowing");
	const firstInvoiceId = getCollectedInvoiceId();
	await service.control("remove", { id: firstInvoiceId });
	await collectPayment("Mowing");
	expect(getCollectedInvoiceId()).not.toBe(firstInvoiceId);
});

test.each([
	["in this checkout", false, "Mowing", undefined],
	["for the same services before a restart", true, "Mowing", "sameSale"],
	["for other services", true, "Edging", "otherSale"],
])(
	"a payment that the seller hasn't seen is shown: %s",
	async (_, isRestarted, serviceName, earlierPaymentFor) => {
		const collectPayment = openCheckout();
		await collectPayment("Mowing");
		const paidInvoiceId = getCollectedInvoiceId();
		await payInvoice(paidInvoiceId);
		mockOpen.mockClear();
		const invoiceCount = (await fetchInvoiceIds()).length;

		const collectNextPayment = isRestarted ? openCheckout() : collectPayment;
		await collectNextPayment(serviceName);
		const isOtherSale = serviceName !== "Mowing";
		const showOutcome = isOtherSale ? mockOpen : mockFinishPaymentFlow;
		expect(showOutcome).toHaveBeenCalledTimes(1);
		const [route, outcome] = showOutcome.mock.lastCall ?? [];
		expect(route).toBe("PaymentOutcome");
		expect(outcome).toMatchObject({ paymentSuccessful: true, paymentAmount: 50 });
		expect(outcome.earlierPaymentFor).toBe(earlierPaymentFor);
		expect(outcome.collectPaymentData.workObjectId).toBe(paidInvoiceId);
		expect(await fetchInvoiceIds()).toHaveLength(invoiceCount);

		// The current sale continues below the outcome of another one.
		if (isOtherSale) {
			await collectNextPayment(serviceName);
			expect(getCollectedInvoiceId()).not.toBe(paidInvoiceId);
		}
	},
);
