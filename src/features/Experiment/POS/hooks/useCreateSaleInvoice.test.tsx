/** @jest-environment ./service/testEnvironment.js */
import { attemptsOnPhone } from "@/hooks/useSaveOnce";
import { SESSION_STORAGE_KEY, storage } from "@/utils/storage";
import { defaultRequestTimings, requestTimings } from "@/utils/unconfirmedRequests";
import { showScreen } from "../../../../../scripts/jest/showScreen";
import { standIn } from "../../../../../scripts/jest/standIn";
import type { Row } from "../../../../../service/core/types";
import { useCreateSaleInvoice } from "./useCreateSaleInvoice";

const service = standIn();
let createSaleInvoice: ReturnType<typeof useCreateSaleInvoice>;
beforeAll(async () => {
	storage.write(SESSION_STORAGE_KEY, { accountId: "1", userId: "2" });
	// With several sellers, the app would ask whose sale it is.
	const users: Row[] = await service.control("records", { type: "User" });
	for (const { id, name } of users)
		if (name.first !== "Maya")
			await service.control("update", { id, fields: { status: "DEACTIVATED" } });
});
beforeEach(() => {
	showScreen(function Sale() {
		createSaleInvoice = useCreateSaleInvoice();
		return null;
	});
});

const createSaleInput = (
	name: string,
	taxRateId?: string,
): Parameters<typeof createSaleInvoice>[0] => ({
	lineItems: [{ name, cost: 50, unitPrice: 50, quantity: 1, taxable: true }],
	tax: { taxCalculationMethod: "EXCLUSIVE", taxRateId },
});
/** As if the app had ended before the response arrived. */
function storeUnconfirmedAttempt(input: object) {
	const sentAt = new Date(Date.now() - 2000);
	attemptsOnPhone("sale").write([{ input, sentAt, phoneTime: Date.now() }]);
}
const fetchInvoiceIds = async () =>
	(await service.control("records", { type: "Invoice" })).map(({ id }: Row) => id);
/** Within this time, an abandoned attempt is searched for twice. */
const waitForSecondSearch = () => new Promise((resolve) => setTimeout(resolve, 2500));

test("a sale isn't deleted in place of one that never arrived and had another tax", async () => {
	Object.assign(requestTimings, defaultRequestTimings);
	storeUnconfirmedAttempt(createSaleInput("Mowing", "5 %"));
	const createdSale = await createSaleInvoice(createSaleInput("Mowing"));
	await waitForSecondSearch();
	expect(await fetchInvoiceIds()).toContain(createdSale.invoiceId);
});

test("what the office has billed a client for is neither paid at the counter nor deleted", async () => {
	requestTimings.maxArrivalMs = 1000;
	storeUnconfirmedAttempt(createSaleInput("Edging"));
	const [{ id: clientId }] = await service.control("records", { type: "Client" });
	const now = new Date().toISOString();
	const fields = { clientId, createdAt: now, updatedAt: now };
	const invoice = await service.control("create", { type: "Invoice", fields });
	const lineItem = { invoiceId: invoice.id, name: "Edging", quantity: 1, unitPrice: 50 };
	await service.control("create", { type: "InvoiceLineItem", fields: lineItem });

	const createdSale = await createSaleInvoice(createSaleInput("Edging"));
	expect(createdSale.invoiceId).not.toBe(invoice.id);
	storeUnconfirmedAttempt(createSaleInput("Edging"));
	await createSaleInvoice(createSaleInput("Hedges"));
	await waitForSecondSearch();
	expect(await fetchInvoiceIds()).toContain(invoice.id);
});
