import { act, renderHook } from "@testing-library/react-native";
import { FormSubmitErrorType } from "@/tessaline";
import { SESSION_STORAGE_KEY, storage } from "@/utils/storage";
import { useAddOnce } from "./useAddOnce";
import { MayHaveGoneThrough } from "./useSendOnce";

const noAnswer = { errorType: FormSubmitErrorType.NetworkError, networkErrors: "Failed to fetch" };

test("after a lost answer and the app's end the same transfer goes out again only once somebody has looked", async () => {
	storage.write(SESSION_STORAGE_KEY, { accountId: "12", userId: "34" });
	// The rent goes out every week.
	const transfers = [{ id: "last week's", amount: 500 }];
	const line = { isDead: false };
	const start = async () => {
		const { result, unmount } = renderHook(() =>
			useAddOnce<number, (typeof transfers)[number]>({
				send: async (amount) => {
					transfers.push({ id: `${transfers.length}`, amount });
					if (line.isDead) throw noAnswer;
				},
				look: async () => {
					if (line.isDead) throw noAnswer;
					return [...transfers];
				},
				is: (amount, transfer) => transfer.amount === amount,
				noteName: "transfer",
			}),
		);
		await act(async () => result.current.begin());
		return { press: result.current.sendOnce, unmount };
	};
	const { press, unmount } = await start();
	line.isDead = true;
	await expect(press(500)).rejects.toBeInstanceOf(MayHaveGoneThrough);
	unmount();

	line.isDead = false;
	const again = await start();
	await expect(again.press(500)).rejects.toBeInstanceOf(MayHaveGoneThrough);
	expect(transfers).toHaveLength(2);
	await again.press(500);
	expect(transfers).toHaveLength(3);

	again.unmount();
	const later = await start();
	await later.press(500);
	expect(transfers).toHaveLength(4);
});
