import { render } from "@testing-library/react-native";
import { useEffect as mockEffect } from "react";
import { useProductOrService } from "../useProductOrService";
import { PaymentAmountFormLoader } from "./PaymentAmountFormLoader";

const mockOpened = jest.fn();
const mockClosed = jest.fn();
jest.mock("../useProductOrService");
jest.mock("../usePOSNavigationOptions");
jest.mock("@/components/LoadAndError", () => ({ LoadAndError: () => null }));
jest.mock("./PaymentAmountForm", () => ({
	PaymentAmountForm() {
		mockEffect(() => {
			mockOpened();
			return mockClosed;
		}, []);
		return null;
	},
}));

test("a typed amount stays when the network returns and the services are fetched again", () => {
	const answer = (loading: boolean) =>
		jest.mocked(useProductOrService).mockReturnValue({ results: [], loading } as never);
	answer(true);
	const { rerender } = render(<PaymentAmountFormLoader />);
	expect(mockOpened).not.toHaveBeenCalled();
	for (const loading of [false, true, false]) {
		answer(loading);
		rerender(<PaymentAmountFormLoader />);
	}
	expect(mockOpened).toHaveBeenCalledTimes(1);
	expect(mockClosed).not.toHaveBeenCalled();
});
