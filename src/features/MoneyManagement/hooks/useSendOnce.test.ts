import { renderHook } from "@testing-library/react-native";
import { FormSubmitErrorType } from "@/tessaline";
import { MayHaveGoneThrough, useSendOnce } from "./useSendOnce";

const refusal = { errorType: FormSubmitErrorType.UserError, userErrors: { amount: "too much" } };
const noAnswer = { errorType: FormSubmitErrorType.NetworkError, networkErrors: "Failed to fetch" };
type Trouble = "fine" | "lost after" | "lost before" | "slow" | "refused";

/** A bank that can lose its answer, and a line that can be too bad to look. */
function open() {
	const sent: number[] = [];
	const line = { troubles: [] as Trouble[], canLook: true };
	const { result } = renderHook(() =>
		useSendOnce<number>({
			send: async (amount) => {
				const trouble = line.troubles.shift();
				if (trouble === "refused") throw refusal;
				if (trouble === "slow") setTimeout(() => sent.push(amount), 100);
				else if (trouble !== "lost before") sent.push(amount);
				if (trouble && trouble !== "fine") throw noAnswer;
			},
			wentThrough: async (amount) => {
				if (!line.canLook) throw noAnswer;
				return sent.includes(amount);
			},
		}),
	);
	return { sent, line, press: result.current };
}

test("a transfer whose answer got lost went through, and one that never arrived can be sent again", async () => {
	const { sent, line, press } = open();
	line.troubles = ["lost after", "slow", "lost before", "refused", "fine"];
	await press(500);
	await press(250);
	await expect(press(20)).rejects.toBe(noAnswer);
	await expect(press(20)).rejects.toBe(refusal);
	await press(20);
	expect(sent).toEqual([500, 250, 20]);
});

test("where nobody can look, or another amount went through, it says that it doesn't know", async () => {
	const { sent, line, press } = open();
	line.troubles = ["lost after"];
	line.canLook = false;
	await expect(press(500)).rejects.toBeInstanceOf(MayHaveGoneThrough);
	await expect(press(500)).rejects.toBeInstanceOf(MayHaveGoneThrough);
	line.canLook = true;
	await expect(press(300)).rejects.toBeInstanceOf(MayHaveGoneThrough);
	expect(sent).toEqual([500]);
	await press(300);
	expect(sent).toEqual([500, 300]);
});
