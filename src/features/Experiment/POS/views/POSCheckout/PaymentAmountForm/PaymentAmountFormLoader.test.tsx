/*
 * Checks that the loader mounts the amount form once and keeps it through later loading phases.
 * The form is replaced by a stub that reports its mounting and unmounting, because a remount is
 * what would lose the typed amount.
 */
import { render } from "@testing-library/react-native";
import { useEffect as mockEffect } from "react";
import { useProductOrService } from "../useProductOrService";
import { PaymentAmountFormLoader } from "./PaymentAmountFormLoader";

/**
 * Jest lets a mock factory use outer variables only if their names start with "mock".
 */
const mockOnMount = jest.fn();
const mockOnUnmount = jest.fn();
jest.mock("../useProductOrService");
jest.mock("../usePOSNavigationOptions");
jest.mock("@/components/LoadAndError", () => ({ LoadAndError: () => null }));
jest.mock("./PaymentAmountForm", () => ({
	PaymentAmountForm() {
		mockEffect(() => {
			mockOnMount();
			return mockOnUnmount;
		}, []);
		return null;
	},
}));

test("a typed amount stays when the network returns and the services are fetched again", () => {
	const setLoading = (loading: boolean) =>
		jest.mocked(useProductOrService).mockReturnValue({ results: [], loading } as never);
	setLoading(true);
	const { rerender } = render(<PaymentAmountFormLoader />);
	expect(mockOnMount).not.toHaveBeenCalled();
	for (const loading of [false, true, false]) {
		setLoading(loading);
		rerender(<PaymentAmountFormLoader />);
	}
	expect(mockOnMount).toHaveBeenCalledTimes(1);
	expect(mockOnUnmount).not.toHaveBeenCalled();
});
