/** @jest-environment ./service/testEnvironment.js */
import { showScreen } from "../../../../../scripts/jest/showScreen";
import { startStandIn } from "../../../../../scripts/jest/standIn";
import type { Row } from "../../../../../service/core/types";

let service: Awaited<ReturnType<typeof startStandIn>>;
beforeAll(async () => {
	service = await startStandIn();
	await service.signIn();
	const { SESSION_STORAGE_KEY, storage } = require("@/utils/storage");
	storage.write(SESSION_STORAGE_KEY, { accountId: "1", userId: "2" });
});
afterAll(() => service.stop());

test("a sale isn't deleted in place of one that never arrived and had another tax", async () => {
	const { attemptsOnPhone } = require("@/hooks/useSaveOnce");
	const users: Row[] = await service.control("records", { type: "User" });
	for (const { id, name } of users)
		if (name.first !== "Maya")
			await service.control("update", { id, fields: { status: "DEACTIVATED" } });
	const { times, usualTimes } = require("@/utils/sentOnce");
	Object.assign(times, usualTimes);
	const lineItems = [{ name: "Mowing", cost: 50, unitPrice: 50, quantity: 1 }];
	const saleWith = (taxRateId?: string) => ({
		lineItems,
		tax: { taxCalculationMethod: "EXCLUSIVE", taxRateId },
	});
	const lost = { input: saleWith("5 %"), sentAt: new Date(Date.now() - 2000), at: Date.now() };
	attemptsOnPhone("sale").write([lost]);

	let makeInvoice: ReturnType<typeof import("./useMakeInvoice").useMakeInvoice> | undefined;
	showScreen(() => {
		const { useMakeInvoice } = require("./useMakeInvoice");
		return function Sale() {
			makeInvoice = useMakeInvoice();
			return null;
		};
	});
	const made = await makeInvoice?.(saleWith() as never);
	// It has looked twice by now.
	await new Promise((resolve) => setTimeout(resolve, 2500));
	const invoices: Row[] = await service.control("records", { type: "Invoice" });
	expect(invoices.map(({ id }) => id)).toContain(made?.invoiceId);
});
