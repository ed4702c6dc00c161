/** @jest-environment ./service/testEnvironment.js */
import { act, renderHook } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { around } from "../../../../scripts/jest/around";
import { standIn } from "../../../../scripts/jest/standIn";

standIn();

jest.mock("@react-navigation/native", () => ({
	...jest.requireActual("@react-navigation/native"),
	useNavigation: () => ({ isFocused: () => true }),
}));

test.each([
	[5000, "This job is partly invoiced", /^\$5,000\.00 of \$10,000\.00 is invoiced\..* the rest\?$/],
	[10_000, "This job is fully invoiced", /invoice it again\?$/],
])(
	"a closed job of $10,000 with an invoice of $%d says what a further one would bill",
	async (subtotal, ...texts) => {
		const { alerts } = require("@/platform/alerts");
		const alert = jest.spyOn(alerts, "alert").mockImplementation((_title, _text, buttons) => {
			(buttons as { onPress(): void }[])[0]?.onPress();
		});
		const job = {
			id: "job",
			jobStatus: "archived",
			total: 10_000,
			billingType: "FIXED_PRICE",
			invoiceSchedule: { billingFrequency: "ON_COMPLETION" },
			lineItems: { nodes: [{ id: "line" }] },
			invoices: { nodes: [{ id: "invoice", invoiceNumber: "1", amounts: { subtotal } }] },
		};
		const { LocalErrorProvider } = require("@/components/LoadAndError");
		const Around = around();
		const wrapper = ({ children }: PropsWithChildren) => (
			<Around>
				<LocalErrorProvider>{children}</LocalErrorProvider>
			</Around>
		);
		const { result } = renderHook(
			() => require("./useGenerateInvoiceFromJob").useGenerateInvoiceFromJob(job.id),
			{ wrapper },
		);
		const press = () => result.current.generateInvoiceFromJob(job);
		await act(() => Promise.all([press(), press()]));
		expect(alert).toHaveBeenCalledTimes(1);
		const [title, description] = texts;
		expect(alert).toHaveBeenCalledWith(
			title,
			expect.stringMatching(description),
			expect.anything(),
		);
		alert.mockRestore();
	},
);
