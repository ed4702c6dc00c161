/** @jest-environment ./service/testEnvironment.js */
import { createGraphQLClient } from "@/graphql/clients";
import { cancelledSales } from "@/utils/lastSale";
import { SESSION_STORAGE_KEY, storage } from "@/utils/storage";
import { standIn } from "../../../../../scripts/jest/standIn";
import type { Row } from "../../../../../service/core/types";
import { CREATE_PLACEHOLDER_CLIENT_INVOICE_MUTATION } from "../hooks/useCreateSaleInvoice";
import { deleteCancelledSales } from "./deleteCancelledSales";

const service = standIn();
beforeAll(() => {
	storage.write(SESSION_STORAGE_KEY, { accountId: "1", userId: "2" });
});

test("a deletion without a response doesn't prevent the next ones, and an invoice that was sent from another phone stays", async () => {
	const client = createGraphQLClient();
	const createSale = async () => {
		const input = { lineItems: [{ name: "Olive tree", cost: 30, quantity: 1 }] };
		const mutation = CREATE_PLACEHOLDER_CLIENT_INVOICE_MUTATION;
		const { data } = await client.mutate({ mutation, variables: { input } });
		return data?.data?.invoice?.id as string;
	};
	const firstInvoiceId = await createSale();
	const secondInvoiceId = await createSale();
	const sentInvoiceId = await createSale();
	await service.control("fail", { operation: "InvoiceDelete", kind: "dropAfter", times: 1 });
	await deleteCancelledSales(client, firstInvoiceId);
	expect(cancelledSales.read()).toEqual([firstInvoiceId]);
	await deleteCancelledSales(client, secondInvoiceId);

	await service.control("update", {
		id: sentInvoiceId,
		fields: { sentAt: new Date().toISOString() },
	});
	await deleteCancelledSales(client, sentInvoiceId);
	expect(cancelledSales.read()).toEqual([]);
	const invoices: Row[] = await service.control("records", { type: "Invoice" });
	const invoiceIds = invoices.map(({ id }) => id);
	expect(invoiceIds).not.toContain(firstInvoiceId);
	expect(invoiceIds).not.toContain(secondInvoiceId);
	expect(invoiceIds).toContain(sentInvoiceId);
});
