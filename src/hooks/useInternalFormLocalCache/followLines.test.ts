import { followLines } from "./followLines";

const line = (id: string, unitPrice: number) => ({ id, unitPrice });

test("unchanged copies follow their originals, and edited ones stay", () => {
	const before = [line("mowing", 40), line("hedge", 60), line("fence", 90), line("sod", 20)];
	const held = [line("mowing", 40), line("hedge", 65), line("typed", 5), line("sod", 20)];
	const newest = [line("mowing", 45), line("hedge", 70), line("fence", 95), line("mulch", 12)];
	expect(followLines(held, before, newest)).toEqual([
		line("mowing", 45),
		line("hedge", 65),
		line("typed", 5),
		line("mulch", 12),
	]);
	// The form may already have the whole new list.
	expect(followLines(newest, before, newest)).toEqual(newest);
});
