import isEqual from "fast-deep-equal";

interface Line {
	id: string;
}

/** Updates copied line items whose originals have changed. Copies that the user has edited stay. */
export function mergeCopiedLines<Copy extends Line>(
	copies: readonly Copy[] = [],
	oldOriginals: readonly Copy[] = [],
	newOriginals: readonly Copy[] = [],
): Copy[] {
	const findIn = (lines: readonly Copy[], { id }: Copy) => lines.find((line) => line.id === id);
	const updatedCopies = copies.flatMap((copy) => {
		const isEdited = !isEqual(copy, findIn(oldOriginals, copy));
		if (isEdited) return copy;
		return findIn(newOriginals, copy) ?? [];
	});
	const addedLines = newOriginals.filter(
		(line) => !findIn(oldOriginals, line) && !findIn(copies, line),
	);
	return [...updatedCopies, ...addedLines];
}
