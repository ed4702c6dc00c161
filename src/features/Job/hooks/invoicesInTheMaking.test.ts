test("a started app still knows that nobody heard what became of an invoice", () => {
	const phone = require("@/utils/storage");
	jest.doMock("@/utils/storage", () => phone);
	const start = () => {
		let app: typeof import("./invoicesInTheMaking") | undefined;
		jest.isolateModules(() => {
			app = require("./invoicesInTheMaking");
		});
		if (!app) throw new Error("It didn't start");
		return app;
	};
	const making = { scheduledInvoiceId: "7", known: ["1", "2"] };
	start().noteInvoiceInTheMaking("job", { ...making, isRunning: true });
	expect(start().invoiceInTheMaking("job")).toEqual({ ...making, isRunning: false });
	start().noteInvoiceInTheMaking("job", undefined);
	expect(start().invoiceInTheMaking("job")).toBeUndefined();
});
