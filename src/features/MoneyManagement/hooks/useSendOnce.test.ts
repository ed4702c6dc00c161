import { renderHook } from "@testing-library/react-native";
import { FormSubmitErrorType } from "@/tessaline";
import { MayHaveGoneThrough, useSendOnce } from "./useSendOnce";

const refusal = { errorType: FormSubmitErrorType.UserError, userErrors: { amount: "too much" } };
const noAnswer = { errorType: FormSubmitErrorType.NetworkError, networkErrors: "Failed to fetch" };
type Trouble = "fine" | "lost after" | "lost before" | "arrives late" | "refused";

/** A bank that can lose its answer, and a line that can be too bad to look. */
function open() {
	const sent: number[] = [];
	const line = { troubles: [] as Trouble[], canLook: true };
	let underWay: number | undefined;
	const { result } = renderHook(() =>
		useSendOnce<number>({
			send: async (amount) => {
				const trouble = line.troubles.shift();
				if (trouble === "refused") throw refusal;
				if (trouble === "arrives late") underWay = amount;
				if (trouble === "lost before" || trouble === "arrives late") throw noAnswer;
				sent.push(amount);
				if (trouble === "lost after") throw noAnswer;
			},
			wentThrough: async (amount) => {
				if (!line.canLook) throw noAnswer;
				return sent.includes(amount);
			},
		}),
	);
	const arrive = () => underWay !== undefined && sent.push(underWay);
	return { sent, line, arrive, press: result.current };
}

test("a transfer whose answer got lost went through, and one that never arrived can be sent again", async () => {
	const { sent, line, press } = open();
	line.troubles = ["lost after", "lost before", "refused", "fine"];
	await press(500);
	await expect(press(20)).rejects.toBe(noAnswer);
	await expect(press(20)).rejects.toBe(refusal);
	await press(20);
	expect(sent).toEqual([500, 20]);
});

test("one that arrives after somebody has looked isn't sent a second time", async () => {
	const { sent, line, arrive, press } = open();
	line.troubles = ["arrives late"];
	await expect(press(500)).rejects.toBe(noAnswer);
	arrive();
	await press(500);
	expect(sent).toEqual([500]);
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
