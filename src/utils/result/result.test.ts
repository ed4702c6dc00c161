import { failureOf, safelyTry, successOf } from "./result";

const error = new Error("No");

it("turns thrown errors and rejections into values", async () => {
	expect(safelyTry(() => 5)).toEqual(successOf(5));
	expect(
		safelyTry(() => {
			throw error;
		}),
	).toEqual(failureOf(error));
	await expect(safelyTry(() => Promise.reject(error))).resolves.toEqual(failureOf(error));
});
