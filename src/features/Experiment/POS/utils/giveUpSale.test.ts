/** @jest-environment ./service/testEnvironment.js */
import { standIn } from "../../../../../scripts/jest/standIn";
import type { Row } from "../../../../../service/core/types";

const service = standIn();
beforeAll(() => {
	const { SESSION_STORAGE_KEY, storage } = require("@/utils/storage");
	storage.write(SESSION_STORAGE_KEY, { accountId: "1", userId: "2" });
});

test("a sale whose deletion got no answer doesn't prevent the deletion of the next ones", async () => {
	const { giveUpSale } = require("./giveUpSale");
	const { givenUpSales } = require("@/utils/lastSale");
	const client = require("@/graphql/clients").createGraphQLClient();
	const unpaid = async (): Promise<string[]> => {
		const invoices: Row[] = await service.control("records", { type: "Invoice" });
		return invoices.filter(({ invoiceStatus }) => invoiceStatus !== "PAID").map(({ id }) => id);
	};
	const payments: Row[] = await service.control("records", { type: "PaymentRecord" });
	const [first, second] = (await unpaid()).filter(
		(id) => !payments.some(({ invoiceId }) => invoiceId === id),
	);

	await service.control("fail", { operation: "InvoiceDelete", kind: "dropAfter", times: 1 });
	await giveUpSale(client, first);
	expect(givenUpSales.read()).toEqual([first]);
	await giveUpSale(client, second);
	expect(givenUpSales.read()).toEqual([]);
	expect(await unpaid()).not.toContain(second);
});
