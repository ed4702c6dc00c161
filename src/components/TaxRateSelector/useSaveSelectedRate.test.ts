import { act, renderHook } from "@testing-library/react-native";
import { useSaveSelectedRate } from "./useSaveSelectedRate";
import type { TaxRate } from "./useTaxRatesQuery";

const createRate = (id: string): TaxRate => ({
	id,
	name: id,
	label: id,
	tax: 5,
	description: null,
	default: false,
	components: [],
});

test("a rate that is selected while another is being saved is saved before the list closes", async () => {
	const savedRateIds: string[] = [];
	const pendingSaves: (() => void)[] = [];
	const closeList = jest.fn();
	const saveRate = ({ id }: TaxRate) => {
		savedRateIds.push(id);
		return new Promise<void>((resolve) => pendingSaves.push(resolve));
	};
	const { result } = await renderHook(() => useSaveSelectedRate({ saveRate, closeList }));
	await act(() => result.current.selectRate(createRate("GST")));
	await act(() => result.current.selectRate(createRate("HST")));
	expect(result.current.savingRateId).toBe("HST");
	await act(() => pendingSaves[0]?.());
	expect(savedRateIds).toEqual(["GST", "HST"]);
	expect(closeList).not.toHaveBeenCalled();
	await act(() => pendingSaves[1]?.());
	expect(closeList).toHaveBeenCalledTimes(1);

	await act(() => result.current.selectRate(createRate("GST")));
	expect(savedRateIds).toEqual(["GST", "HST"]);
});

test("the list stays open after a failure, and the next selection is saved", async () => {
	const closeList = jest.fn();
	const saveRate = jest.fn().mockRejectedValueOnce(new Error("No tax on this invoice"));
	const { result } = await renderHook(() => useSaveSelectedRate({ saveRate, closeList }));
	await act(() => result.current.selectRate(createRate("GST")));
	expect(result.current.saveError).toEqual(new Error("No tax on this invoice"));
	expect(closeList).not.toHaveBeenCalled();
	await act(() => result.current.selectRate(createRate("GST")));
	expect(result.current.saveError).toBeUndefined();
	expect(closeList).toHaveBeenCalledTimes(1);
});
