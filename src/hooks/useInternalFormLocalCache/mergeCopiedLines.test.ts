import { mergeCopiedLines } from "./mergeCopiedLines";

const line = (id: string, unitPrice: number) => ({ id, unitPrice });

test("unchanged copies follow their originals, and edited ones stay", () => {
	const oldOriginals = [line("mowing", 40), line("hedge", 60), line("fence", 90), line("sod", 20)];
	const copies = [line("mowing", 40), line("hedge", 65), line("typed", 5), line("sod", 20)];
	const newOriginals = [
		line("mowing", 45),
		line("hedge", 70),
		line("fence", 95),
		line("mulch", 12),
	];
	expect(mergeCopiedLines(copies, oldOriginals, newOriginals)).toEqual([
		line("mowing", 45),
		line("hedge", 65),
		line("typed", 5),
		line("mulch", 12),
	]);
	// The form may already have the whole new list.
	expect(mergeCopiedLines(newOriginals, oldOriginals, newOriginals)).toEqual(newOriginals);
});
